/// <summary>State and names that the whole app shares.</summary>
public static partial class DataPrefs
{
    /// <summary>While set, voices that end aren't reported.</summary>
    public static bool pauseStatus;

    /// <summary>The host holds the app.</summary>
    public static bool isPauseApp;

    /// <summary>Run each time the host lets the app go on.</summary>
    public static Action? NativeResumeAction;

    /// <summary>Whether sounds heed pauses at all.</summary>
    public static bool isNeedApplicationPause = true;

    /// <summary>The scene left last, as the older change of scenes notes it.</summary>
    public static string? lastLevel;

    /// <summary>The scene that is being loaded, noted by the same.</summary>
    public static string? nextLevel;

    /// <summary>The key in <see cref="MemoryPrefs"/> of the next scene's bundle.</summary>
    public const string SCENE_ASSETBUNDLE = "SceneAssetBundle";

    /// <summary>The file of the main prefs store.</summary>
    public static string PrefPath => Folders.Persistent + "/b91cf88a676cac140a1bddc40c3d208d";
}
