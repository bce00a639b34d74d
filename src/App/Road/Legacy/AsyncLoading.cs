using Lumetto;
using Lumetto.Product;

/// <summary>The loading screen of the older change of scenes.</summary>
public class AsyncLoading : Component
{
    static bool isLoading;

    /// <summary>Its fill shows the progress.</summary>
    public Image? progressImage;

    /// <summary>It outlives the change and goes a moment later.</summary>
    public bool _isDelayDestroy;

    /// <summary>Goes on by itself in a loading scene that was entered alone.</summary>
    public bool StartsItself;

    /// <summary>For scripts: whether statistics hear of this change, and the screen that they have chosen for the next one.</summary>
    public bool _isNeedUMEvent = true;
    public static SceneObject? _tragetLoading;
    public static bool _isAutoClearTragetLoading = true;

    Routine? loading;

    /// <summary>Others set it while they load; meanwhile no scene is changed in the older way.</summary>
    public static bool IsLoading
    {
        get => isLoading;
        set
        {
            isLoading = value;
            DebugBuild.Log("-----设置IsLoading-------" + value);
        }
    }

    public static void AdvanceResetIsLoading()
    {
        DebugBuild.LogError("----卸载之前关掉IsLoading---");
        IsLoading = false;
    }

    /// <summary>Ignored while something loads.</summary>
    public static void SetTragetLoading(SceneObject target, bool isAutoClear)
    {
        if (!IsLoading) (_tragetLoading, _isAutoClearTragetLoading) = (target, isAutoClear);
    }

    public static void ClearTragetLoading() => _tragetLoading = null;
    public void SetTempLoadingNotNeedUMEvent() => _isNeedUMEvent = false;

    public void LoadNextLevel()
    {
        if (string.IsNullOrEmpty(DataPrefs.nextLevel)) DataPrefs.nextLevel = Utility.LegacyHome;
        DebugBuild.LogError("-------加载下个场景-------" + DataPrefs.nextLevel);
        loading?.Stop();
        loading = StartRoutine(Load(DataPrefs.nextLevel));
        Resources.UnloadUnused();
    }

    /// <summary>Gives up if the bundle of the next scene doesn't come.</summary>
    internal IEnumerator Watch()
    {
        var patience = new Patience(Patience.Usual);
        while (loading is null && !patience.IsOver) yield return null;
        if (loading is not null) yield break;
        Log.Error($"{DataPrefs.nextLevel} doesn't come");
        Road.Home();
    }

    protected override void OnStarted()
    {
        if (StartsItself && ReferenceEquals(Scenes.Active, Object.Scene)) LoadNextLevel();
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        if (!_isDelayDestroy) return;
        DebugBuild.LogError("-------延迟卸载-------");
        Release();
        if (Scenes.Active.BuildIndex == 1) this.InvokeWaitForSeconds(() => Object.Destroy(), 0.1f);
    }

    protected override void OnDestroyed() => Release();

    static void Release()
    {
        if (!IsLoading)
        {
            DebugBuild.LogError("-----已经卸载了----return---");
            return;
        }
        IsLoading = false;
        Audio.Paused = false;
    }

    IEnumerator Load(string name)
    {
        DebugBuild.LogError("----LoadLevelAsyncCoroutine---加载下个场景-------" + name);
        if (!Scenes.Has(name) || Scenes.LoadInBackground(name) is not { } load)
        {
            Utility.Enter(name);
            yield break;
        }
        load.AllowActivation = false;
        while (load.Progress < Scenes.HeldProgress)
        {
            if (progressImage != null) progressImage.FillAmount = load.Progress;
            yield return Wait.EndOfFrame;
        }
        if (Utility.loadedLevelName != "loading") yield return Wait.Seconds(2);
        if (progressImage != null) progressImage.FillAmount = 1;
        yield return Wait.EndOfFrame;
        load.AllowActivation = true;
        yield return load;
        if (load.Scene is not null) yield break;
        Road.Home();
    }
}
