using Lumetto;
using Lumetto.Product;

/// <summary>The older way to change scenes: a screen in the scene that is left shows the progress.</summary>
public partial class Utility
{
    public const string LegacyHome = "新主场景";
    const string loadingScene = "loading", resting = "resting", olderHome = "主场景";

    /// <summary>Scenes that need no bundle.</summary>
    static readonly string[] builtIn = ["日常作息睡觉", "日常作息午睡", resting, "游戏大厅38新", "APP二级场景"];

    /// <summary>Where the screen stands, by a part of the name of the scene that is left. The first match counts.</summary>
    static readonly (string Left, Vector3 Place)[] places =
    [
        ("tangshi", new(0, 0, 5)), ("换装", new(0, 0, 13)), ("视频推荐", new(0, 0, 13)), ("wanjucheng", new(0, 5, 12.18f)), ("跑步", new(0, 2, 12.18f)),
        ("Scene_Fishing", new(-100, 0, 0)), (LegacyHome, new(0, 0, 20)), ("日常作息睡觉", new(0, 0, 20)), ("日常作息午睡", new(0, 0, 20)), (olderHome, new(0, 0, -50)),
    ];

    /// <summary>The caller finds the bundle's screen where its template stands after these.</summary>
    static readonly string[] withoutPlace = ["Scene_Fishing", "日常作息睡觉", "日常作息午睡"];

    public static string loadedLevelName => Scenes.Active.Name;

    public static void LoadLevelAtOnce(string name)
    {
        if (Begin(name)) Enter(name);
    }

    public static void LoadLevelByLoading(string name)
    {
        if (Begin(name)) Enter(loadingScene);
    }

    /// <summary>Waits with the scene until its bundle has been put into <see cref="MemoryPrefs"/>.</summary>
    public static void LoadLevel(string name, string loading = loadingScene)
    {
        DebugBuild.Log(MemoryPrefs.Keys.Count + "----------加载场景----------" + name);
        if (!Begin(name, isOnTheWay: IsRestOnTheWay(name))) return;
        if (name.Contains("tangshi", StringComparison.Ordinal) || name == LegacyHome) Enter(loadingScene);
        else if (MakeScreen(places) is { } screen)
        {
            if (builtIn.Contains(name))
            {
                screen.LoadNextLevel();
                return;
            }
            DebugBuild.LogError("--------开始加载场景------" + MemoryPrefs.Keys.Count);
            LoadWithBundle(screen, tellsMiss: true);
        }
    }

    /// <param name="name">The scene.</param>
    /// <param name="assetBundleAction">Loads the bundle, then runs what it was given.</param>
    public static void LoadLevelAssetBundle(string name, Action<Action> assetBundleAction)
    {
        if (!Begin(name, isOnTheWay: IsRestOnTheWay(name)) || MakeScreen(Array.FindAll(places, static place => !withoutPlace.Contains(place.Left))) is not { } screen) return;
        try
        {
            assetBundleAction(() => LoadWithBundle(screen));
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Road.Home();
        }
    }

    /// <summary>Goes on at once into a scene. Names of homes that are no more lead to the one there is.</summary>
    internal static void Enter(string name)
    {
        if (Scenes.Has(name)) Scenes.Load(name);
        else
        {
            if (name is not (LegacyHome or olderHome)) Log.Error($"There is no scene {name}");
            Road.Home();
        }
    }

    /// <summary>A child that rests on the way still comes from where it was before.</summary>
    static bool IsRestOnTheWay(string name) => name == resting && loadedLevelName == loadingScene;

    static bool Begin(string name, bool isOnTheWay = false)
    {
        if (AsyncLoading.IsLoading) return false;
        SoundPlayer.Stop();
        AudioReminder.Stop();
        if (!isOnTheWay) DataPrefs.lastLevel = loadedLevelName;
        DataPrefs.nextLevel = name;
        return true;
    }

    static AsyncLoading? MakeScreen((string Left, Vector3 Place)[] places)
    {
        if (Resources.Load<SceneObject>("Loading")?.Copy().Get<AsyncLoading>() is not { } screen)
        {
            Road.Home();
            return null;
        }
        var place = Array.Find(places, place => DataPrefs.lastLevel?.Contains(place.Left, StringComparison.Ordinal) == true);
        if (place.Left is not null) screen.Transform.LocalPosition = place.Place;
        screen.StartRoutine(screen.Watch());
        return screen;
    }

    static void LoadWithBundle(AsyncLoading screen, bool tellsMiss = false)
    {
        Routine? looking = null;
        looking = screen.InvokeRepeatingWaitForSeconds(() =>
        {
            if (MemoryPrefs.GetObject<Bundle>(DataPrefs.SCENE_ASSETBUNDLE, null) == null)
            {
                if (tellsMiss) DebugBuild.LogError("加载场景失败------" + MemoryPrefs.Keys.Count);
                tellsMiss = false;
                return;
            }
            DebugBuild.Log("开始加载下一个场景");
            GlobalSceneObject.isQuickAction = false;
            looking!.Stop();
            screen.LoadNextLevel();
        }, 0.1f);
    }
}
