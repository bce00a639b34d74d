namespace Lumetto.Yiro.Lib;

/// <summary>An item is chosen by pulling it out, across the way in which the list scrolls.</summary>
public class ScrollPanelItemSelectorDrag : ScrollPanelItemSelectorBase, IPointerDown, IBeginDrag, IDrag, IEndDrag
{
    ScrollPanelItem? _item;
    Vector2 _mouseDownPos;

    public void OnPointerDown(PointerEvent pointer)
    {
        _item = ItemUnder(pointer);
        _mouseDownPos = pointer.Position;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (_scrollPanel == null) return;
        var way = Vector2.Abs(pointer.Position - _mouseDownPos);
        if (_scrollPanel.scrollMode == ScrollPanel.ScrollMode.Vertical ? way.X >= way.Y : way.X <= way.Y) _scrollPanel.FireSelectEvent(_item);
    }

    /// <summary>Only things that take this are dragged at all.</summary>
    public void OnDrag(PointerEvent pointer) { }
    public void OnEndDrag(PointerEvent pointer) => _item = null;
    protected override void OnPaused(bool paused) => _item = null;
}
