/*
 * Blends local scales through a single channel, which leaves out clips that have UpdateScale off.
 */
namespace Lumetto.CodingTools;

public sealed class ScaleInfoMixerBehaviour : InformationMixerBehaviour<Transform, ScaleInfoBehaviour, Scale.Information>
{
    public ScaleInfoMixerBehaviour() : base(Scale.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.LocalScale, static clip => clip.UpdateScale, static state => state.scale);
    }
}
