using System.Globalization;

/// <summary>The language and number forms that the system's settings name.</summary>
static class SystemCulture
{
    /// <summary>To be called before anything else: with a setting that it can't read, such as "en_US.UTF-8@", the runtime ends the program at the first text.</summary>
    public static void Check()
    {
        CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture; // in which it can say what is wrong
        try
        {
            CultureInfo.CurrentUICulture = CultureInfo.InstalledUICulture;
        }
        catch (CultureNotFoundException error)
        {
            CultureInfo.DefaultThreadCurrentCulture = CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
            Log.Warning($"The system's language (LANG) can't be read, so the app speaks English: {error.Message}");
        }
    }
}
