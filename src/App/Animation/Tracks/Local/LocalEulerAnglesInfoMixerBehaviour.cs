/*
 * Blends local turns with one mixer for quaternions and one for degrees. SetupFrame readies both,
 * Blend adds the clips that use them, and ApplyFrame writes the results to Binding.
 */
namespace Lumetto.CodingTools;

public sealed class LocalEulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalEulerAnglesInfoBehaviour, LocalEulerAngles.Information>
{
    readonly QuaternionMixer _rotationMixer = new();
    readonly Vector3Mixer _eulerAngleMixer = new();

    public override void SetupFrame()
    {
        _rotationMixer.SetupFrame();
        _eulerAngleMixer.SetupFrame();
    }

    protected override void Capture(LocalEulerAngles.Information start)
    {
        start.localEulerAngles = Binding.LocalEuler;
    }

    protected override void Blend(LocalEulerAnglesInfoBehaviour behaviour, LocalEulerAngles.Information start, LocalEulerAngles.Information end, float progress, float weight)
    {
        // The switches are independent: a clip can feed both mixers from the same degrees, or
        // neither.
        if (behaviour.UpdateRotation) _rotationMixer.Blend(start.localEulerAngles, end.localEulerAngles, progress, weight);
        if (behaviour.UpdateEulerAngle) _eulerAngleMixer.Blend(start.localEulerAngles, end.localEulerAngles, progress, weight);
    }

    public override void ApplyFrame()
    {
        Binding.LocalRotation = _rotationMixer.ApplyFrame(Binding.LocalRotation);
        // LocalEuler is read only after LocalRotation is written, so this mixer gets the turn just
        // set. The order matters.
        Binding.LocalEuler = _eulerAngleMixer.ApplyFrame(Binding.LocalEuler);
    }
}
