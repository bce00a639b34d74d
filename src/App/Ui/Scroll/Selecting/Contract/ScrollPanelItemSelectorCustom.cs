using Lumetto.Yiro.Lib;

/// <summary>An item is chosen when code says so.</summary>
public class ScrollPanelItemSelectorCustom : ScrollPanelItemSelectorBase
{
    public void FireSelectEvent(ScrollPanelItem? item) => _scrollPanel?.FireSelectEvent(item);
}
