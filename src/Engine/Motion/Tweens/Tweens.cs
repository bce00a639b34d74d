namespace Engine;

/// <summary>Runs all tweens, finds those of a target or with an id, and makes those that belong to no thing.</summary>
public static class Tweens
{
    static readonly List<Tween> running = [];

    static Tweens() => Game.During(FramePhase.Tweens, Run);

    /// <summary>How fast all tweens and delayed calls run, on top of game time's own scale.</summary>
    public static float TimeScale { get; set => field = MathF.Max(0, value); } = 1;

    public static TweenSet All => new(null, null);

    /// <summary>The running tweens of an object, component or asset, and the sequences in which it takes part.</summary>
    public static TweenSet Of(EngineObject target) => new(target, null);
    public static TweenSet WithId(object id) => new(null, id);

    public static bool IsTweening(EngineObject target) => Of(target).Any;

    /// <summary>Calls after so many real seconds, whatever game time does, unless its owner is gone by then. It waits while the game is held.</summary>
    public static Tween DelayedCall(float seconds, Action call, EngineObject? owner = null)
    {
        var tween = new Interval(seconds) { Ended = call, Target = owner };
        tween.List();
        return tween.InRealTime();
    }

    // ---- values without a target ----

    /// <summary>Hands over each value on the way from one to another.</summary>
    public static Tween Change(float from, float to, float seconds, Action<float> set) => Change(() => from, to, seconds, set);
    public static Tween Change(Vector2 from, Vector2 to, float seconds, Action<Vector2> set) => Change(() => from, to, seconds, set);
    public static Tween Change(Vector3 from, Vector3 to, float seconds, Action<Vector3> set) => Change(() => from, to, seconds, set);
    public static Tween Change(Color from, Color to, float seconds, Action<Color> set) => Change(() => from, to, seconds, set);

    /// <summary>The same from what the value is when the tween begins.</summary>
    public static Tween Change(Func<float> get, float to, float seconds, Action<float> set) => Start(get, to, seconds, set);
    public static Tween Change(Func<Vector2> get, Vector2 to, float seconds, Action<Vector2> set) => Start(get, to, seconds, set);
    public static Tween Change(Func<Vector3> get, Vector3 to, float seconds, Action<Vector3> set) => Start(get, to, seconds, set);
    public static Tween Change(Func<Color> get, Color to, float seconds, Action<Color> set) => Start(get, to, seconds, set);

    internal static IReadOnlyList<Tween> Running => running;

    internal static void Add(Tween tween) => running.Add(tween);

    static Tween Start<T>(Func<T> get, T to, float seconds, Action<T> set) where T : unmanaged
    {
        var tween = new ValueTween<Action<T>, T>(set, _ => get(), static (set, value) => set(value), to, seconds);
        tween.List();
        return tween;
    }

    static void Run()
    {
        // Tweens that callbacks start meanwhile are added behind and wait for the next frame.
        int count = running.Count, kept = 0;
        for (int i = 0; i < count;)
        {
            // One try around the loop, not one for each step: an error costs only the tween that made it.
            try
            {
                while (i < count)
                {
                    var tween = running[i++];
                    if (tween.Step()) running[kept++] = tween;
                }
            }
            catch (Exception error)
            {
                running[i - 1].Drop();
                Log.Exception(error);
            }
        }
        if (kept < count) running.RemoveRange(kept, count - kept);
    }
}
