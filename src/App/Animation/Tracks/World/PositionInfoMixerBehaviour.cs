/*
 * Moves a transform by blending its clips' positions in one mixer. SetupFrame prepares it, Blend
 * adds each clip whose flag is set, and ApplyFrame writes the result to the bound object.
 */
namespace Lumetto.CodingTools;

public sealed class PositionInfoMixerBehaviour : InformationMixerBehaviour<Transform, PositionInfoBehaviour, Position.Information>
{
    readonly Vector3Mixer _positionMixer = new();

    public override void SetupFrame()
    {
        _positionMixer.SetupFrame();
    }

    protected override void Capture(Position.Information start)
    {
        // Fills the record it is given, which must therefore not be null.
        start.position = Binding.Position;
    }

    protected override void Blend(PositionInfoBehaviour behaviour, Position.Information start, Position.Information end, float progress, float weight)
    {
        if (behaviour.UpdatePosition) _positionMixer.Blend(start.position, end.position, progress, weight);
    }

    public override void ApplyFrame()
    {
        // The mixer also receives the present position, read just before the write.
        Binding.Position = _positionMixer.ApplyFrame(Binding.Position);
    }
}
