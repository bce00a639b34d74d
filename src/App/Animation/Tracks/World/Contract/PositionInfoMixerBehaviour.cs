namespace Lumetto.CodingTools;

public sealed class PositionInfoMixerBehaviour : InformationMixerBehaviour<Transform, PositionInfoBehaviour, Position.Information>
{
    public PositionInfoMixerBehaviour()
    {
        Mix(new Vector3Mixer(), ObjectValues.Position, static clip => clip.UpdatePosition, static state => state.position);
    }

    protected override void Capture(Position.Information start) => start.position = Binding.Position;
}
