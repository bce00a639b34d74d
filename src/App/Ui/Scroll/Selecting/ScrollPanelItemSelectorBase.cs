namespace Lumetto.Yiro.Lib;

/// <summary>Beside a list: tells it which item a child chose.</summary>
public abstract class ScrollPanelItemSelectorBase : Component
{
    protected ScrollPanel? _scrollPanel;

    /// <summary>Null lets go of the list.</summary>
    public void SetScroll(ScrollPanel? scroll) => _scrollPanel = scroll;

    /// <summary>The list's topmost item under a finger.</summary>
    protected ScrollPanelItem? ItemUnder(PointerEvent pointer)
    {
        foreach (var hit in UniversalRaycaster.Cast(pointer.Position))
            if (hit.Object!.GetInParents<ScrollPanelItem>() is { } item && item.GetInParents<ScrollPanel>() == _scrollPanel) return item;
        return null;
    }
}
