/*
 * Folds space at x = 0, so that one half answers for both sides. Whatever the half has at negative
 * x is never asked for, and the box is made symmetric from its high x.
 */
namespace Studio;

/// <summary>The +x half of a shape and its mirror image.</summary>
sealed class Twin : Shape
{
    readonly Shape half;

    public Twin(Shape half)
    {
        this.half = half;
        (Low, High) = (half.Low with { X = -half.High.X }, half.High);
    }

    public override float Distance(Vector3 point) => half.Distance(Folded(point));

    public override Vector3 Color(Vector3 point) => half.Color(Folded(point));

    public override void Weigh(Vector3 point, float share, string bone, Dictionary<string, float> bones)
    {
        // The half's weights are gathered apart, so that only its names change sides and not those
        // already in bones.
        var own = new Dictionary<string, float>();
        half.Weigh(Folded(point), share, bone, own);
        foreach (var (name, weight) in own)
        {
            // On the negative side a final R becomes L, as LegR becomes LegL; a name such as Body
            // stays and serves both sides. This holds for any name that ends in a capital R.
            string side = point.X < 0 && name.EndsWith('R') ? name[..^1] + 'L' : name;
            bones[side] = bones.GetValueOrDefault(side) + weight;
        }
    }

    static Vector3 Folded(Vector3 point) => point with { X = MathF.Abs(point.X) };
}
