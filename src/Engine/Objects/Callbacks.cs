namespace Engine;

/// <summary>Knows every created component and calls those that asked, in execution order.</summary>
static class Callbacks
{
    static readonly CallbackList physicsStep = new(), frame = new(), lateFrame = new(), gui = new();
    static readonly List<Component> all = [];
    static List<Component> toStart = [], starting = [];
    static bool allHasGone;

    public static int InOrder(Component a, Component b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Id.CompareTo(b.Id);

    /// <summary>All created components, inactive ones included.</summary>
    public static IReadOnlyList<Component> All
    {
        get
        {
            if (allHasGone) all.RemoveAll(static component => component.IsDestroyed);
            allHasGone = false;
            return all;
        }
    }

    public static void Register(Component component)
    {
        all.Add(component);
        if (component.Overrides(Callback.PhysicsStep)) physicsStep.Add(component);
        if (component.Overrides(Callback.Frame)) frame.Add(component);
        if (component.Overrides(Callback.LateFrame)) lateFrame.Add(component);
        if (component.Overrides(Callback.Gui)) gui.Add(component);
    }

    public static void Forget(Component component)
    {
        allHasGone = true;
        physicsStep.Remove();
        frame.Remove();
        lateFrame.Remove();
        gui.Remove();
    }

    public static void StartLater(Component component) => toStart.Add(component);

    public static void RunStarted()
    {
        // What a started callback creates is started too, before anybody's frame.
        while (toStart.Count > 0)
        {
            (toStart, starting) = (starting, toStart);
            starting.Sort(InOrder);
            foreach (var component in starting)
            {
                if (!component.IsRunning || component.HasStarted) continue;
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
        foreach (var component in All.Where(component => component.Overrides(callback)).ToArray())
        {
            if (!component.IsRunning) continue;
            try { call(component); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    struct PhysicsStepCall : ICall { public static void On(Component component) => component.CallPhysicsStep(); }
    struct FrameCall : ICall { public static void On(Component component) => component.CallFrame(); }
    struct LateFrameCall : ICall { public static void On(Component component) => component.CallLateFrame(); }
    struct GuiCall : ICall { public static void On(Component component) => component.CallGui(); }
}
