namespace Engine;

/// <summary>The running game: one frame after the other, each in the same fixed order. The window steps it, or a test.</summary>
public static class Game
{
    static readonly List<Action>[] work = [.. Enum.GetValues<FramePhase>().Select(static _ => new List<Action>())];
    static double physicsDebt;

    public static bool IsPaused { get; private set; }

    /// <summary>For parts of the engine that go on by themselves while no frames run.</summary>
    internal static event Action? PauseChanged;

    /// <summary>The app pauses or ends, and may never get another frame: what has to last is written now.</summary>
    public static event Action? Saving;

    /// <summary>How far game time is on its way to the next physics step, from 0 to 1.</summary>
    internal static float StepShare => Math.Clamp((float)(physicsDebt / Time.PhysicsStep), 0, 1);

    public static bool HasFocus { get; private set; } = true;
    public static bool IsQuitting { get; private set; }

    /// <summary>Adds a part of the engine to every frame. Parts register when they are first used, so that unused ones cost nothing.</summary>
    public static void During(FramePhase phase, Action run) => work[(int)phase].Add(run);

    /// <summary>Runs one frame that took this many real seconds.</summary>
    public static void Step(float seconds = 1 / 60f)
    {
        Time.Frame++;
        if (Time.FrameLength > 0) seconds = Time.FrameLength;
        Time.RealDelta = seconds;
        Time.RealSeconds += seconds;
        float delta = MathF.Min(seconds, Time.LongestDelta) * Time.Scale;
        Time.Delta = delta;
        Time.GameSeconds += delta;

        Profiler.BeginFrame();
        MainThread.RunPosted();
        Run(FramePhase.HostEvents);
        Scenes.Activate();
        Callbacks.RunStarted();
        Profiler.Mark("begin");
        StepPhysics(delta);
        Profiler.Mark("physics");
        Run(FramePhase.Input);
        Profiler.Mark("input");
        Callbacks.RunFrame();
        Routines.Run(RoutineMoment.Frame);
        DelayedCalls.Run();
        Profiler.Mark("frame");
        Run(FramePhase.Tweens);
        Run(FramePhase.Animation);
        Run(FramePhase.Timelines);
        Profiler.Mark("motion");
        Callbacks.RunLateFrame();
        Profiler.Mark("late frame");
        Run(FramePhase.Draw);
        Profiler.Mark("drawing");
        Callbacks.RunGui();
        Profiler.Mark("gui");
        Run(FramePhase.Sound);
        Run(FramePhase.Present);
        Routines.Run(RoutineMoment.EndOfFrame);
        Destruction.Run();
        Profiler.Mark("end");
        Profiler.EndFrame();
    }

    /// <summary>The window was minimised or left, or came back. While paused the desktop runs no frames.</summary>
    public static void Pause(bool paused)
    {
        if (IsPaused == paused) return;
        IsPaused = paused;
        Callbacks.Tell(Callback.Paused, static component => component.CallPaused(IsPaused));
        PauseChanged?.Invoke();
        if (paused) Save();
    }

    /// <summary>A store that fails doesn't keep the others from being saved.</summary>
    internal static void Save() => Saving.Tell();

    public static void Focus(bool focus)
    {
        if (HasFocus == focus) return;
        HasFocus = focus;
        Callbacks.Tell(Callback.Focused, static component => component.CallFocused(HasFocus));
    }

    /// <summary>Tells all components that the app ends. The loop stops after this frame.</summary>
    public static void Quit()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        Callbacks.Tell(Callback.Quit, component => component.CallQuit());
    }

    static void StepPhysics(float delta)
    {
        physicsDebt += delta;
        Time.InPhysicsStep = true;
        while (physicsDebt >= Time.PhysicsStep - 1e-6)
        {
            physicsDebt -= Time.PhysicsStep;
            Time.Delta = Time.PhysicsStep;
            Callbacks.RunPhysicsStep();
            Run(FramePhase.Physics);
            Routines.Run(RoutineMoment.PhysicsStep);
        }
        Time.InPhysicsStep = false;
        Time.Delta = delta;
    }

    static void Run(FramePhase phase)
    {
        var parts = work[(int)phase];
        // With the count from before the loop: a component may create another one.
        for (int i = 0, count = parts.Count; i < count; i++)
        {
            try { parts[i](); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
