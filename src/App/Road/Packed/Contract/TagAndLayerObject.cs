namespace IOSPacker;

/// <summary>The tags and layers of this app, of the game that the others were made from, and of each packed game.</summary>
public class TagAndLayerObject : Asset
{
    public TagAndLayer DefaulTagAndLayer = new(), BaseGameTagAndLayer = new();
    public List<TagAndLayer> TagAndLayers = [];
}
