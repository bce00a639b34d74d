/*
 * Implements all the handler interfaces and passes each call with its kind to Raise, which raises
 * the matching entries of Answers. On adds listeners from code to the same list. Since events stop
 * climbing at the nearest object with a handler, this component receives them even when no answer
 * matches, and its IDrag makes the object draggable. An override that leaves out the base call
 * keeps the answers of that kind from being raised.
 */
namespace Engine;

/// <summary>Handles every kind of event on its object: with calls from the scene file, or with the methods that a derived type overrides.</summary>
public class EventTrigger : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp, IPointerClick, IPotentialDrag, IBeginDrag,
    IDrag, IEndDrag, IDrop, IScroll, IUpdateSelected, ISelect, IDeselect, IMove, ISubmit, ICancel
{
    /// <summary>
    /// May hold several answers of one kind: Raise calls them all in list order, while On adds to
    /// the first.
    /// </summary>
    public List<Answer> Answers = [];

    public void On(EventKind kind, Action<UiEvent> listener)
    {
        var answer = Answers.Find(answer => answer.Kind == kind);
        // Creates the answer on first use, so later calls for this kind share its event.
        if (answer is null) Answers.Add(answer = new() { Kind = kind });
        answer.Event.Listen(listener);
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => Raise(EventKind.PointerEnter, pointer);
    public virtual void OnPointerExit(PointerEvent pointer) => Raise(EventKind.PointerExit, pointer);
    public virtual void OnPointerDown(PointerEvent pointer) => Raise(EventKind.PointerDown, pointer);
    public virtual void OnPointerUp(PointerEvent pointer) => Raise(EventKind.PointerUp, pointer);
    public virtual void OnPointerClick(PointerEvent pointer) => Raise(EventKind.PointerClick, pointer);
    public virtual void OnPotentialDrag(PointerEvent pointer) => Raise(EventKind.PotentialDrag, pointer);
    public virtual void OnBeginDrag(PointerEvent pointer) => Raise(EventKind.BeginDrag, pointer);
    public virtual void OnDrag(PointerEvent pointer) => Raise(EventKind.Drag, pointer);
    public virtual void OnEndDrag(PointerEvent pointer) => Raise(EventKind.EndDrag, pointer);
    public virtual void OnDrop(PointerEvent pointer) => Raise(EventKind.Drop, pointer);
    public virtual void OnScroll(PointerEvent pointer) => Raise(EventKind.Scroll, pointer);
    public virtual void OnUpdateSelected(UiEvent data) => Raise(EventKind.UpdateSelected, data);
    public virtual void OnSelect(UiEvent data) => Raise(EventKind.Select, data);
    public virtual void OnDeselect(UiEvent data) => Raise(EventKind.Deselect, data);
    public virtual void OnMove(AxisEvent move) => Raise(EventKind.Move, move);
    public virtual void OnSubmit(UiEvent data) => Raise(EventKind.Submit, data);
    public virtual void OnCancel(UiEvent data) => Raise(EventKind.Cancel, data);

    void Raise(EventKind kind, UiEvent data)
    {
        // Listeners mustn't add or remove answers meanwhile, since the loop throws once the list
        // has changed; On is fine for a kind already listed.
        foreach (var answer in Answers)
            if (answer.Kind == kind) answer.Event.Raise(data);
    }

    [Serializable]
    public sealed class Answer
    {
        public EventKind Kind;
        public AuthoredEvent<UiEvent> Event = new();
    }
}
