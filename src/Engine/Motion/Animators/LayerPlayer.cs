/*
 * Runs the states of one layer and turns them into a pose. Step moves time on and decides what
 * plays: a wish left by Want or Visit comes first, then a running fade, then the way back from a
 * visit, then open transitions. A new state always starts in Begin, which also tells the hooks.
 * Pose reads the outcome, lays it over what the pose already holds, and keeps a copy in case a
 * later fade starts from there.
 */
namespace Engine;

/// <summary>Plays one layer of an animator: a state, and the next one while it fades in.</summary>
sealed class LayerPlayer(Animator animator, int number, AnimatorLayer layer)
{
    struct Playing
    {
        public AnimatorState? State;
        /// <summary>
        /// In rounds, not seconds: 0.5 is halfway, 2.25 a quarter into the third round.
        /// </summary>
        public double Time;
    }

    readonly record struct Wish(AnimatorState State, float Seconds, float Time);

    /// <summary>A state that plays only once, and where it leads back to.</summary>
    readonly record struct VisitTo(AnimatorState Once, AnimatorState Back, float Seconds);

    /// <summary>
    /// next.State is set only while a fade runs. current.State is null before the first state
    /// begins and after Reset.
    /// </summary>
    Playing current, next;
    float fade, fadeLength;
    Wish? wanted;
    VisitTo? visit;

    // A fade that starts within another one comes from where that one was.
    Vector4[] shown = [], frozen = [];
    bool isFromFrozen;

    public float Weight = layer.Weight;
    public AnimatorLayer Layer => layer;
    public StateInfo Current => current.State is { } state ? new(layer, state, current.Time) : default;
    public StateInfo? Next => next.State is { } state ? new(layer, state, next.Time) : null;
    /// <summary>
    /// Begin sets next only together with a fadeLength above 0, so this never divides by zero.
    /// </summary>
    public float FadeShare => next.State is null ? 0 : Math.Clamp(fade / fadeLength, 0, 1);

    /// <summary>Asks for a state; the next step begins it. Without a time, a state that plays already just goes on.</summary>
    public void Want(AnimatorState state, float seconds, float? time)
    {
        // A state that fades in counts as the playing one. With a wish still open this can't
        // return early, or the older wish would win.
        if (time is null && (next.State ?? current.State) == state && wanted is null) return;
        wanted = new Wish(state, seconds, time ?? 0);
        visit = null;
    }

    /// <summary>Asks for a state from its start, and once it has played through, for the one that plays now.</summary>
    public void Visit(AnimatorState state, float seconds)
    {
        // Worked out before Want, which clears the visit. A visit within a visit keeps the first
        // way back: from A to B to C still ends in A.
        var back = visit?.Back ?? wanted?.State ?? next.State ?? current.State ?? layer.States[0];
        Want(state, seconds, 0);
        visit = new VisitTo(state, back, seconds);
    }

    public void Reset()
    {
        // The hooks hear nothing of this. The next step begins the layer's first state, unless
        // another is wanted by then.
        current = next = default;
        wanted = null;
        visit = null;
        isFromFrozen = false;
    }

    public void Step(float delta)
    {
        if (current.State is null && layer.States.Length == 0) return;
        if (wanted is null && current.State is null) wanted = new Wish(layer.States[0], 0, 0);
        if (wanted is { } asked)
        {
            // Cleared before anything is told, so that a wish made by a hook during this step
            // isn't wiped out.
            wanted = null;
            // Only what played so far moves on: the new state is first seen at its very start.
            if (asked.Seconds > 0 && current.State is not null) Advance(ref current, delta);
            Begin(asked.State, asked.Seconds, asked.Time);
            return;
        }
        double before = current.Time;
        Advance(ref current, delta);
        // While a fade runs, neither the way back nor transitions are tried; only a wish
        // interrupts it.
        if (next.State is not null)
        {
            Advance(ref next, delta);
            fade += delta;
            if (fade >= fadeLength) FinishFade();
        }
        else if (visit is { } guest && guest.Once == current.State && current.Time >= 1) Want(guest.Back, guest.Seconds, 0);
        else if (OpenWay(before) is var (way, target)) Begin(target, way.Seconds, way.Offset);
    }

    /// <summary>Lays what it plays over a pose.</summary>
    public void Pose(ClipBinding binding, Span<Vector4> pose, Span<Vector4> below, Span<Vector4> other)
    {
        if (current.State is null || Weight <= 0) return;
        if (shown.Length != pose.Length)
        {
            // A kept pose of another size no longer fits, so a running fade goes on from the
            // sampled current state instead.
            shown = new Vector4[pose.Length];
            frozen = new Vector4[pose.Length];
            isFromFrozen = false;
        }
        // Both states are laid over what the lower layers gave, so a state without a clip lets
        // them show through.
        pose.CopyTo(below);
        if (isFromFrozen) frozen.CopyTo(pose);
        else Sample(binding, current, pose);
        if (next.State is not null)
        {
            below.CopyTo(other);
            Sample(binding, next, other);
            binding.Mix(pose, other, FadeShare);
        }
        // Kept before the weight is applied, because a fade from this pose is weighted again below
        // and would count it twice.
        pose.CopyTo(shown);
        if (Weight >= 1) return;
        binding.Mix(below, pose, Weight);
        below.CopyTo(pose);
    }

