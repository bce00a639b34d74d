/// <summary>The shell's global state and names.</summary>
public static class DataPrefs
{
    /// <summary>The file of the main prefs store.</summary>
    public static string PrefPath => Folders.Persistent + "/b91cf88a676cac140a1bddc40c3d208d";
}
