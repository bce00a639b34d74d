/*
 * Blends two-component values by weight, straight or on an arc; BlendBezier turns the progress
 * into a point before weighting it.
 */
namespace Lumetto.CodingTools;

public sealed class Vector2Mixer : ValueMixer<Vector2>
{
    /// <summary>On an arc instead of a straight line.</summary>
    public void BlendBezier(Vector2 startValue, Vector2 midValue, Vector2 endValue, float progress, float inputWeight) =>
        Add(TweenMathProxy.BezierCurve(startValue, midValue, endValue, progress), inputWeight);

    /// <summary>
    /// Nothing is divided by the total weight: (4, 0) at 0.25 and (0, 4) at 0.75 give (1, 3).
    /// </summary>
    protected override Vector2 Sum(Vector2 sum, Vector2 value, float weight) => sum + value * weight;
}
