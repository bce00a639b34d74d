using Host.Screens;

namespace Host.Services;

/// <summary>The host's small classes for single concerns, and those of the system around it.</summary>
sealed class Plugins(Stage stage, EventSender events, Journal journal, HostSettings settings)
{
    const int Granted = 0, Denied = -1;

    /// <summary>Of a device that is neither old nor new.</summary>
    public const int SystemVersion = 30;

    readonly ConfinedFolder gallery = new(Path.Combine(settings.Data, "gallery"));

    public object? CallSystem(string method, object?[] args)
    {
        switch (method)
        {
            case "makeText": stage.ShowToast((string)args[0]!, Convert.ToSingle(args[1], System.Globalization.CultureInfo.InvariantCulture)); return null;
            case "isAppInstalled" or "HasRecordPermission": return false;
            case "getSDKVersion": return SystemVersion;
            case "isTablet": return true;
            default: journal.Note(method, args); return null;
        }
    }

    public object? CallAlert(string method, object?[] args)
    {
        if (method == "showAlertDialog" && args is [string title, string message, string ok, string cancel, var listener])
            stage.Alert(title, message, ok, cancel, button => events.Tell(listener, "onClick", button));
        return null;
    }

    /// <summary>The pictures that a child takes go into a folder of their own.</summary>
    public object? CallGallery(string method, object?[] args)
    {
        if (method == "SaveImageToGallery" && args is [string path])
            gallery.Write(Time.Date.ToString("yyyy-MM-dd HH-mm-ss", System.Globalization.CultureInfo.InvariantCulture) + ".png",
                new ConfinedFolder(Path.GetDirectoryName(settings.Data)!).Read(path) ?? throw new FileNotFoundException("There is no picture.", path));
        return null;
    }

    /// <summary>The screen on which the app runs, with its permissions. There is storage, but neither microphone nor camera.</summary>
    public object? CallActivity(string method, object?[] args)
    {
        switch (method)
        {
            case "currentActivity": return this;
            case "runOnUiThread": events.Run((Action)args[0]!); return null;
            case "checkSelfPermission": return ((string)args[0]!).EndsWith("_EXTERNAL_STORAGE", StringComparison.Ordinal) ? Granted : Denied;
            case "onBackPressed": stage.GoBack(); return null;
            default: journal.Note(method, args); return null;
        }
    }

    /// <summary>What the app's package declares. Its edition speaks more than Chinese.</summary>
    public static object? ReadPackage(string method, object?[] args) => args is ["UMENG_CHANNEL", ..] ? "A004" : null;

    public static object? End()
    {
        MainThread.Post(Game.Quit);
        return null;
    }
}
