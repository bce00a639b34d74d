namespace Studio;

/// <summary>What hands do with clay. Each verb gives a new shape and leaves the old ones as they were.</summary>
public static class ShapeVerbs
{
    /// <summary>Presses another lump on. <paramref name="melt"/> is the width of the soft seam; joints bend over the same width.</summary>
    public static Shape Add(this Shape shape, Shape lump, float melt = 0.05f, float bleed = 0) => new Melted(shape, lump, melt, bleed);

    public static Shape Cut(this Shape shape, Shape hole, float melt = 0.04f) => new Carved(shape, hole, melt);

    /// <summary>Colours what lies inside another shape: bellies, stripes, windows. Without softness the rim is perfectly sharp.</summary>
    public static Shape Tint(this Shape shape, Shape where, int color, float soft = 0) => new Tinted(shape, where, color, soft);

    /// <summary>A thin layer that lies on a shape wherever another one reaches: mouths, windows, badges.</summary>
    public static Shape Layer(this Shape shape, Shape where, float thickness, int color) => new Layer(shape, where, thickness, color);

    /// <summary>Repeats the +x half on the other side. Bones whose names end in R become those that end in L.</summary>
    public static Shape Twin(this Shape shape) => new Twin(shape);

    /// <summary>The same shape for the other side.</summary>
    public static Shape Mirror(this Shape shape) => new Mirrored(shape);

    public static Shape Move(this Shape shape, float x, float y, float z) => shape.Move(new(x, y, z));

    public static Shape Move(this Shape shape, Vector3 way) => new Placed(shape, way, Quaternion.Identity, 1);

    public static Shape Scale(this Shape shape, float scale) => new Placed(shape, default, Quaternion.Identity, scale);

    /// <summary>Turns about a pivot by Euler angles in degrees: about z first, then x, then y.</summary>
    public static Shape Turn(this Shape shape, Vector3 pivot, float x, float y, float z)
    {
        var turn = Angles(x, y, z);
        return new Placed(shape, pivot - Vector3.Transform(pivot, turn), turn, 1);
    }

    /// <summary>Says which joint carries this lump when the model is one skin.</summary>
    public static Shape On(this Shape shape, string bone) => new Carried(shape, bone);

    public static Quaternion Angles(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));
}
