/*
 * Blends local positions through a single channel; a clip with UpdatePosition off adds nothing to
 * it, whatever its weight.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalPositionInfoBehaviour, LocalPosition.Information>
{
    public LocalPositionInfoMixerBehaviour() : base(LocalPosition.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.LocalPosition, static clip => clip.UpdatePosition, static state => state.localPosition);
    }
}
