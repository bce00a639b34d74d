namespace IOSPacker;

/// <summary>The tags and layers of one project. Their places in the lists are their numbers.</summary>
[Serializable]
public class TagAndLayer
{
    public GameType GameType;
    public List<string> TagList = [], LayerList = [];
}
