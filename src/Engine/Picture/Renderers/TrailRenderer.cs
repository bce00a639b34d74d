namespace Engine;

/// <summary>A streak behind a moving object. Its start is at the object.</summary>
public sealed class TrailRenderer : RibbonRenderer, ITweenTarget<TrailRenderer>
{
    readonly List<(Vector3 Position, float Time)> way = []; // the oldest first

    /// <summary>How long the streak stays, in seconds.</summary>
    public float Seconds = 0.5f;

    /// <summary>The object must come this far before the streak gets another point.</summary>
    public float Step = 0.1f;

    /// <summary>While off, it leaves no new streak behind.</summary>
    public bool IsDrawing = true;

    public void Clear() => way.Clear();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    protected override void OnLateFrame()
    {
        int gone = 0;
        while (gone < way.Count && way[gone].Time < Time.Now - Seconds) gone++;
        way.RemoveRange(0, gone);
        var position = Transform.Position;
        if (IsDrawing && (way.Count == 0 || Vector3.Distance(way[^1].Position, position) >= Step)) way.Add((position, Time.Now));
    }

    private protected override void Collect()
    {
        Points.Clear();
        if (way.Count == 0) return;
        if (IsDrawing) Add(Transform.Position, 0);
        for (int i = way.Count - 1; i >= 0; i--) Add(way[i].Position, Math.Clamp((Time.Now - way[i].Time) / Seconds, 0, 1));
    }
}
