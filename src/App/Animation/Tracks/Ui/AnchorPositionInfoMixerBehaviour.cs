/*
 * Blends the anchored position of a user interface element. SetupFrame clears the sum, Blend adds
 * each clip that has the position switched on, and ApplyFrame writes the result, with the present
 * position filling any weight left open.
 */
namespace Lumetto.CodingTools;

public sealed class AnchorPositionInfoMixerBehaviour : InformationMixerBehaviour<RectTransform, AnchorPositionInfoBehaviour, AnchoredPosition.Information>
{
    readonly Vector3Mixer _anchorPosition3DMixer = new();

    public override void SetupFrame()
    {
        _anchorPosition3DMixer.SetupFrame();
    }

    protected override void Capture(AnchoredPosition.Information start)
    {
        // Only the flat position is read, so a captured start has z = 0.
        start.anchoredPosition = new(Binding.AnchoredPosition, 0);
    }

    protected override void Blend(AnchorPositionInfoBehaviour behaviour, AnchoredPosition.Information start, AnchoredPosition.Information end, float progress, float weight)
    {
        if (behaviour.UpdateAnchorPosition) _anchorPosition3DMixer.Blend(start.anchoredPosition, end.anchoredPosition, progress, weight);
    }

    public override void ApplyFrame()
    {
        Binding.AnchoredPosition3 = _anchorPosition3DMixer.ApplyFrame(Binding.AnchoredPosition3);
    }
}
