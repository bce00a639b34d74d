namespace Lumetto.Yiro.Lib;

/// <summary>What a <see cref="ScrollPanel"/> lists. Several panels may share it.</summary>
public abstract class ScrollDataSourceBase : Asset
{
    /// <summary>The length of an item along the list.</summary>
    public float itemSize;
    public SceneObject? templatePrefab;

    /// <summary>The number of entries. Asked in each frame.</summary>
    public abstract int DataLength { get; }

    /// <summary>Makes an item show an entry.</summary>
    public abstract void SetData(SceneObject scrollItem, int index);
}
