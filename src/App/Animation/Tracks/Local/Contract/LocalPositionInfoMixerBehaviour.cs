namespace Lumetto.CodingTools;

public sealed class LocalPositionInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalPositionInfoBehaviour, LocalPosition.Information>
{
    public LocalPositionInfoMixerBehaviour()
    {
        Mix(new Vector3Mixer(), ObjectValues.LocalPosition, static clip => clip.UpdatePosition, static state => state.localPosition);
    }

    protected override void Capture(LocalPosition.Information start) => start.localPosition = Binding.LocalPosition;
}
