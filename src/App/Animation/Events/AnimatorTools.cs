using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary>The older way to be called near the end of a clip.</summary>
public static class AnimatorTools
{
    /// <param name="timeOffset">Seconds before the end.</param>
    /// <param name="action">What to do; it gets the text.</param>
    /// <param name="times">How many calls the listener takes in all; below 1 any number.</param>
    /// <param name="overwriteAction">Takes the place of what was done before, instead of following it.</param>
    public static AnimationEventListener AddAnimationEndEvent(this Animator animator, string clipName, float timeOffset, Action<string> action,
        string stringParameter, int times = -1, bool overwriteAction = true) =>
        animator.AddAnimationEvent(clipName, animator.GetAnimationLenghtByName(clipName) - timeOffset, action, stringParameter, times, overwriteAction);
}
