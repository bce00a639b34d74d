namespace Engine;

/// <summary>The game's clock. The frame loop moves it, or a test with the clock in its hand.</summary>
public static class Time
{
    // Doubles, because an app left on for a day would otherwise lose the milliseconds.
    internal static double GameSeconds, RealSeconds;

    /// <summary>Game seconds since the last frame; inside a physics step, the length of that step.</summary>
    public static float Delta { get; internal set; }

    /// <summary>Game seconds since the start: stands still while <see cref="Scale"/> is 0.</summary>
    public static float Now => (float)GameSeconds;

    public static float RealDelta { get; internal set; }
    public static float RealNow => (float)RealSeconds;

    /// <summary>
    /// A question of the host's covers the game, or its window is left. Tweens, delayed calls, animators and particles in real
    /// time stand still, too.
    /// </summary>
    public static bool IsHeld { get; set; }

    /// <summary>How fast game time runs. 0 freezes waits, tweens and physics; frames go on with a delta of 0.</summary>
    public static float Scale { get; set => field = MathF.Max(0, value); } = 1;

    public static float PhysicsStep { get; set => field = MathF.Max(0.001f, value); } = 0.02f;
    public static bool InPhysicsStep { get; internal set; }

    /// <summary>Number of the running frame; the first is 1.</summary>
    public static int Frame { get; internal set; }

    /// <summary>The longest step that game time takes in one frame, however slow the machine.</summary>
    public static float LongestDelta { get; set; } = 0.1f;

    /// <summary>Seconds that every frame counts as, however long it took: for recordings. 0 leaves it to the clock.</summary>
    public static float FrameLength { get; set; }

    /// <summary>The calendar's clock. Tests put their own here.</summary>
    public static TimeProvider Calendar { get; set; } = TimeProvider.System;

    public static DateTime Date => Calendar.GetLocalNow().DateTime;
    public static DateTime UtcDate => Calendar.GetUtcNow().UtcDateTime;
}
