/*
 * Blends place and turn within the parent with three mixers that are kept from frame to frame.
 * SetupFrame readies them, Blend feeds each from the clips that have its switch on, and ApplyFrame
 * passes the object's present values through them and writes back what they give.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionEulerAnglesInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalPositionEulerAnglesInfoBehaviour, LocalPositionEulerAngles.Information>
{
    readonly Vector3Mixer _positionMixer = new();
    readonly QuaternionMixer _rotationMixer = new();
    readonly Vector3Mixer _eulerAngleMixer = new();

    public override void SetupFrame()
    {
        _positionMixer.SetupFrame();
        _rotationMixer.SetupFrame();
        _eulerAngleMixer.SetupFrame();
    }

    /// <summary>
    /// Fills both fields from the object as it stands, since Blend reads both from a start.
    /// </summary>
    protected override void Capture(LocalPositionEulerAngles.Information start)
    {
        start.localPosition = Binding.LocalPosition;
        start.localEulerAngles = Binding.LocalEuler;
    }

    protected override void Blend(LocalPositionEulerAnglesInfoBehaviour behaviour, LocalPositionEulerAngles.Information start, LocalPositionEulerAngles.Information end, float progress, float weight)
    {
        if (behaviour.UpdatePosition) _positionMixer.Blend(start.localPosition, end.localPosition, progress, weight);
        if (behaviour.UpdateRotation) _rotationMixer.Blend(start.localEulerAngles, end.localEulerAngles, progress, weight);
        if (behaviour.UpdateEulerAngle) _eulerAngleMixer.Blend(start.localEulerAngles, end.localEulerAngles, progress, weight);
    }

    public override void ApplyFrame()
    {
        Binding.LocalPosition = _positionMixer.ApplyFrame(Binding.LocalPosition);
        Binding.LocalRotation = _rotationMixer.ApplyFrame(Binding.LocalRotation);
        // Comes after LocalRotation on purpose of order: both properties describe one turn, so the
        // degrees read here already include the quaternion's result.
        Binding.LocalEuler = _eulerAngleMixer.ApplyFrame(Binding.LocalEuler);
    }
}
