/*
 * Keeps the awake components by the callbacks their types override, and calls them when the engine
 * reaches that moment. Component.Wake registers a component just before its created callback,
 * UpdateRunning queues it for started, and EndLife forgets it. A component gets no frame, physics
 * or GUI call until RunStarted has handled it, because CallbackList skips those that haven't
 * started.
 */
namespace Engine;

/// <summary>Calls the created components that asked for it, in execution order.</summary>
static class Callbacks
{
    static readonly CallbackList physicsStep = new(), frame = new(), lateFrame = new(), gui = new();
    const Callback rare = Callback.Paused | Callback.Focused | Callback.Quit | Callback.SceneLoaded;

    static readonly List<Component> toTell = []; // components that want rare news
    /// <summary>
    /// Two lists that swap roles: callbacks may add to toStart while starting is being walked,
    /// which would throw if they were the same list.
    /// </summary>
    static List<Component> toStart = [], starting = [];

    /// <summary>
    /// Equal orders are settled by Id, since List.Sort doesn't keep equal items in place. Order 0
    /// with Ids 4 and 2 gives 2, then 4.
    /// </summary>
    public static int InOrder(Component a, Component b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Id.CompareTo(b.Id);

    public static void Register(Component component)
    {
        if (component.Overrides(rare)) toTell.Add(component);
        if (component.Overrides(Callback.PhysicsStep)) physicsStep.Add(component);
        if (component.Overrides(Callback.Frame)) frame.Add(component);
        if (component.Overrides(Callback.LateFrame)) lateFrame.Add(component);
        if (component.Overrides(Callback.Gui)) gui.Add(component);
    }

    public static void Forget(Component component)
    {
        if (component.Overrides(rare)) toTell.Remove(component);
        // Only marks the list; its next pass drops the components whose IsDestroyed is set.
        // EndLife must therefore set that before it calls Forget.
        physicsStep.Remove();
        frame.Remove();
        lateFrame.Remove();
        gui.Remove();
    }

    public static void StartLater(Component component) => toStart.Add(component);

    public static void RunStarted()
    {
        // What a started callback creates is started too, before the frame callbacks.
        while (toStart.Count > 0)
        {
            (toStart, starting) = (starting, toStart);
            starting.Sort(InOrder);
            foreach (var component in starting)
            {
                // One switched off before its turn is dropped here and queued again when it next
                // runs. One switched off and on again is queued twice, and HasStarted skips the
                // second entry.
                if (!component.IsRunning || component.HasStarted) continue;
                // CallStarted sets HasStarted before the callback, so a component that throws
                // isn't started again and still gets its frames.
                try { component.CallStarted(); }
                catch (Exception error) { Log.Exception(error); }
            }
            starting.Clear();
        }
    }

    public static void RunPhysicsStep() => physicsStep.Run<PhysicsStepCall>();
    public static void RunFrame() => frame.Run<FrameCall>();
    public static void RunLateFrame() => lateFrame.Run<LateFrameCall>();
    public static void RunGui() => gui.Run<GuiCall>();

    /// <summary>Tells every running component that wants this rare news.</summary>
    public static void Tell(Callback callback, Action<Component> call)
    {
        // Walks a copy, because a call may wake or destroy components and so change toTell.
        foreach (var component in toTell.ToArray())
        {
            // The list mixes all four kinds of rare news, so each component is asked for this one.
            // IsRunning also leaves out those destroyed earlier in the same round.
            if (!component.Overrides(callback) || !component.IsRunning) continue;
            try { call(component); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    /// <summary>
    /// Passed as type arguments, these structs let the runtime compile Run separately for each
    /// callback, with no delegate call per component.
    /// </summary>
    struct PhysicsStepCall : ICall { public static void On(Component component) => component.CallPhysicsStep(); }
    struct FrameCall : ICall { public static void On(Component component) => component.CallFrame(); }
    struct LateFrameCall : ICall { public static void On(Component component) => component.CallLateFrame(); }
    struct GuiCall : ICall { public static void On(Component component) => component.CallGui(); }
}
