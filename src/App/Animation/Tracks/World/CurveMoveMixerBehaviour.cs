namespace Lumetto.CodingTools;

public sealed class CurveMoveMixerBehaviour : InformationMixerBehaviour<Transform, CurveMoveBehaviour, Position.Information>
{
    readonly Vector3Mixer _positionMixer = new();

    public override void SetupFrame() => _positionMixer.SetupFrame();
    protected override void Capture(Position.Information start) => start.position = Binding.Position;

    protected override void Blend(CurveMoveBehaviour behaviour, Position.Information start, Position.Information end, float progress, float weight) =>
        _positionMixer.BlendBezier(start.position, behaviour.MidPoint, end.position, progress, weight);

    public override void ApplyFrame() => Binding.Position = _positionMixer.ApplyFrame(Binding.Position);
}
