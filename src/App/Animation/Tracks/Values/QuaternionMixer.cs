/*
 * Sums up the turns that clips want in one frame. SetupFrame clears the sum, each Blend adds a
 * turn by its weight, and ApplyFrame completes it with the present turn.
 */
namespace Lumetto.CodingTools;

public sealed class QuaternionMixer : IValueMixer<Vector3, Quaternion>
{
    Quaternion _blendedValue;
    float _totalWeight;

    public void SetupFrame() => (_blendedValue, _totalWeight) = (TweenMathProxy.QuaternionZero, 0);

    /// <summary>Between two sets of angles in degrees, the short way.</summary>
    public void Blend(Vector3 startValue, Vector3 endValue, float progress, float inputWeight) =>
        Blend(Quaternion.FromEuler(startValue), Quaternion.FromEuler(endValue), progress, inputWeight);

    public void Blend(Quaternion startValue, Quaternion endValue, float progress, float inputWeight)
    {
        _totalWeight += inputWeight;
        _blendedValue = TweenMathProxy.RotationBlend(startValue, endValue, _blendedValue, progress, inputWeight);
    }

    /// <summary>
    /// At a total weight of 0.75 the present turn gets the other 0.25. The result is normalized
    /// because a weighted sum of quaternions needn't have length 1. It is also kept as the new sum,
    /// so call this once per SetupFrame.
    /// </summary>
    public Quaternion ApplyFrame(Quaternion value) =>
        _totalWeight == 0 ? value : _blendedValue = _blendedValue.Blend(value, 1 - _totalWeight).NormalizeSafe();
    public void ApplyFrame(ref Quaternion value) => value = ApplyFrame(value);
}
