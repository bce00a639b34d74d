namespace Lumetto.CodingTools;

public sealed class ScaleInfoMixerBehaviour : InformationMixerBehaviour<Transform, ScaleInfoBehaviour, Scale.Information>
{
    public ScaleInfoMixerBehaviour()
    {
        Mix(new Vector3Mixer(), ObjectValues.LocalScale, static clip => clip.UpdateScale, static state => state.scale);
    }

    protected override void Capture(Scale.Information start) => start.scale = Binding.LocalScale;
}
