namespace Lumetto.Zorbly.BlazewickData;

/// <summary>What stands on the three lanes at one point of the road. A code is a kind of prop less 1; -1 is nothing.</summary>
[Serializable]
public class Item
{
    /// <summary>At least 1: a row faces the point before.</summary>
    public int index;
    public int left = -1, mid = -1, right = -1;
}
