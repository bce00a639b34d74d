/*
 * Turns a transform by blending its clips' Euler angles in two mixers, one through quaternions and
 * one per axis. SetupFrame prepares both, Blend feeds them as each clip's flags allow, and
 * ApplyFrame writes the results to the bound object.
 */
namespace Lumetto.CodingTools;

public sealed class EulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, EulerAnglesInfoBehaviour, EulerAngles.Information>
{
    readonly QuaternionMixer _rotationMixer = new();
    readonly Vector3Mixer _eulerAngleMixer = new();

    public override void SetupFrame()
    {
        _rotationMixer.SetupFrame();
        _eulerAngleMixer.SetupFrame();
    }

    protected override void Capture(EulerAngles.Information start)
    {
        // One captured start serves both ways of turning.
        start.eulerAngles = Binding.Euler;
    }

    protected override void Blend(EulerAnglesInfoBehaviour behaviour, EulerAngles.Information start, EulerAngles.Information end, float progress, float weight)
    {
        if (behaviour.UpdateRotation) _rotationMixer.Blend(start.eulerAngles, end.eulerAngles, progress, weight);
        if (behaviour.UpdateEulerAngle) _eulerAngleMixer.Blend(start.eulerAngles, end.eulerAngles, progress, weight);
    }

    public override void ApplyFrame()
    {
        // Rotation is written first, so the Euler angles read on the next line already reflect it,
        // and the Euler result is written last.
        Binding.Rotation = _rotationMixer.ApplyFrame(Binding.Rotation);
        Binding.Euler = _eulerAngleMixer.ApplyFrame(Binding.Euler);
    }
}
