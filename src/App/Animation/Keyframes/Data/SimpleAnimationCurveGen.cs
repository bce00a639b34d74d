using Curves = System.Collections.Generic.Dictionary<Lumetto.Yiro.SimpleAnimationProps, System.Collections.Generic.Dictionary<int, System.Numerics.Vector2[]>>;

namespace Lumetto.Yiro;

/// <summary>
/// Samples the ways between key frames: for each property, and there by the frame in which a way begins, points of how
/// much of the time is over and how much of the way is done.
/// </summary>
public static class SimpleAnimationCurveGen
{
    sealed record QueueItem(SimpleAnimationData data, Action<Curves> onCompete);

    /// <summary>So many animations in each frame. Below 1, all at once and at the call.</summary>
    public static int MaxConcurrentGens = -1;

    static readonly Queue<QueueItem> waiting = [];
    static SimpleTimer? timer;

    public static void Generate(SimpleAnimationData data, Action<Curves>? onComplete)
    {
        if (onComplete is null) return;
        if (MaxConcurrentGens <= 0)
        {
            DoGenerate(new(data, onComplete));
            return;
        }
        waiting.Enqueue(new(data, onComplete));
        timer ??= TimerSystem.FrameLoop(GenerateSome);
    }

    /// <summary>The point of a curve; z is 0.</summary>
    public static Vector3 CalcBezier(Vector2 a, Vector2 b, Vector2 c, Vector2 d, float t) => new(CubicBezier(a.X, b.X, c.X, d.X, t), CubicBezier(a.Y, b.Y, c.Y, d.Y, t), 0);

    public static float CubicBezier(float a, float b, float c, float d, float t)
    {
        float left = 1 - t;
        return left * left * left * a + 3 * left * left * t * b + 3 * left * t * t * c + t * t * t * d;
    }

    /// <summary>Two points for each frame; null if the second key doesn't come later.</summary>
    internal static Vector2[]? GeneratePartial(SimpleAnimationFrame a, SimpleAnimationFrame b)
    {
        int count = 2 * (b.frameIndex - a.frameIndex);
        if (count < 1) return null;
        var samples = new Vector2[count];
        for (int i = 0; i < count; i++)
            samples[i] = CalcBezier(Vector2.Zero, a.curveHandleRight, Vector2.One + b.curveHandleLeft, Vector2.One, (i + 1f) / count).AsVector2();
        return samples;
    }

    static void GenerateSome()
    {
        for (int i = 0; (i < MaxConcurrentGens || MaxConcurrentGens <= 0) && waiting.TryDequeue(out var next); i++)
        {
            try { DoGenerate(next); }
            catch (ArgumentException error) { YLog.Exception(error); }
        }
        if (waiting.Count > 0 || timer is null) return;
        TimerSystem.RemoveTimer(timer);
        timer = null;
    }

    static void DoGenerate(QueueItem item)
    {
        var curves = new Curves();
        foreach (var list in item.data.frames)
        {
            var ways = new Dictionary<int, Vector2[]>();
            for (int i = 1; i < list.Items.Count; i++)
                if (GeneratePartial(list.Items[i - 1], list.Items[i]) is { } samples) ways.Add(list.Items[i - 1].frameIndex, samples);
            curves.Add(list.propName, ways);
        }
        try { item.onCompete(curves); }
        catch (Exception error) { YLog.Exception(error); }
    }
}
