namespace Engine;

/// <summary>Steps all running animators, and lends them the room that they need for a moment only.</summary>
static class Animators
{
    static readonly List<Animator?> running = [];
    static readonly List<DueCall> due = [];
    static Vector4[] pose = [], below = [], other = [];
    static bool hasGone;

    static Animators() => Game.During(FramePhase.Animation, Run);

    public static void Add(Animator animator) => running.Add(animator);

    public static void Remove(Animator animator)
    {
        // Marked, since it may happen in the middle of the pass.
        int place = running.IndexOf(animator);
        if (place >= 0) running[place] = null;
        hasGone = true;
    }

    /// <summary>Where the calls of the animator that steps now begin: a hook may step another animator in the middle of it.</summary>
    public static int DueCount => due.Count;

    public static void Pose(ClipBinding binding, LayerPlayer[] layers)
    {
        int count = binding.SlotCount;
        if (pose.Length < count)
        {
            pose = new Vector4[count];
            below = new Vector4[count];
            other = new Vector4[count];
        }
        var result = pose.AsSpan(0, count);
        binding.Rest(result);
        foreach (var layer in layers) layer.Pose(binding, result, below.AsSpan(0, count), other.AsSpan(0, count));
        binding.Write(result);
    }

    /// <summary>Remembers which events lie between two moments, counted in rounds of the clip.</summary>
    public static void CollectEvents(AnimationClip clip, double from, double to)
    {
        foreach (var call in clip.Events)
        {
            bool isAtEnd = call.Time >= clip.Length;
            double place = isAtEnd ? 1 : call.Time / clip.Length;
            // One at the start fires when it is left behind, one at the end when that is reached.
            double round = Math.Max(0, isAtEnd ? Math.Floor(from) : Math.Ceiling(from - place));
            for (; isAtEnd ? round + 1 <= to : round + place < to; round++)
            {
                if (round > 0 && !clip.IsLooping) break;
                due.Add(new(call, clip, round + place));
            }
        }
    }

    /// <summary>Makes the calls that were collected since then.</summary>
    public static void CallEvents(SceneObject thing, int first)
    {
        if (due.Count <= first) return;
        var calls = due.GetRange(first, due.Count - first);
        due.RemoveRange(first, calls.Count);
        if (calls.Count > 1) calls.Sort(static (a, b) => a.Moment != b.Moment ? a.Moment.CompareTo(b.Moment) : b.Event.Time.CompareTo(a.Event.Time)); // a round ends before the next begins
        // One call may take others from the clip, or end the object.
        foreach (var call in calls)
            if (!thing.IsDestroyed && call.Clip.Events.Contains(call.Event)) call.Event.Call(thing);
    }

    static void Run()
    {
        if (hasGone) running.RemoveAll(static animator => animator is null);
        hasGone = false;
        for (int i = 0, count = running.Count; i < count; i++)
        {
            if (running[i] is not { } animator) continue;
            due.Clear(); // calls of an animator that was destroyed before it could make them
            try { animator.Step(animator.IsInRealTime && !Time.IsHeld ? Time.RealDelta : Time.Delta); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    readonly record struct DueCall(ClipEvent Event, AnimationClip Clip, double Moment);
}
