/// <summary>The shell's global state and names.</summary>
public static class DataPrefs
{
    /// <summary>While set, voices that end aren't reported.</summary>
    public static bool pauseStatus;

    /// <summary>The host holds the app.</summary>
    public static bool isPauseApp;

    /// <summary>Run each time the host lets the app go on.</summary>
    public static Action? NativeResumeAction;

    /// <summary>Whether sounds heed pauses at all.</summary>
    public static bool isNeedApplicationPause = true;

    /// <summary>The file of the main prefs store.</summary>
    public static string PrefPath => Folders.Persistent + "/b91cf88a676cac140a1bddc40c3d208d";
}
