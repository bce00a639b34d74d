namespace Lumetto.Yiro.Lib;

/// <summary>An item is chosen by a tap.</summary>
public class ScrollPanelItemSelectorClick : ScrollPanelItemSelectorBase, IPointerDown, IPointerUp
{
    ScrollPanelItem? _item;
    Vector2 _lastPos;
    float _tolerance;

    public void OnPointerDown(PointerEvent pointer)
    {
        _item = ItemUnder(pointer);
        _lastPos = pointer.Position;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if ((pointer.Position - _lastPos).Length() <= _tolerance) _scrollPanel?.FireSelectEvent(_item);
        _item = null;
    }

    /// <summary>Small fingers wander: as long as the list doesn't follow, it is a tap.</summary>
    protected override void OnCreated() => _tolerance = MathF.Max(Screen.Width * 5 / 1366, Pointers.DragThreshold);
    protected override void OnPaused(bool paused) => _item = null;
}
