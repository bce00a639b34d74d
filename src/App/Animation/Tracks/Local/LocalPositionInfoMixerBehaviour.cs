/*
 * Blends local positions with one mixer: SetupFrame readies it, Blend adds a clip's way from start
 * to end by its weight, and ApplyFrame writes the result to Binding.
 */
namespace Lumetto.CodingTools;

public sealed class LocalPositionInfoMixerBehaviour : InformationMixerBehaviour<Transform, LocalPositionInfoBehaviour, LocalPosition.Information>
{
    readonly Vector3Mixer _positionMixer = new();

    public override void SetupFrame()
    {
        _positionMixer.SetupFrame();
    }

    protected override void Capture(LocalPosition.Information start)
    {
        start.localPosition = Binding.LocalPosition;
    }

    protected override void Blend(LocalPositionInfoBehaviour behaviour, LocalPosition.Information start, LocalPosition.Information end, float progress, float weight)
    {
        if (behaviour.UpdatePosition) _positionMixer.Blend(start.localPosition, end.localPosition, progress, weight);
    }

    public override void ApplyFrame()
    {
        // The present position goes into the mixer as well, not only the clips' values.
        Binding.LocalPosition = _positionMixer.ApplyFrame(Binding.LocalPosition);
    }
}
