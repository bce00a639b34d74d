/*
 * Registers a single position mix, to which a clip contributes when its UpdatePosition flag is
 * set.
 */
namespace Lumetto.CodingTools;

public sealed class PositionInfoMixerBehaviour : InformationMixerBehaviour<Transform, PositionInfoBehaviour, Position.Information>
{
    public PositionInfoMixerBehaviour() : base(Position.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.Position, static clip => clip.UpdatePosition, static state => state.position);
    }
}