    void Begin(AnimatorState state, float seconds, float time)
    {
        if (visit?.Once != state) visit = null;
        var playing = new Playing { State = state, Time = time };
        // Read before current and next change, since the group is compared with that of the newest
        // state.
        string? lastGroup = (next.State ?? current.State)?.Group;
        if (seconds > 0 && current.State is not null)
        {
            if (next.State is not null)
            {
                // Its own state is left now; the pose between the two stays as what is faded from.
                (shown, frozen) = (frozen, shown);
                // The state moved into current still advances and is left when the fade ends, but
                // the frozen pose is shown in its place.
                isFromFrozen = true;
                var left = current;
                current = next;
                animator.Tell(number, left.State!, left.Time, static (hook, animator, info, layer) => hook.OnLeft(animator, info, layer));
            }
            next = playing;
            fade = 0;
            fadeLength = seconds;
        }
        else
        {
            // Replaced before the hooks are told, so that Current is already the new state by
            // then.
            var (first, second) = (current, next);
            current = playing;
            next = default;
            isFromFrozen = false;
            if (first.State is not null) Leave(first);
            if (second.State is not null) Leave(second);
        }
        if (lastGroup != state.Group)
        {
            if (lastGroup is { Length: > 0 }) animator.TellGroup($"{layer.Name}.{lastGroup}", isEntered: false);
            if (state.Group != "") animator.TellGroup(state.GroupPath(layer), isEntered: true);
        }
        animator.Tell(number, state, time, static (hook, animator, info, layer) => hook.OnEntered(animator, info, layer));
    }

    void FinishFade()
    {
        var left = current;
        current = next;
        next = default;
        isFromFrozen = false;
        Leave(left);
    }

    void Leave(Playing playing) =>
        animator.Tell(number, playing.State!, playing.Time, static (hook, animator, info, layer) => hook.OnLeft(animator, info, layer));

    void Advance(ref Playing playing, float delta)
    {
        var state = playing.State!;
        double before = playing.Time;
        // Length already includes the speed, so Speed gives only the direction: 0.1 seconds of a 2
        // second state add 0.05, or take it away if Speed is negative.
        playing.Time += delta * MathF.Sign(state.Speed) / state.Length;
        if (state.Clip is { Events.Count: > 0 } clip) Animators.CollectEvents(clip, before, playing.Time);
        animator.Tell(number, state, playing.Time, static (hook, animator, info, layer) => hook.OnUpdated(animator, info, layer));
    }

    (AnimatorTransition, AnimatorState)? OpenWay(double before)
    {
        // The first open way wins, and those from anywhere go before the state's own. They skip
        // the state that plays, which could otherwise restart again and again.
        foreach (var way in layer.FromAnywhere)
            if (way.To != current.State!.Name && IsOpen(way, before) && layer.Find(way.To) is { } target) return (Take(way), target);
        foreach (var way in current.State!.Transitions)
            if (IsOpen(way, before) && layer.Find(way.To) is { } target) return (Take(way), target);
        return null;
    }

    bool IsOpen(AnimatorTransition way, double before)
    {
        if (way.ExitTime >= 0)
        {
            bool isEachRound = way.ExitTime < 1 && current.State!.IsLooping;
            // A looping state opens the way only in the step that passes the exit time. With 0.75,
            // going from 1.7 to 1.8 lifts the floor from 0 to 1 and opens it; going on to 1.9
            // doesn't.
            if (isEachRound ? Math.Floor(current.Time - way.ExitTime) <= Math.Floor(before - way.ExitTime) : current.Time < way.ExitTime) return false;
        }
        foreach (var condition in way.Conditions)
            if (!condition.Holds(animator.GetFloat(condition.Parameter))) return false;
        return true;
    }

    AnimatorTransition Take(AnimatorTransition way)
    {
        // Reached only once the target is found, so a way that leads nowhere uses up no trigger.
        foreach (var condition in way.Conditions) animator.UseTrigger(condition.Parameter);
        return way;
    }

    static void Sample(ClipBinding binding, Playing playing, Span<Vector4> pose)
    {
        if (playing.State!.Clip is not { } clip) return;
        // Looping clips use the part after the whole rounds, also backwards: 2.25 gives 0.25 and
        // -0.25 gives 0.75. Others hold their first or last moment.
        double time = clip.IsLooping ? playing.Time - Math.Floor(playing.Time) : Math.Clamp(playing.Time, 0, 1);
        binding.Sample(clip, (float)time * clip.Length, pose);
    }
}
