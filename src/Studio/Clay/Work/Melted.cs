/*
 * Joins two shapes by blending their distances, colours and bone weights. Each of the three asks
 * Share how much of a point belongs to the first shape, but with a width of its own, so seam,
 * colour border and bend can differ in softness.
 */
namespace Studio;

/// <summary>Two shapes pressed together with a soft seam.</summary>
sealed class Melted : Shape
{
    readonly Shape a, b;
    readonly float melt, bleed;

    public Melted(Shape a, Shape b, float melt, float bleed)
    {
        this.a = a;
        this.b = b;
        this.melt = melt;
        this.bleed = bleed;
        // The blend lowers the distance by melt * t * (1 - t), at most melt / 4 at t = 0.5, so the
        // surface can bulge past both boxes.
        var swell = new Vector3(melt / 4);
        (Low, High) = (Vector3.Min(a.Low, b.Low) - swell, Vector3.Max(a.High, b.High) + swell);
    }

    public override float Distance(Vector3 point)
    {
        float x = a.Distance(point);
        // When b is farther than a by melt or more, Share gives 1 and the result is x, so b's full
        // distance isn't needed.
        if (b.Gap(point) > x + melt) return x;
        float y = b.Distance(point), t = Share(x, y, melt);
        return float.Lerp(y, x, t) - melt * t * (1 - t);
    }

    public override Vector3 Color(Vector3 point)
    {
        float t = Share(a.Distance(point), b.Distance(point), bleed);
        return t <= 0 ? b.Color(point) : t >= 1 ? a.Color(point) : Vector3.Lerp(b.Color(point), a.Color(point), t);
    }

    public override void Weigh(Vector3 point, float share, string bone, Dictionary<string, float> bones)
    {
        // A bend needs some room even where the seam is narrow.
        float t = Share(a.Distance(point), b.Distance(point), MathF.Max(1.5f * melt, 0.08f));
        // The two parts add up to the share that came in; a side with nothing to give adds no
        // bones.
        if (t > 0) a.Weigh(point, share * t, bone, bones);
        if (t < 1) b.Weigh(point, share * (1 - t), bone, bones);
    }

    /// <summary>How much of a point belongs to the first shape.</summary>
    static float Share(float a, float b, float width) =>
        width > 0 ? Math.Clamp(0.5f + 0.5f * (b - a) / width, 0, 1) : a <= b ? 1 : 0;
}
