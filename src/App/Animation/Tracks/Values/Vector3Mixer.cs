/*
 * Blends three-component values by weight, straight or on an arc, where the midpoint bends the way
 * and progress picks the point.
 */
namespace Lumetto.CodingTools;

public sealed class Vector3Mixer : ValueMixer<Vector3>
{
    /// <summary>On an arc instead of a straight line.</summary>
    public void BlendBezier(Vector3 startValue, Vector3 midValue, Vector3 endValue, float progress, float inputWeight) =>
        Add(TweenMathProxy.BezierCurve(startValue, midValue, endValue, progress), inputWeight);

    /// <summary>
    /// The sum is not normalised here: (8, 0, 0) at weight 0.5 adds (4, 0, 0).
    /// </summary>
    protected override Vector3 Sum(Vector3 sum, Vector3 value, float weight) => sum + value * weight;
}
