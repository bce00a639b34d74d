using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary>
/// Runs actions at moments of an animator's clips. A clip is shared by all who play it: what is taken from a whole clip
/// is gone for the others too.
/// </summary>
public static class AnimatorEventExtension
{
    public static AnimationEventListenerV2 GetListener(this Animator animator) => animator.Object.GetOrAdd<AnimationEventListenerV2>();

    public static void AddAnimationEventV2(this Animator animator, string clipName, Action action, float time)
    {
        animator.GetListener().AddEvent(clipName, time, action);
        // One event serves all actions of that moment, wherever it was added.
        if (animator.GetClip(clipName) is { } clip && !clip.Events.Exists(known => IsOurs(known) && known.Text == clipName && known.Number == time))
            clip.Events.Add(new() { Method = nameof(AnimationEventListenerV2.FireEvent), Text = clipName, Number = time, Time = time });
    }

    public static void AddAnimationStartEventV2(this Animator animator, string clipName, Action action, float offsetTime = 0) =>
        animator.AddAnimationEventV2(clipName, action, offsetTime);

    /// <param name="offsetTime">Added to the end: negative before it.</param>
    public static void AddAnimationEndEventV2(this Animator animator, string clipName, Action action, float offsetTime = 0) =>
        animator.AddAnimationEventV2(clipName, action, animator.GetAnimationLenghtByName(clipName) + offsetTime);

    public static void RemoveAnimationEventV2(this Animator animator, string clipName, Action action, float time) =>
        animator.GetListener().RemoveEvent(clipName, time, action);

    public static void RemoveAnimationEventV2(this Animator animator, string clipName, float time) =>
        animator.GetListener().RemoveEvent(clipName, time);

    public static void RemoveAnimationEventV2(this Animator animator, string clipName)
    {
        animator.GetListener().RemoveEvent(clipName);
        animator.GetClip(clipName).UnSubscription();
    }

    public static void RemoveAllAnimationEventV2(this Animator animator)
    {
        animator.GetListener().RemoveAllEvent();
        foreach (var clip in animator.GetClips() ?? []) clip.UnSubscription();
    }

    static bool IsOurs(ClipEvent known) => known.Method == nameof(AnimationEventListenerV2.FireEvent);
}
