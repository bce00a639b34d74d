namespace Lumetto.Zorbly.BlazewickData;

/// <summary>The road's rows of props, in their order.</summary>
public class ItemManager : Asset
{
    public Item[] dataArray = [];
}
