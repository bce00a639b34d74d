namespace DressingHouse;

/// <summary>A piece of clothing as the wardrobe lists it.</summary>
[Serializable]
public sealed class Piece
{
    /// <summary>Its name, and the place of the body where it is worn, one piece at each.</summary>
    public string Name = "", Place = "";

    /// <summary>The joint that moves in its trick; empty for the whole piece.</summary>
    public string Moving = "";
    public Trick Trick;
    public AudioClip? Sound;
    public Sprite? Picture;

    /// <summary>The template that friends copy.</summary>
    public SceneObject? Cloth;

    /// <summary>Shows what a child has painted on it. Null while it has its own colours.</summary>
    [NotAuthored] public Material? Paint;
}
