using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Zorbly;
using Lumetto.zorblyV2;

namespace IOSPacker;

/// <summary>
/// Owns the back button that games share. A game shows it by the event "GAME_SHOW_BACKBTN" and may say what it does;
/// otherwise it tells the code that started the game. The back key does the same.
/// </summary>
public class PackerAssetBundleLoader : Component
{
    internal const string TemplateName = "IOS合包Assetbundle加载器";
    const int homeScene = 1;

    /// <summary>Old scenes that are packed without a back button of their own.</summary>
    static readonly string[] scenesWithButton = ["Painting_欢迎界面", "MainScene", "BedRoom", "cj"];

    static PackerAssetBundleLoader? main;
    static bool couldSetBackShowState = true;

    public Button? backButton;

    /// <summary>Shown with the button, if there is one.</summary>
    public SceneObject? camera;
    public bool IsCanCreateDialog = true;

    /// <summary>Unloaded together by <see cref="UnloadAll"/>.</summary>
    public List<Bundle> StoryBundles = [];

    Action? replacement;

    public static PackerAssetBundleLoader Main
    {
        get
        {
            if (main == null) main = Resources.Load<SceneObject>(TemplateName)?.Copy().Get<PackerAssetBundleLoader>() ?? new SceneObject(TemplateName).Add<PackerAssetBundleLoader>();
            return main;
        }
    }

    public static bool CouldSetBackShowState
    {
        get => couldSetBackShowState;
        set
        {
            DebugHelper.LogError("修改能否设置返回按钮显示：" + value);
            couldSetBackShowState = value;
        }
    }

    public static string GetFullPath(string fileName) => Folders.Persistent + "/游戏/" + fileName;
    public static Bundle? CreateAssetBundleFromFile(string path) => File.Exists(path) ? Bundle.Load(path) : null;

    /// <param name="action">What the button does from now on; none gives it back its own task.</param>
    public void SetReplaceBackAction(Action? action)
    {
        replacement = action;
        Follow(nameof(SetReplaceBackAction), action);
    }

    public void AddReplaceBackAction(Action? action)
    {
        replacement += action;
        Follow(nameof(AddReplaceBackAction), action);
    }

    public void RemoveReplaceBackAction(Action? action)
    {
        replacement -= action;
        Note(nameof(RemoveReplaceBackAction), action);
    }

    /// <summary>What a press of the button does. It goes with the press, so where nothing else leads on, the way leads home.</summary>
    public void BackToInitScene()
    {
        try
        {
            Tell(false);
            if (replacement is { } own)
            {
                DebugHelper.LogError("----游戏返回键修改--合包小游戏返回--执行替换的返回--");
                own();
                return;
            }
            IsCanCreateDialog = true;
            if (GameEvent.GameBack(UMengEventControl.CurrentGame)) return;
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
        Road.Home();
    }

    public void SetBackShow(bool isShow)
    {
        DebugHelper.LogError("----游戏返回键修改----SetBackShow-------" + isShow);
        if (backButton != null) backButton.Object.Active = isShow; // first: the arrow is there, whatever becomes of the rest
        if (!isShow) return;
        SetCameraShow(true);
        TakeKey();
    }

    public void SetCameraShow(bool isShow)
    {
        DebugHelper.LogError("----游戏返回键修改----SetCameraShow-------" + isShow);
        if (camera != null) camera.Active = isShow;
    }

    public void UnloadAll()
    {
        foreach (var bundle in StoryBundles) bundle.Unload(true);
        StoryBundles.Clear();
        Resources.UnloadUnused();
    }

    public void ReceiveEvent(string gameEvent, bool isShow) => SetBackShow(isShow);

    protected override void OnCreated()
    {
        StoryBundles = [];
        if (main != null && main.Object != Object)
        {
            main.UnloadAll();
            main.Object.DestroyNow();
        }
        main = this;
        Object.Keep();
        if (backButton != null) CommonUtility.GetUIXIsHWPadSquare(backButton.Transform, isRight: false, defaultProportion: 1.6f, moveX: 70);
        SetCameraShow(false);
        Listen();
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        Listen();
        Tell(scenesWithButton.Contains(Scenes.Active.Name));
    }

    protected override void OnDestroyed()
    {
        NotificationManager<string, bool>.Ins.RemoveEventListener(NotificationEvent.GAME_SHOW_BACKBTN, ReceiveEvent);
        if (ReferenceEquals(main, this)) main = null;
    }

    void Listen() => NotificationManager<string, bool>.Ins.ListenAnew(NotificationEvent.GAME_SHOW_BACKBTN, ReceiveEvent);
    static void Tell(bool isShown) => NotificationManager<string, bool>.Ins.DispatchEvent(NotificationEvent.GAME_SHOW_BACKBTN, isShown);

    static void Note(string change, Action? action) => DebugHelper.Log($"----游戏返回键修改----{change}----isNull:{action is null}");

    /// <summary>Places change what the button does as they begin. What fails here doesn't end that.</summary>
    void Follow(string change, Action? action)
    {
        try
        {
            Note(change, action);
            TakeKey();
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    /// <summary>The newest listener is asked first.</summary>
    void TakeKey()
    {
        if (LumoAndroidEscapeController.CurrentInstance is not { } key) return;
        key.RemoveExtraEscape(this);
        key.AddExtraEscapeWithInterupt(this, BackByKey);
    }

    /// <summary>
    /// Every game is left by it, also one that shows no way back: the button may be damaged. Elsewhere the key keeps its own
    /// meaning where nobody has said what it does, and so it does at home and while the host asks something.
    /// </summary>
    bool BackByKey()
    {
        bool isUsed = Scenes.Active.BuildIndex < 0 || replacement is not null || backButton is { Object.ActiveInScene: true };
        if (!isUsed || Scenes.Active.BuildIndex is 0 or homeScene || NativePluginEventHandler.IsHeld) return false;
        BackToInitScene();
        return true;
    }
}
