/*
 * Swaps the selector component on the panel's object and passes its choices on to OnItemSelect.
 * OnStarted calls InstallSelector, which goes by itemSelectionMode unless _selector is already
 * set. Both public overloads end in Install, which clears out old selectors before it adds the new
 * one.
 */
namespace Lumetto.Yiro.Lib;

// What counts as choosing an item is up to one selector component.
public partial class ScrollPanel
{
    ScrollPanelItemSelectorBase? _selector;

    public void FireSelectEvent(ScrollPanelItem? item)
    {
        if (item != null) OnItemSelect.Tell(item);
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
        Install<T>();
        // Read back from the component's type, so a class derived from the click selector still
        // counts as Click.
        itemSelectionMode = _selector switch
        {
            ScrollPanelItemSelectorClick => ItemSelectionMode.Click,
            ScrollPanelItemSelectorDrag => ItemSelectionMode.Drag,
            _ => ItemSelectionMode.Custom,
        };
    }

    /// <summary>At the start, unless code has chosen one by then.</summary>
    void InstallSelector()
    {
        if (_selector != null) return;
        if (itemSelectionMode != ItemSelectionMode.Custom) ChangeItemSelectionMode(itemSelectionMode);
        else throw new InvalidOperationException("不能单独设置ItemSelectionMode为Custom模式，应当在代码中手动调用ChangeItemSelectionMode<T>()方法改变为Custom模式！");
    }

    void Install<T>() where T : ScrollPanelItemSelectorBase, new()
    {
        foreach (var old in Object.GetAll<ScrollPanelItemSelectorBase>())
        {
            // Click, drag and custom selectors fire only through their list, so without it an old
            // one is silent however long its destruction takes.
            old.SetScroll(null);
            old.Destroy();
        }
        _selector = Add<T>();
        _selector.SetScroll(this);
    }
}
