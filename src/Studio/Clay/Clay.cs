namespace Studio;

/// <summary>Short names for recipes: <c>using static Studio.Clay;</c>.</summary>
public static class Clay
{
    public static Vector3 At(float x, float y, float z) => new(x, y, z);
    public static Vector2 To(float x, float y) => new(x, y);
    public static Vector4 Bead(float x, float y, float z, float radius) => new(x, y, z, radius);

    public static Shape Ball(Vector3 center, float radius, int color) => new Ball(center, new(radius), color);
    public static Shape Ball(Vector3 center, Vector3 radii, int color) => new Ball(center, radii, color);
    public static Shape Box(Vector3 center, Vector3 halfSize, float rounding, int color) => new Box(center, halfSize, rounding, color);
    public static Shape Ring(Vector3 center, float radius, float thickness, int color) => new Ring(center, radius, thickness, color);
    public static Shape Rope(int color, params Vector4[] beads) => new Rope(color, beads);

    public static Shape Stick(Vector3 from, Vector3 to, float fromRadius, float toRadius, int color) =>
        new Rope(color, new(from, fromRadius), new(to, toRadius));

    /// <summary>A flat cookie facing z, around z = 0, with fully round edges.</summary>
    public static Shape Cookie(Vector2[] outline, float halfThickness, int color) =>
        new Slab(outline, 0, halfThickness, halfThickness * 0.95f, color);

    /// <summary>Several lumps as one, to cut or tint with. Where they touch, they keep their edges.</summary>
    public static Shape Together(params Shape[] lumps) => lumps.Aggregate(static (all, lump) => all.Add(lump, 0.001f));

    /// <summary>Places for round spots, to tint with.</summary>
    public static Shape Dots(params Vector4[] beads) =>
        Together(Array.ConvertAll(beads, static bead => Ball(bead.AsVector3(), bead.W, 0)));

    /// <summary>An upright fin in the plane of y and z, told as (z, y) points.</summary>
    public static Shape Fin(int color, float halfThickness, params Vector2[] outline) =>
        Cookie(Outline.Soft(outline), halfThickness, color).Turn(default, 0, -90, 0);
}
