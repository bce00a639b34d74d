/*
 * Blends local scales with one mixer, readied in SetupFrame, fed in Blend and written to Binding
 * in ApplyFrame.
 */
namespace Lumetto.CodingTools;

public sealed class ScaleInfoMixerBehaviour : InformationMixerBehaviour<Transform, ScaleInfoBehaviour, Scale.Information>
{
    readonly Vector3Mixer _scaleMixer = new();

    public override void SetupFrame()
    {
        _scaleMixer.SetupFrame();
    }

    protected override void Capture(Scale.Information start)
    {
        // The state's scale is the local one, the same value that ApplyFrame writes.
        start.scale = Binding.LocalScale;
    }

    protected override void Blend(ScaleInfoBehaviour behaviour, Scale.Information start, Scale.Information end, float progress, float weight)
    {
        if (behaviour.UpdateScale) _scaleMixer.Blend(start.scale, end.scale, progress, weight);
    }

    public override void ApplyFrame()
    {
        Binding.LocalScale = _scaleMixer.ApplyFrame(Binding.LocalScale);
    }
}
