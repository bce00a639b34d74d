namespace Lumetto;

/// <summary>
/// Runs an action later, on a routine of a component: it ends with that component, or when its object is deactivated,
/// and then never runs the action. Nothing runs inside the call, not even after no time at all.
/// </summary>
public static class BehaviourExtension
{
    /// <summary>More repeats than a run of the app has time for.</summary>
    public const int Endless = 0x0FFFFFFF;

    /// <summary>After so many seconds of game time.</summary>
    public static Routine? InvokeWaitForSeconds(this Component component, Action? action, float time) =>
        action is null ? null : component.StartRoutine(After(action, Wait.Seconds(time)));

    /// <summary>Every so many seconds of game time, the first time after one of them. A negative count never ends.</summary>
    public static Routine? InvokeRepeatingWaitForSeconds(this Component component, Action? action, float time, int count = Endless) =>
        action is null ? null : component.StartRoutine(Again(action, Wait.Seconds(time), count));

    public static void InvokeWaitForEndOfFrame(this Component component, Action? action) =>
        component.StartRoutine(After(action, Wait.EndOfFrame));

    public static void InvokeWaitForFixedUpdate(this Component component, Action? action) =>
        component.StartRoutine(After(action, Wait.PhysicsStep));

    /// <summary>Once whatever a routine can wait for is over.</summary>
    public static void InvokeWaitForYieldInstruction(this Component component, Action? action, object? wait) =>
        component.StartRoutine(After(action, wait));

    /// <summary>The same; the action gets what was waited for, or null if that isn't a <typeparamref name="T"/>.</summary>
    public static void InvokeWaitForYieldInstruction<T>(this Component component, Action<T?>? action, object? wait) where T : class =>
        component.StartRoutine(After(action is null ? null : () => action(wait as T), wait));

    /// <summary>Copies a template below a parent. Without a parent the copy stays where the template is.</summary>
    public static SceneObject InstantiateAndSetParent(this Component component, SceneObject template, Transform? parent, Vector3 localPosition,
        bool resetRotationAndScale = false, bool setSameLayer = false)
    {
        var copy = template.Copy(parent);
        if (parent == null) return copy;
        copy.Transform.LocalPosition = localPosition;
        if (resetRotationAndScale)
        {
            copy.Transform.LocalRotation = Quaternion.Identity;
            copy.Transform.LocalScale = Vector3.One;
        }
        if (setSameLayer) copy.Layer = parent.Object.Layer;
        return copy;
    }

    /// <summary>The routine behind every delayed call: waits, then acts.</summary>
    internal static IEnumerator After(Action? action, object? wait)
    {
        // What is over already would let the routine go on inside the call.
        yield return wait is IWaitable { IsOver: true } ? null : wait;
        action?.Invoke();
    }

    static IEnumerator Again(Action action, Wait wait, int count)
    {
        for (; count != 0; count--)
        {
            yield return wait;
            action();
        }
    }
}
