/*
 * Compares each clip's weight with its cue's IsOn flag in every frame, and calls Begin or End only
 * where the two disagree. OnFrame keeps the bound object in prepared; ending and pausing act on
 * that one, as a stop or pause of the graph passes none.
 */
namespace Engine;

/// <summary>Tells the cues of a track when they begin and end. What ends makes room before anything new begins.</summary>
sealed class CueMixer : TimelineBehaviour
{
    EngineObject? prepared;

    public override void OnFrame(TimelineNode node, EngineObject? bound)
    {
        if (bound == null) return;
        // Also true in the first frame with a target, as prepared starts out null.
        if (!ReferenceEquals(prepared, bound))
        {
            prepared = bound;
            foreach (var clip in node.Inputs) Cue(clip).Prepare(bound);
        }
        foreach (var clip in node.Inputs)
            if (clip.Weight == 0) End(Cue(clip));
        foreach (var clip in node.Inputs)
        {
            if (clip.Weight == 0 || Cue(clip).IsOn) continue;
            Cue(clip).IsOn = true;
            Cue(clip).Begin(clip, bound);
        }
    }

    public override void OnGraphStop(TimelineNode node)
    {
        foreach (var clip in node.Inputs) End(Cue(clip));
    }

    public override void OnGraphPause(TimelineNode node, bool paused)
    {
        foreach (var clip in node.Inputs)
            if (Cue(clip).IsOn && prepared != null) Cue(clip).Pause(prepared, paused);
    }

    void End(TimelineCue cue)
    {
        if (!cue.IsOn) return;
        // Cleared before the call, so a cue that throws here isn't ended twice.
        cue.IsOn = false;
        if (prepared != null) cue.End(prepared);
    }

    static TimelineCue Cue(TimelineNode clip) => (TimelineCue)clip.Behaviour;
}
