using Fernhold;
using Fernhold.BehaviourEvents;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;

namespace App.Tests.Scripting;

/// <summary>A script that leaves everything lying about.</summary>
public sealed class Litter : Component
{
    public static void Drop()
    {
        var litter = new SceneObject("litter").Add<Litter>();
        litter.Object.Keep();
        litter.Object.HandleUpdateEvent(static () => Log.Error("a frame of an object that stays"));
        Scenes.Loaded += (_, _) => Log.Error("a scene has loaded");
        TimerSystem.FrameLoop(static () => Log.Error("a frame"));
        NotificationManager<string>.Ins.AddEventListener("news", static _ => Log.Error("news"));
        Tweens.Change(0, 1, 1, static _ => Log.Error("a tween")).Yoyo();
        EasyCoroutine.Ins.StartCoroutine(Run());

        DataPrefs.NativeResumeAction = static () => Log.Error("a resumed host");
        zorbly.Common.NotificationCenter.Get().AddEventListener("news", static _ => Log.Error("central news"));
        Lumetto.JypTools.NotificationManager<string>.Instance.AddEventListener("news", static _ => Log.Error("typed news"));
        StaticCoroutine.Ins.Object.Keep();
        StaticCoroutine.Ins.StaticEvent.Listen(static _ => Log.Error("a quiet child"));
        NativeEntry.Ins.showAppStoreFinishAction = static () => Log.Error("a closed store");
        EightDirectionEvent.Ins.OnUpdate(static _ => Log.Error("a swipe"));
        YLog.Logger = new Talk();
        Localizer.SetLocalier(new Talk());
    }

    /// <summary>Takes the place of the app's own services.</summary>
    sealed class Talk : IYLog, ILocalization
    {
        public string GetLanguageString() => "xx";
        public bool IsLanguageSupported(string lang) => true;
        public void Info(params object?[]? objs) => Log.Error("a foreign log");
        public void Debug(params object?[]? objs) => Info();
        public void Warning(params object?[]? objs) => Info();
        public void Error(params object?[]? objs) => Info();
        public void Exception(params object?[]? objs) => Info();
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
