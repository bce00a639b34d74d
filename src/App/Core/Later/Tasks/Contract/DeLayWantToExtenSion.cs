/// <summary>
/// Runs an action later without a component of one's own, as a task that can be stopped, held and restarted. Plain
/// names last as long as the scene in which tasks were first needed, "Single" as long as the active scene,
/// "DontDestory" for good. The delay begins with the next frame.
/// </summary>
public static class DeLayWantToExtenSion
{
    /// <summary>
    /// The delay and the action travel as arguments, not in a closure, so that the wrapper can call
    /// DelayToInvokeDo with the same two again on a restart.
    /// </summary>
    public static CoroutineTask InvokeWaitForSeconds(float InvokeTime, Action action) =>
        CoroutineTask.SetCoroutineTask(DelayToInvokeDo, InvokeTime, action, "", true);
    public static CoroutineTask SingleInvokeWaitForSeconds(float InvokeTime, Action action) =>
        CoroutineTask.SingleSetCoroutineTask(DelayToInvokeDo, InvokeTime, action, "", true);
    public static CoroutineTask DontDestoryInvokeWaitForSeconds(float InvokeTime, Action action) =>
        CoroutineTask.DontDestorySetCoroutineTask(DelayToInvokeDo, InvokeTime, action, "", true);

    /// <summary>
    /// Same path as the forms above, but DelayIgnoreTimeToDo waits in real seconds, so slowed game
    /// time doesn't put the action off.
    /// </summary>
    public static CoroutineTask InvokeWaitForRealtimeSeconds(float InvokeTime, Action action) =>
        CoroutineTask.SetCoroutineTask(DelayIgnoreTimeToDo, InvokeTime, action, "", true);
    public static CoroutineTask SingleInvokeWaitForRealtimeSeconds(float InvokeTime, Action action) =>
        CoroutineTask.SingleSetCoroutineTask(DelayIgnoreTimeToDo, InvokeTime, action, "", true);
    public static CoroutineTask DontDestoryInvokeWaitForRealtimeSeconds(float InvokeTime, Action action) =>
        CoroutineTask.DontDestorySetCoroutineTask(DelayIgnoreTimeToDo, InvokeTime, action, "", true);

    /// <summary>
    /// No length is needed here, so the action alone goes through the one-argument factory.
    /// </summary>
    public static CoroutineTask InvokeWaitForEndOfFrame(Action action) =>
        CoroutineTask.SetCoroutineTask(DelayEndOfFrame, action, "", true);
    public static CoroutineTask SingleInvokeWaitForEndOfFrame(Action action) =>
        CoroutineTask.SingleSetCoroutineTask(DelayEndOfFrame, action, "", true);
    public static CoroutineTask DontDestoryInvokeWaitForEndOfFrame(Action action) =>
        CoroutineTask.DontDestorySetCoroutineTask(DelayEndOfFrame, action, "", true);

    /// <param name="startWait">Waits once before the first call too.</param>
    public static CoroutineTask InvokeRepeating(Action? action, float Repeattime, bool startWait) =>
        CoroutineTask.SetCoroutineTask(RepeatDelayIe, action, Repeattime, startWait, "", true);
    /// <summary>
    /// RepeatDelayIe never ends by itself, so keep the returned task if the calls must stop before
    /// the manager goes.
    /// </summary>
    public static CoroutineTask SingleInvokeRepeating(Action? action, float Repeattime, bool startWait) =>
        CoroutineTask.SingleSetCoroutineTask(RepeatDelayIe, action, Repeattime, startWait, "", true);
    public static CoroutineTask DontDestoryInvokeRepeating(Action? action, float Repeattime, bool startWait) =>
        CoroutineTask.DontDestorySetCoroutineTask(RepeatDelayIe, action, Repeattime, startWait, "", true);

    /// <summary>Can't be called off: it gives no routine.</summary>
    public static Routine? DelayToDo(float delayTime, Action action, bool ignoreTimeScale)
    {
        // Either way the plain form is used, so the action is lost if the shared manager ends
        // before the delay does.
        if (ignoreTimeScale) InvokeWaitForRealtimeSeconds(delayTime, action);
        else InvokeWaitForSeconds(delayTime, action);
        return null;
    }

    /// <summary>
    /// The component only gives the call its form: nothing ties the task to it, so the action can
    /// still run after the component is gone.
    /// </summary>
    public static Routine? DelayToDo(this Component component, float delayTime, Action action, bool ignoreTimeScale) =>
        DelayToDo(delayTime, action, ignoreTimeScale);

    /// <summary>
    /// Each call makes a new wait, so a restarted task waits its full delay again.
    /// </summary>
    static IEnumerator DelayToInvokeDo(float delaySeconds, Action action) => Lumetto.BehaviourExtension.After(action, Wait.Seconds(delaySeconds));
    static IEnumerator DelayIgnoreTimeToDo(float delaySeconds, Action action) => Lumetto.BehaviourExtension.After(action, Wait.RealSeconds(delaySeconds));
    static IEnumerator DelayEndOfFrame(Action action) => Lumetto.BehaviourExtension.After(action, Wait.EndOfFrame);

    /// <summary>
    /// With a time of 2, the calls come at about 0, 2 and 4 seconds when wait is false, and at 2, 4
    /// and 6 when it is true.
    /// </summary>
    static IEnumerator RepeatDelayIe(Action? ac, float time, bool wait)
    {
        var pause = Wait.Seconds(time);
        if (wait) yield return pause;
        while (true)
        {
            // A null action leaves the loop turning without a call.
            ac?.Invoke();
            yield return pause;
        }
    }
}
