using System.Collections.Concurrent;
using Lumetto.Yiro;
using Framework = Lumetto.BehaviourExtension;

/// <summary>
/// The app layer's delayed calls. Beyond the framework's, they can follow real time, be called off together, and run
/// without regard to the component.
/// </summary>
public static class BehaviourExtension
{
    /// <summary>What waits for the real clock. A script's own are taken from here when it leaves.</summary>
    static readonly ConcurrentDictionary<object, Action> actions = new();

    /// <summary>Stops all routines of the component, also those that other code started.</summary>
    public static void CancleInvokeAllWait(this Component component) => component.StopAllRoutines();

    /// <param name="ignoreTimeScale">Counts real seconds; none at all then means at once, inside this call.</param>
    public static Routine? InvokeWaitForSeconds(this Component component, Action? action, float time, bool ignoreTimeScale = false) =>
        action is null || !ignoreTimeScale
            ? Framework.InvokeWaitForSeconds(component, action, time)
            : component.StartRoutine(time > 0 ? Framework.After(action, Wait.RealSeconds(time)) : AtOnce(action));

    public static Routine? InvokeRepeatingWaitForSeconds(this Component component, Action? action, float time, int count = Framework.Endless) =>
        Framework.InvokeRepeatingWaitForSeconds(component, action, time, count);

    public static void InvokeWaitForEndOfFrame(this Component component, Action? action) => Framework.InvokeWaitForEndOfFrame(component, action);
    public static void InvokeWaitForFixedUpdate(this Component component, Action? action) => Framework.InvokeWaitForFixedUpdate(component, action);

    public static void InvokeWaitForYieldInstruction(this Component component, Action? action, object? wait) =>
        Framework.InvokeWaitForYieldInstruction(component, action, wait);
    public static void InvokeWaitForYieldInstruction<T>(this Component component, Action<T?>? action, T wait) where T : class =>
        Framework.InvokeWaitForYieldInstruction(component, action, wait);

    /// <summary>After so many seconds of the real clock, whatever becomes of the component. Any thread may call it.</summary>
    public static void Invoke(this Component component, Action? action, float time)
    {
        if (action is null) return;
        int milliseconds = (int)(time * 1000);
        if (milliseconds < 0) Log.Error($"Nothing can be called {-time} s ago");
        else
        {
            object call = new();
            actions[call] = action;
            Task.Delay(milliseconds).ContinueWith(_ =>
            {
                if (actions.TryRemove(call, out var action)) ThreadHelper.QueueOnMainThread(action);
            }, TaskScheduler.Default);
        }
    }

    static IEnumerator AtOnce(Action action)
    {
        action();
        yield break;
    }
}
