namespace Lumetto.CodingTools;

public sealed class AnchorPositionInfoMixerBehaviour : InformationMixerBehaviour<RectTransform, AnchorPositionInfoBehaviour, AnchoredPosition.Information>
{
    public AnchorPositionInfoMixerBehaviour()
    {
        Mix(new Vector3Mixer(), ObjectValues.AnchoredPosition3, static clip => clip.UpdateAnchorPosition, static state => state.anchoredPosition);
    }

    protected override void Capture(AnchoredPosition.Information start) => start.anchoredPosition = new(Binding.AnchoredPosition, 0);
}
