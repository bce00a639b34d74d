namespace Lumetto.CodingTools;

/// <summary>Finds an animator's clips, jumps within its states, and calls back at moments of a clip.</summary>
public static class AnimatorExtension
{
    // ---- clips ----

    /// <summary>Null without a controller.</summary>
    public static AnimationClip[]? GetClips(this Animator animator) => animator.Controller is { } controller ? [.. controller.Clips] : null;

    public static AnimationClip? GetClip(this Animator animator, string clipName) =>
        animator.GetClips() is { } clips ? Found(Array.Find(clips, clip => clip.Name == clipName), clipName) : null;

    /// <summary>Looks only among those that play on the layer now.</summary>
    public static AnimationClip? GetClip(this Animator animator, string clipName, int layerIndex) =>
        Found(animator.PlayingClips(layerIndex).Find(playing => playing.Clip.Name == clipName).Clip, clipName);

    public static (AnimationClip Clip, float Weight)[] GetAnimatorClipInfos(this Animator animator, int layerIndex) => [.. animator.PlayingClips(layerIndex)];

    /// <summary>In seconds; 0 when there is no such clip.</summary>
    public static float GetAnimationLenghtByName(this Animator animator, string name) =>
        Array.Find(animator.GetClips() ?? [], clip => clip.Name == name)?.Length ?? 0;

    public static bool IsPlayAnimation(this Animator animator, string animationName, int layerIndex = 0) =>
        animator.PlayingClips(layerIndex).Exists(playing => playing.Clip.Name == animationName);

    // ---- jumping ----

    public static void GotoAndStop(this Animator animator, string stateName, float progress, int layer = -1) =>
        animator.GotoAndPlay(stateName, progress, layer, speed: 0);

    public static void GotoAndPlay(this Animator animator, string stateName, float progress, int layer = -1, float speed = 1)
    {
        animator.Speed = speed;
        // The very end would be the start of the next round.
        animator.Play(stateName, layer, progress >= 1 ? 0.999f : progress);
    }

    // ---- calls at moments of a clip ----
    // A clip is shared: each animator that plays it meets the event, and answers if it has a listener of its own.

    public static AnimationEventListener GetListener(this Animator animator, string clipName, int times)
    {
        var listener = animator.Object.GetOrAdd<AnimationEventListener>();
        if (!listener.ClipNames.Contains(clipName)) listener.ClipNames.Add(clipName);
        listener.Times = times;
        return listener;
    }

    public static void AddAnimationEvent(this Animator animator, string clipName, string functionName, float time = 0, string? stringParameter = null) =>
        animator.GetClip(clipName)?.Events.Add(new() { Method = functionName, Time = time, Text = stringParameter ?? "" });

    /// <param name="time">Seconds into the clip.</param>
    /// <param name="times">How many calls the object's listener takes in all, for all its clips; below 1 any number.</param>
    /// <param name="overwriteAction">Takes the place of what the listener did before, instead of following it.</param>
    public static AnimationEventListener AddAnimationEvent(this Animator animator, string clipName, float time, Action action, int times = -1, bool overwriteAction = true)
    {
        var listener = animator.GetListener(clipName, times);
        listener.Action = overwriteAction ? action : listener.Action + action;
        listener.Listen(animator.GetClip(clipName), new() { Method = nameof(AnimationEventListener.DoAction), Time = time });
        return listener;
    }

    public static AnimationEventListener AddAnimationStartEvent(this Animator animator, string clipName, Action action, int times = -1, bool overwriteAction = true) =>
        animator.AddAnimationEvent(clipName, 0, action, times, overwriteAction);
    public static AnimationEventListener AddAnimationEndEvent(this Animator animator, string clipName, Action action, int times = -1, bool overwriteAction = true) =>
        animator.AddAnimationEvent(clipName, animator.GetAnimationLenghtByName(clipName), action, times, overwriteAction);

    /// <summary>The same for an action that gets a text.</summary>
    public static AnimationEventListener AddAnimationEvent(this Animator animator, string clipName, float time, Action<string> action, string stringParameter,
        int times = -1, bool overwriteAction = true)
    {
        var listener = animator.GetListener(clipName, times);
        listener.StringAction = overwriteAction ? action : listener.StringAction + action;
        listener.Listen(animator.GetClip(clipName), new() { Method = nameof(AnimationEventListener.DoStringAction), Time = time, Text = stringParameter });
        return listener;
    }

    public static AnimationEventListener AddAnimationStartEvent(this Animator animator, string clipName, Action<string> action, string stringParameter,
        int times = -1, bool overwriteAction = true) => animator.AddAnimationEvent(clipName, 0, action, stringParameter, times, overwriteAction);
    public static AnimationEventListener AddAnimationEndEvent(this Animator animator, string clipName, Action<string> action, string stringParameter,
        int times = -1, bool overwriteAction = true) =>
        animator.AddAnimationEvent(clipName, animator.GetAnimationLenghtByName(clipName), action, stringParameter, times, overwriteAction);

    /// <summary>Takes all events from a clip, also those of other code.</summary>
    public static void UnSubscription(this AnimationClip? animationClip) => animationClip?.Events.Clear();

    static AnimationClip? Found(AnimationClip? clip, string name)
    {
        if (clip == null) Log.Error("找不到该动画：" + name);
        return clip;
    }
}
