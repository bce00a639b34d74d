using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>The runner's own loading screen: the car of the last run waits while the next scene is read, and drives away when it is there.</summary>
public class AsynLoading : Component
{
    const float driveTime = 1.5f;    // seconds until the car is out of sight
    const float driveDelay = 0.6f;   // seconds before it drives away

    /// <summary>Sounds of the loading screen itself, which go on.</summary>
    static readonly string[] ownSounds = [RoadSounds.LoadingMusic, RoadSounds.DriveOff];

    /// <summary>Where the car vanishes, as its holder sees it.</summary>
    static readonly Vector3 distance = new(-2, -32, -149);

    public Transform _car = null!;

    /// <summary>One for each car that can be driven.</summary>
    public SceneObject[] _carModel = [];
    public AudioSource audio = null!;

    /// <summary>Begins by itself, for scenes without code that starts it.</summary>
    public bool StartsItself;
    /// <summary>For the screen's author.</summary>
    public SceneObject? _animation;
    public TweenAnimation? tween;
    public bool isSelfLoading = true;

    Routine? load;

    /// <summary>A loading screen is up.</summary>
    public static bool IsLoading { get; set; }

    public static void AdvanceResetIsLoading() => IsLoading = false;

    /// <summary>Loads the scene that the shell has noted as the next one; home without a note.</summary>
    public void LoadNextLevel()
    {
        if (string.IsNullOrEmpty(DataPrefs.nextLevel)) DataPrefs.nextLevel = Utility.LegacyHome;
        load?.Stop();
        Log.Error("加载的场景为" + DataPrefs.nextLevel);
        load = StartRoutine(Load(DataPrefs.nextLevel));
        Resources.UnloadUnused();
    }

    /// <param name="action">Follows when the car is out of sight.</param>
    public void BeginMoveCar(Action? action)
    {
        audio.Play();
        Tweens.All.Kill();
        _car.LocalMoveTo(distance, driveTime).After(driveDelay).InRealTime();
        _car.ScaleTo(0, driveTime).After(driveDelay).InRealTime().OnEnd(() =>
        {
            if (action is null) return;
            Log.Error("开启场景");
            action();
        });
    }

    protected override void OnCreated()
    {
        if (IsLoading) return;
        IsLoading = true;
        Object.GetInChildren<Camera>(includeInactive: true)?.Depth = 100;
        if (Scenes.Active.Name == DataManager.SceneName) DataManager.Instance.Get<AudioSource>()?.Enabled = false;
        if (Transform is RectTransform box) box.AnchoredPosition = new(20000);
        SceneAudioManage.Instance?.Object.Active = false;
        SoundManager.main?.Object.Active = false;
        foreach (var source in SceneObject.All<AudioSource>())
            if (source.Clip is { } clip && !ownSounds.Contains(clip.Name)) source.Stop();
    }

    protected override void OnStarted()
    {
        if (DataManager.DATA.lastCarIndex < _carModel.Length) _carModel[DataManager.DATA.lastCarIndex].Active = true;
        if (BlazewickSoundManager._instance is { IsDestroyed: false } sounds) sounds.DestoryAllSound();
        SoundManager.Main.ClearSound();
        SoundManager.Main.Object.Active = false;
        SceneObject.Find("SoundManager")?.Active = false;
        if (StartsItself) LoadNextLevel();
    }

    protected override void OnDestroyed() => IsLoading = false;

    IEnumerator Load(string name)
    {
        if (!Scenes.Has(name) || Scenes.LoadInBackground(name) is not { } scene)
        {
            if (name != Utility.LegacyHome) Log.Error("不存在改场景!!!!!");
            BeginMoveCar(Road.Home);
            yield break;
        }
        scene.AllowActivation = false;
        do yield return Wait.EndOfFrame;
        while (scene.Progress < Scenes.HeldProgress);
        Log.Error("场景加载完成，准备开启");
        BeginMoveCar(() => scene.AllowActivation = true);
        yield return scene;
    }
}
