namespace Lumetto.Yiro.Lib;

/// <summary>One of the objects that a list shows its entries with.</summary>
public class ScrollPanelItem : Component
{
    /// <summary>The entry that it shows now.</summary>
    public int DataIndex { get; internal set; }
}
