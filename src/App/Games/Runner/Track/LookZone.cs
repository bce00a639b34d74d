using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Where another land begins: its light and air come slowly, with a word about it.</summary>
public sealed class LookZone : Component
{
    public Look Look = new();
    public float Seconds = 4;

    /// <summary>The line's id among the runner's voices.</summary>
    public string Line = "";

    /// <summary>For a run that begins at a point of the road: at once the look of the land around it.</summary>
    internal static void ShowAt(int point)
    {
        int last = 0;
        foreach (var zone in SceneObject.All<LookZone>())
        {
            int at = LanePath.Nearest(PathManager.paths1, zone.Transform.Position, 0, int.MaxValue);
            if (at > point || at < last) continue;
            last = at;
            SceneLook.Current?.BlendTo(zone.Look, 0.01f);
        }
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        SceneLook.Current?.BlendTo(Look, Seconds);
        StartRoutine(RunnerSound.SayNext(Line));
    }
}
