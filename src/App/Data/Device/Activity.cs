namespace Lumetto.Yiro.Internal;

/// <summary>The app's own screen on the device: its thread, its permissions, and the way to other screens.</summary>
public static class Activity
{
    const string ActivityClass = "android.app.Activity";

    /// <summary>From this version on, the user is asked for permissions while the app runs.</summary>
    const int FirstVersionThatAsks = 23;

    static readonly int sdkVersion = Device.IsEditor ? 0 : AndroidHost.Call<int>("android.os.Build$VERSION", "SDK_INT");

    /// <summary>The host's object for the screen; null without a host.</summary>
    public static object? CurrentActivity { get; set; } = Device.IsEditor ? null : AndroidHost.Call<object>(ActivityClass, "currentActivity");

    static bool AsksForPermissions => !Device.IsEditor && sdkVersion >= FirstVersionThatAsks;

    public static void RunOnUiThread(Action action)
    {
        if (!Device.IsEditor) Call<object>("runOnUiThread", action);
    }

    public static int CheckSelfPermission(string permission) =>
        AsksForPermissions ? Call<int>("checkSelfPermission", permission) : PackageManager.PERMISSION_GRANTED;

    public static void RequestPermission(string permission, int requestCode) => RequestPermissions([permission], requestCode);

    /// <summary>Asks only for those that aren't granted yet.</summary>
    public static void RequestPermissions(IEnumerable<string> permissions, int requestCode)
    {
        string[] missing = [.. permissions.Where(permission => CheckSelfPermission(permission) != PackageManager.PERMISSION_GRANTED)];
        if (missing.Length > 0) Call<object>("requestPermissions", missing, requestCode);
    }

    public static bool ShouldShowRequestPermissionRationale(string permission) =>
        AsksForPermissions && Call<bool>("shouldShowRequestPermissionRationale", permission);

    public static void BackPressed()
    {
        if (CurrentActivity is not null) Call<object>("onBackPressed");
    }

    /// <summary>Opens another screen, such as the system's settings.</summary>
    public static void StartActivity(string action)
    {
        try
        {
            Call<object>("startActivity", action);
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    public static void StartActivityForResult(string action, int requestCode)
    {
        if (!Device.IsEditor) Call<object>("startActivityForResult", action, requestCode);
    }

    static T? Call<T>(string method, params object?[] args) =>
        Device.IsEditor ? throw new InvalidOperationException("An editor has no activity.") : AndroidHost.Call<T>(ActivityClass, method, args);
}
