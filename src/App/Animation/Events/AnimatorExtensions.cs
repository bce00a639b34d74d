namespace Lumetto;

/// <summary>
/// Tells several animators the same. States begin at their start on the first layer, unless told otherwise; a layer below
/// 0 is the first that has the state.
/// </summary>
public static class AnimatorExtensions
{
    /// <param name="duration">In lengths of the state that is left.</param>
    public static void CrossFade(this Animator[] animators, NameId state, float duration, int layer = 0, float normalizedTime = 0)
    {
        foreach (var animator in animators)
        {
            float length = animator.CurrentState(layer < 0 ? animator.LayerOf(state) : layer).Length;
            animator.CrossFade(state, duration * length, layer, normalizedTime);
        }
    }

    /// <param name="duration">In seconds.</param>
    public static void CrossFadeInFixedTime(this Animator[] animators, NameId state, float duration, int layer = 0, float normalizedTime = 0)
    {
        foreach (var animator in animators) animator.CrossFade(state, duration, layer, normalizedTime);
    }

    public static void Play(this Animator[] animators, NameId state, int layer = 0, float normalizedTime = 0)
    {
        foreach (var animator in animators) animator.Play(state, layer, normalizedTime);
    }

    /// <param name="fixedTime">Where it begins, in seconds.</param>
    public static void PlayInFixedTime(this Animator[] animators, NameId state, int layer = 0, float fixedTime = 0)
    {
        foreach (var animator in animators)
        {
            float length = animator.LengthOf(state, layer < 0 ? animator.LayerOf(state) : layer);
            animator.Play(state, layer, length > 0 ? fixedTime / length : 0);
        }
    }

    public static void SetTrigger(this Animator[] animators, NameId parameter) { foreach (var animator in animators) animator.SetTrigger(parameter); }
    public static void ResetTrigger(this Animator[] animators, NameId parameter) { foreach (var animator in animators) animator.ResetTrigger(parameter); }
    public static void SetBool(this Animator[] animators, NameId parameter, bool value) { foreach (var animator in animators) animator.SetBool(parameter, value); }
    public static void SetFloat(this Animator[] animators, NameId parameter, float value) { foreach (var animator in animators) animator.SetFloat(parameter, value); }
    public static void SetInteger(this Animator[] animators, NameId parameter, int value) { foreach (var animator in animators) animator.SetInt(parameter, value); }
}
