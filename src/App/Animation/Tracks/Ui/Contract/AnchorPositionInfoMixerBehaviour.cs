/*
 * Hands the base class one mixer, which joins the element's AnchoredPosition3 to the
 * anchoredPosition of clips with UpdateAnchorPosition on.
 */
namespace Lumetto.CodingTools;

public sealed class AnchorPositionInfoMixerBehaviour : InformationMixerBehaviour<RectTransform, AnchorPositionInfoBehaviour, AnchoredPosition.Information>
{
    public AnchorPositionInfoMixerBehaviour() : base(AnchoredPosition.Values)
    {
        Mix(new Vector3Mixer(), ObjectValues.AnchoredPosition3, static clip => clip.UpdateAnchorPosition, static state => state.anchoredPosition);
    }
}
