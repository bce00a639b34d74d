namespace Engine;

/// <summary>Ends objects and components at the end of the frame, so that no caller loses one in the middle of its work.</summary>
static class Destruction
{
    static readonly List<EngineObject> doomed = [];
    static readonly List<(EngineObject Target, double At)> later = [];

    public static void Plan(EngineObject target, float seconds)
    {
        if (target.IsDestroyed) return;
        if (seconds > 0) later.Add((target, Time.GameSeconds + seconds));
        else doomed.Add(target);
        target.IsEnding |= seconds <= 0;
    }

    public static void Run()
    {
        for (int i = later.Count - 1; i >= 0; i--)
        {
            if (later[i].At > Time.GameSeconds && !later[i].Target.IsDestroyed) continue;
            doomed.Add(later[i].Target);
            later.RemoveAt(i);
        }
        // By index: a destroyed callback may doom others, which go in the same sweep.
        for (int i = 0; i < doomed.Count; i++)
        {
            if (doomed[i] is SceneObject thing) thing.DestroyNow();
            else ((Component)doomed[i]).DestroyNow();
        }
        doomed.Clear();
    }
}
