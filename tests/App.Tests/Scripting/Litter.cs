/*
 * Starts or registers something in many of the engine's services and takes none of it back. Drop
 * does all the work; the small types below it are the listeners, states, owners and services that
 * it leaves behind. Nearly every callback logs an error that names its source, so whatever is
 * still alive later gives itself away in the log. Most callbacks are static lambdas that nobody
 * holds on to, so they can't be removed one by one from here.
 */
using Fernhold;
using Fernhold.UiProxies;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

namespace App.Tests.Scripting;

/// <summary>A script that leaves everything lying about.</summary>
public sealed class Litter : Component
{
    public static void Drop()
    {
        var litter = new SceneObject("litter").Add<Litter>();
        // Kept beyond its scene, the object still carries its component, its frame handler and its
        // widget handler when another scene comes.
        litter.Object.Keep();
        litter.Object.HandleUpdateEvent(static () => Log.Error("a frame of an object that stays"));
        Scenes.Loaded += (_, _) => Log.Error("a scene has loaded");
        TimerSystem.FrameLoop(static () => Log.Error("a frame"));
        NotificationManager<string>.Ins.AddEventListener("news", static _ => Log.Error("news"));
        Tweens.Change(0, 1, 1, static _ => Log.Error("a tween")).Yoyo();
        // Two kinds of endless routine: Run wakes again and again and logs, while Listen hangs on
        // something that is never over and stays silent.
        EasyCoroutine.Ins.StartCoroutine(Run());
        EasyCoroutine.Ins.StartCoroutine(Listen());

        DataPrefs.NativeResumeAction = static () => Log.Error("a resumed host");
        zorbly.Common.NotificationCenter.Get().AddEventListener("news", static _ => Log.Error("central news"));
        Lumetto.JypTools.NotificationManager<string>.Instance.AddEventListener("news", static _ => Log.Error("typed news"));
        StaticCoroutine.Ins.Object.Keep();
        StaticCoroutine.Ins.StaticEvent.Listen(static _ => Log.Error("a quiet child"));
        NativeEntry.Ins.showAppStoreFinishAction = static () => Log.Error("a closed store");
        EightDirectionEvent.Ins.OnUpdate(static _ => Log.Error("a swipe"));
        // From here on a Talk stands in the place of the logger, then of the localizer and the
        // default audio loader.
        YLog.Logger = new Talk();
        Localizer.SetLocalier(new Talk());
        AudioMaster.DefaultAudioLoader = new Talk();
        // Created while the first Talk is the default loader. The next line makes another instance
        // the default, so two different loaders are left behind.
        AudioMaster.Create("plain");
        AudioMaster.DefaultAudioLoader = new Talk();

        UiEventHandleManager.RegisterHandler(litter.Object, new(UiEventName.Submit, static (UiEvent _) => Log.Error("a widget of an object that stays")));
        AudioMaster.Create("litter", new Talk());
        AudioMaster.AddRelationship(new() { Key = "voice", RelatedKeys = ["music"], Handler = new Talk() });
        var moods = litter.Object.Add<SimpleStateSystem>();
        moods.AddState(new Mood());
        // The name has to match the StateID of Mood, which then logs an error whenever it is
        // updated.
        moods.SetSimpleState("sad");
        moods.Invoke(static () => { }, 60);
        // The two owners are different objects: one stands for the clock, the other for the loop
        // that runs on it.
        SWorld.RootTime.GetTime(new Owner()).AddFrameLoop(new Owner(), static _ => Log.Error("a clock"));
        SWorld.RootTime.GetCoroutineManager().Add(new Owner(), Run());
        WindowSystem.Ins.AddToStack(new SceneObject("window").Add<Window>());
        var ok = new SceneObject("ok", new SceneObject("place").Add<Canvas>().Transform).Add<Button>();
        ok.Add<Window>();
        CommonUtility.ShowOkButton(ok, 0);
    }

    static IEnumerator Listen() { yield return new Bell(); }

    /// <summary>
    /// Never over, so a routine that yields it doesn't go on.
    /// </summary>
    sealed class Bell : IWaitable { public bool IsOver => false; }
    sealed class Window : YiroWindow;
    sealed class Owner : SObjectInternal;

    /// <summary>
    /// A state that never holds up a change: it agrees to any next state and calls changeState at
    /// once when it finishes.
    /// </summary>
    sealed class Mood : SimpleStateBase
    {
        public override string StateID => "sad";
        public override void DoWhileEnter(string lastState, params object?[] args) { }
        public override void DoWhileUpdate(float deltaTime) => Log.Error("a mood");
        public override void DoWhileFinish(string? nextState, Action changeState) => changeState();
        public override bool JudgeIsFinish(string nextState) => true;
    }

    /// <summary>Takes the place of the app's own services.</summary>
    sealed class Talk : IYLog, ILocalization, IAudioLoader, IAudioRelationHandler
    {
        public bool IsAsyncLoader => false;
        /// <summary>
        /// The loaders that return a clip give null, and those with a callback never call it, so
        /// whoever waits for such a clip waits in vain.
        /// </summary>
        public AudioClip? Load(string? key) => null;
        public AudioClip? Load(string? key, string? lang) => null;
        public void Load(string? key, Action<AudioClip?> onComplete) { }
        public void Load(string? key, string? lang, Action<AudioClip?> onComplete) { }
        public void Handle(AudioRelationship relationship, AudioData src, List<AudioData> targets) { }
        public string GetLanguageString() => "xx";
        public bool IsLanguageSupported(string lang) => true;
        /// <summary>
        /// The other levels end here too, so a message of any level becomes the same error and its
        /// own words are dropped.
        /// </summary>
        public void Info(params object?[]? objs) => Log.Error("a foreign log");
        public void Debug(params object?[]? objs) => Info();
        public void Warning(params object?[]? objs) => Info();
        public void Error(params object?[]? objs) => Info();
        public void Exception(params object?[]? objs) => Info();
    }

    protected override void OnFrame() => Log.Error("a component");

    /// <summary>
    /// The yield comes before the error, so the first step logs nothing and an error means that the
    /// routine was carried on later.
    /// </summary>
    static IEnumerator Run()
    {
        while (true)
        {
            yield return null;
            Log.Error("a routine");
        }
    }
}
