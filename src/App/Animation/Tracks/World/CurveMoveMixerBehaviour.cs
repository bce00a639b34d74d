namespace Lumetto.CodingTools;

public sealed class CurveMoveMixerBehaviour : InformationMixerBehaviour<Transform, CurveMoveBehaviour, Position.Information>
{
    public CurveMoveMixerBehaviour()
    {
        var arc = new Vector3Mixer();
        Mix(arc, ObjectValues.Position, (clip, progress, weight) => arc.BlendBezier(clip.Origin, clip.MidPoint, clip.Target, progress, weight));
    }

    protected override void Capture(Position.Information start) => start.position = Binding.Position;
}
