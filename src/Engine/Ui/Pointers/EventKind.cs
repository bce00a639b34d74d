namespace Engine;

/// <summary>The kinds of events that an <see cref="EventTrigger"/> can answer.</summary>
public enum EventKind
{
    PointerEnter, PointerExit, PointerDown, PointerUp, PointerClick, Drag, Drop, Scroll, UpdateSelected,
    Select, Deselect, Move, PotentialDrag, BeginDrag, EndDrag, Submit, Cancel,
}
