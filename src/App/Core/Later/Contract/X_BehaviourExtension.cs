using Shared = Lumetto.BehaviourExtension;

namespace Lumetto.Zorbly.X_SYS;

/// <summary>The delayed calls of the kit for small games.</summary>
public static class X_BehaviourExtension
{
    /// <summary>Stops all routines of the component, also those that other code started.</summary>
    public static void CancleInvokeAllWait(this Component component) => component.StopAllRoutines();

    public static Routine? InvokeWaitForSeconds(this Component component, Action? action, float time) =>
        Shared.InvokeWaitForSeconds(component, action, time);

    /// <param name="count">A negative one never ends.</param>
    public static Routine? InvokeRepeatingWaitForSeconds(this Component component, Action? action, float time, int count) =>
        Shared.InvokeRepeatingWaitForSeconds(component, action, time, count);

    public static void InvokeWaitForEndOfFrame(this Component component, Action? action) => Shared.InvokeWaitForEndOfFrame(component, action);
    public static void InvokeWaitForFixedUpdate(this Component component, Action? action) => Shared.InvokeWaitForFixedUpdate(component, action);

    public static void InvokeWaitForYieldInstruction(this Component component, Action? action, object? wait) =>
        Shared.InvokeWaitForYieldInstruction(component, action, wait);
    public static void InvokeWaitForYieldInstruction<T>(this Component component, Action<T?>? action, object? wait) where T : class =>
        Shared.InvokeWaitForYieldInstruction(component, action, wait);

    public static void X_WaitForSomething(this Component component, float time, Action? action) =>
        Shared.InvokeWaitForYieldInstruction(component, action, Yielders.GetWaitForSeconds(time));

    /// <summary>The same with a value for the action. What should follow after <paramref name="timeEnd"/> was never built.</summary>
    public static void X_WaitForSomething<T>(this Component component, float time, Action<T>? action, T p, float timeEnd, Action? action_end) =>
        component.X_WaitForSomething(time, action is null ? null : () => action(p));

    /// <inheritdoc cref="global::BehaviourExtension.Invoke"/>
    public static void Invoke(this Component component, Action? action, float time) => global::BehaviourExtension.Invoke(component, action, time);
}
