namespace Lumetto.CodingTools;

public sealed class LocalTransformInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalTransformInfoBehaviour, LocalTransformInfo.Information>
{
    readonly Vector3Mixer _positionMixer = new();
    readonly QuaternionMixer _rotationMixer = new();
    readonly Vector3Mixer _eulerAngleMixer = new();
    readonly Vector3Mixer _scaleMixer = new();

    public override void SetupFrame()
    {
        _positionMixer.SetupFrame();
        _rotationMixer.SetupFrame();
        _eulerAngleMixer.SetupFrame();
        _scaleMixer.SetupFrame();
    }

    protected override void Capture(LocalTransformInfo.Information start)
    {
        start.localPosition = Binding.LocalPosition;
        start.localEulerAngles = Binding.LocalEuler;
        start.localScale = Binding.LocalScale;
    }

    protected override void Blend(LocalTransformInfoBehaviour behaviour, LocalTransformInfo.Information start, LocalTransformInfo.Information end, float progress, float weight)
    {
        if (behaviour.UpdatePosition) _positionMixer.Blend(start.localPosition, end.localPosition, progress, weight);
        if (behaviour.UpdateRotation) _rotationMixer.Blend(start.localEulerAngles, end.localEulerAngles, progress, weight);
        if (behaviour.UpdateEulerAngle) _eulerAngleMixer.Blend(start.localEulerAngles, end.localEulerAngles, progress, weight);
        if (behaviour.UpdateScale) _scaleMixer.Blend(start.localScale, end.localScale, progress, weight);
    }

    public override void ApplyFrame()
    {
        Binding.LocalPosition = _positionMixer.ApplyFrame(Binding.LocalPosition);
        Binding.LocalRotation = _rotationMixer.ApplyFrame(Binding.LocalRotation);
        Binding.LocalEuler = _eulerAngleMixer.ApplyFrame(Binding.LocalEuler);
        Binding.LocalScale = _scaleMixer.ApplyFrame(Binding.LocalScale);
    }
}
