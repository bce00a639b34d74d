using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Scripting;

/// <summary>A script that leaves everything lying about.</summary>
public sealed class Litter : Component
{
    public static void Drop()
    {
        var litter = new SceneObject("litter").Add<Litter>();
        litter.Object.Keep();
        Scenes.Loaded += (_, _) => Log.Error("a scene has loaded");
        TimerSystem.FrameLoop(static () => Log.Error("a frame"));
        NotificationManager<string>.Ins.AddEventListener("news", static _ => Log.Error("news"));
        Tweens.Change(0, 1, 1, static _ => Log.Error("a tween")).Yoyo();
        EasyCoroutine.Ins.StartCoroutine(Run());
    }

    protected override void OnFrame() => Log.Error("a component");

    static IEnumerator Run()
    {
        while (true)
        {
            yield return null;
            Log.Error("a routine");
        }
    }
}
