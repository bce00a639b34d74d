using Saved = Lumetto.CodingTools.TrailRendererExtension;

/// <summary>Fades the streaks of an effect out, and brings them back at the length its author captured.</summary>
public static class TrailRendererExtension
{
    public static void StopTrailEffect(this SceneObject obj, float duration = 0.3f)
    {
        foreach (var trail in obj.GetAllInChildren<TrailRenderer>())
        {
            Tweens.Of(trail).Kill();
            trail.Change(static it => it.Seconds, static (it, value) => it.Seconds = value, 0, duration);
        }
    }

    /// <summary>Streaks without a captured length keep the one they have.</summary>
    public static void PlayTrailEffect(this SceneObject obj)
    {
        foreach (var trail in obj.GetAllInChildren<TrailRenderer>())
        {
            Tweens.Of(trail).Kill();
            if (Saved.GetTrailRendererInformation(trail.Transform, "初始") is { } saved) trail.Seconds = saved.time;
        }
    }
}
