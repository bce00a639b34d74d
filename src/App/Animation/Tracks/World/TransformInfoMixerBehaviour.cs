/*
 * Moves, turns and scales a transform by blending its clips in four mixers that live as long as
 * this object. SetupFrame prepares them, Blend feeds each one from the clip's matching flag, and
 * ApplyFrame writes the results to the bound object.
 */
namespace Lumetto.CodingTools;

public sealed class TransformInfoMixerBehaviour : InformationMixerBehaviour<Transform, TransformInfoBehaviour, TransformInfo.Information>
{
    readonly Vector3Mixer _positionMixer = new();
    readonly QuaternionMixer _rotationMixer = new();
    readonly Vector3Mixer _eulerAngleMixer = new();
    readonly Vector3Mixer _scaleMixer = new();

    public override void SetupFrame()
    {
        // A mixer added to this class needs its line here as well as in Blend and ApplyFrame.
        _positionMixer.SetupFrame();
        _rotationMixer.SetupFrame();
        _eulerAngleMixer.SetupFrame();
        _scaleMixer.SetupFrame();
    }

    protected override void Capture(TransformInfo.Information start)
    {
        start.position = Binding.Position;
        start.eulerAngles = Binding.Euler;
        // Position and angles are taken in world space, but the scale is relative to the parent.
        start.localScale = Binding.LocalScale;
    }

    protected override void Blend(TransformInfoBehaviour behaviour, TransformInfo.Information start, TransformInfo.Information end, float progress, float weight)
    {
        if (behaviour.UpdatePosition) _positionMixer.Blend(start.position, end.position, progress, weight);
        // Both turning mixers take the same angles; a clip with both flags set feeds both.
        if (behaviour.UpdateRotation) _rotationMixer.Blend(start.eulerAngles, end.eulerAngles, progress, weight);
        if (behaviour.UpdateEulerAngle) _eulerAngleMixer.Blend(start.eulerAngles, end.eulerAngles, progress, weight);
        if (behaviour.UpdateScale) _scaleMixer.Blend(start.localScale, end.localScale, progress, weight);
    }

    public override void ApplyFrame()
    {
        Binding.Position = _positionMixer.ApplyFrame(Binding.Position);
        // Must stay before the Euler write: that line reads the angles after this turn, and its
        // own result lands on top.
        Binding.Rotation = _rotationMixer.ApplyFrame(Binding.Rotation);
        Binding.Euler = _eulerAngleMixer.ApplyFrame(Binding.Euler);
        Binding.LocalScale = _scaleMixer.ApplyFrame(Binding.LocalScale);
    }
}
