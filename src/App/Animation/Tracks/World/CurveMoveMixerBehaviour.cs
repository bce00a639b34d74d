/*
 * Mixes positions along each clip's arc, from its origin past its midpoint to its target.
 */
namespace Lumetto.CodingTools;

public sealed class CurveMoveMixerBehaviour : InformationMixerBehaviour<Transform, CurveMoveBehaviour, Position.Information>
{
    public CurveMoveMixerBehaviour() : base(Position.Values)
    {
        var arc = new Vector3Mixer();
        // The lambda captures the mixer that Mix also receives, so the arc's points must go into
        // this same instance.
        Mix(arc, ObjectValues.Position, (clip, progress, weight) => arc.BlendBezier(clip.Origin, clip.MidPoint, clip.Target, progress, weight));
    }
}
