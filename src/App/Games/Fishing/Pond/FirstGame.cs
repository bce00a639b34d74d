namespace Zorbly.Fishing;

/// <summary>What the device remembers of a child's first game.</summary>
static class FirstGame
{
    const string played = "firstGame";

    /// <summary>Nothing has been caught yet on this device: the hints lead, and no fish gets away.</summary>
    public static bool IsOn => Prefs.GetText(played) == "";

    public static void End()
    {
        Prefs.Set(played, "1");
        Prefs.Save();
    }

    /// <summary>Whether this is the first time; from now on it isn't.</summary>
    public static bool Meets(string what)
    {
        if (Prefs.GetText(what) != "") return false;
        Prefs.Set(what, "1");
        return true;
    }
}
