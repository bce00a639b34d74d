namespace Lumetto.CodingTools;

/// <summary>The mathematics of tween tracks: eases by number, and how curves and turns are blended.</summary>
public static partial class TweenMathProxy
{
    public const float k_FloatMin = 1e-10f;

    // What shapes the eases, for scripts that have eases of their own: Back, InOutBack, Back, Elastic, InOutElastic and Bounce.
    public const float c1 = 1.70158f, c2 = c1 * 1.525f, c3 = c1 + 1, c4 = 2 * MathF.PI / 3, c5 = 2 * MathF.PI / 4.5f, n1 = 7.5625f, d1 = 2.75f;

    /// <summary>No turn at all, not even none: where a weighted sum begins.</summary>
    public static readonly Quaternion QuaternionZero = new(0, 0, 0, 0);

    /// <summary>By the number that clips hold. The first place is empty: there a clip has a curve of its own.</summary>
    public static readonly Func<float, float>?[] EasingCurve = [null, .. Enum.GetValues<Ease>().Select(ease => new Func<float, float>(time => ease.At(time)))];

    static readonly AnimationCurve usual = AnimationCurve.InOut(0, 0, 1, 1);

    public static Func<float, float> GetCurve(AnimationCurve? curve, int curveSelect) =>
        curve is null ? usual.At : EasingCurve[curveSelect] ?? curve.At;

    public static float sqrt(float value) => MathF.Sqrt(value);

    public static Vector3 BezierCurve(Vector3 start, Vector3 mid, Vector3 end, float t) =>
        (1 - t) * (1 - t) * start + 2 * (1 - t) * t * mid + t * t * end;

    public static Vector2 BezierCurve(Vector2 start, Vector2 mid, Vector2 end, float t) =>
        (1 - t) * (1 - t) * start + 2 * (1 - t) * t * mid + t * t * end;

    /// <summary>The direction across a way that leans most to another direction; zero if there is none.</summary>
    public static Vector3 CalcNormalPoint(Vector3 start, Vector3 end, Vector3 direction)
    {
        var way = end - start;
        var across = Vector3.Cross(Vector3.Cross(way, direction), way);
        return across.LengthSquared() > k_FloatMin ? Vector3.Normalize(across) : default;
    }

    public static Quaternion Scale(this Quaternion q, float scale) => new(q.X * scale, q.Y * scale, q.Z * scale, q.W * scale);

    /// <summary>The same turn can be written with either sign: the second is taken as it is nearer to the first.</summary>
    public static Quaternion Add(this Quaternion rhs, Quaternion lhs) => rhs + lhs.Scale(Quaternion.Dot(rhs, lhs) < 0 ? -1 : 1);

    public static Quaternion Blend(this Quaternion q1, Quaternion q2, float weight) => q1.Add(q2.Scale(weight));

    public static Quaternion NormalizeSafe(this Quaternion q)
    {
        float length = Quaternion.Dot(q, q);
        return length > k_FloatMin ? q.Scale(1 / MathF.Sqrt(length)) : Quaternion.Identity;
    }

    public static Quaternion RotationBlend(Quaternion startValue, Quaternion endValue, Quaternion accumRotation, float progress, float weight) =>
        accumRotation.Blend(Quaternion.Slerp(startValue, endValue, progress).NormalizeSafe(), weight);
}
