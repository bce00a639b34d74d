namespace Lumetto.Yiro.Lib;

// What counts as choosing an item is up to one selector component.
public partial class ScrollPanel
{
    ScrollPanelItemSelectorBase? _selector;
    bool _customItemSelectionModeSet;

    public void FireSelectEvent(ScrollPanelItem? item)
    {
        if (item != null) OnItemSelect?.Invoke(item);
    }

    public void ChangeItemSelectionMode(ItemSelectionMode mode)
    {
        switch (mode)
        {
            case ItemSelectionMode.Click: Install<ScrollPanelItemSelectorClick>(); break;
            case ItemSelectionMode.Drag: Install<ScrollPanelItemSelectorDrag>(); break;
            default: throw new InvalidOperationException("不能单独设置Custom模式，应当调用ChangeItemSelectionMode<T>()方法！");
        }
    }

    public void ChangeItemSelectionMode<T>() where T : ScrollPanelItemSelectorBase, new()
    {
        itemSelectionMode = Install<T>() switch
        {
            ScrollPanelItemSelectorClick => ItemSelectionMode.Click,
            ScrollPanelItemSelectorDrag => ItemSelectionMode.Drag,
            _ => ItemSelectionMode.Custom,
        };
        _customItemSelectionModeSet = itemSelectionMode == ItemSelectionMode.Custom;
    }

    void InstallSelector()
    {
        if (itemSelectionMode != ItemSelectionMode.Custom) ChangeItemSelectionMode(itemSelectionMode);
        else if (!_customItemSelectionModeSet)
            throw new InvalidOperationException("不能单独设置ItemSelectionMode为Custom模式，应当在代码中手动调用ChangeItemSelectionMode<T>()方法改变为Custom模式！");
    }

    T Install<T>() where T : ScrollPanelItemSelectorBase, new()
    {
        var old = _selector ?? Get<ScrollPanelItemSelectorBase>();
        if (old is not T selector)
        {
            old?.SetScroll(null);
            old?.Destroy();
            selector = Add<T>();
        }
        selector.SetScroll(this);
        _selector = selector;
        return selector;
    }
}
