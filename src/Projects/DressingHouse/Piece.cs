namespace DressingHouse;

/// <summary>A piece of clothing as the wardrobe lists it.</summary>
[Serializable]
public sealed class Piece
{
    public string Name = "";

    /// <summary>The place of the body where it is worn, one piece at each.</summary>
    public string Place = "";

    /// <summary>The joint that moves in its trick; empty for the whole piece.</summary>
    public string Moving = "";
    public Trick Trick;
    public AudioClip? Sound;

    /// <summary>How it lies on the shelf in its own colours.</summary>
    public Sprite? Picture;

    /// <summary>The template that friends copy.</summary>
    public SceneObject? Cloth;

    /// <summary>From where a child knows it at once, in degrees: how far it is turned aside, and how far it is seen from above.</summary>
    public Vector2 Lying;

    /// <summary>Colours of details that no paint covers, at most three.</summary>
    public List<Color> Trims = [];

    /// <summary>Shows what a child has painted on it. Null while it has its own colours.</summary>
    [NotAuthored] public Material? Paint;

    /// <summary>How it lies on the shelf with this paint. Null until somebody looks.</summary>
    [NotAuthored] public Sprite? PaintedPicture;

    /// <summary>Its clay with a coat of paint, which may be clear.</summary>
    public Material Coated(Texture? paint)
    {
        var coated = new Material("PaintedClay") { MainTexture = paint };
        for (int i = 0; i < Trims.Count; i++) coated.SetColor($"_Trim{i + 1}", Trims[i]);
        return coated;
    }

    /// <summary>Lays a copy on a stand, which turns it as <see cref="Turned"/> says, as large as a frame allows.</summary>
    /// <param name="frame">Its width and height, in the stand's units.</param>
    public SkinnedMeshRenderer LayOn(Transform stand, Vector2 frame)
    {
        var model = Cloth!.Copy(stand).Transform;
        var cloth = model.Object.GetInChildren<SkinnedMeshRenderer>()!;
        var mesh = cloth.Mesh!;
        var middle = (mesh.Low + mesh.High) / 2;
        var turned = Turned(0);
        Vector3 reach = default;
        foreach (var point in mesh.Positions) reach = Vector3.Max(reach, Vector3.Abs(Vector3.Transform(point - middle, turned)));
        float size = MathF.Min(frame.X / reach.X, frame.Y / reach.Y) / 2;
        model.LocalScale = new(size);
        model.LocalPosition = -middle * size;
        return cloth;
    }

    /// <summary>How a stand before the child is turned to show the piece at its best.</summary>
    /// <param name="aside">Degrees that it is turned further, to get at its back.</param>
    public Quaternion Turned(float aside) =>
        Quaternion.Concatenate(Quaternion.FromEuler(new(0, 180 + Lying.X + aside, 0)), Quaternion.FromEuler(new(-Lying.Y, 0, 0)));
}
