/*
 * Passes each call straight on to the Activity class in Lumetto.Yiro.Internal and keeps no state,
 * so a currentActivity set here is the one the app itself sees. The alias is needed because inside
 * this namespace the plain name Activity means the class declared below.
 */
using Screen = Lumetto.Yiro.Internal.Activity;

namespace Lumetto.Framework.Android;

/// <summary>The app's own screen on the device, for the extensions.</summary>
public static class Activity
{
    public static object? currentActivity { get => Screen.CurrentActivity; set => Screen.CurrentActivity = value; }

    public static void RunOnUiThread(Action action) => Screen.RunOnUiThread(action);
    public static int CheckSelfPermission(string permission) => Screen.CheckSelfPermission(permission);
    public static void RequestPermission(string permission, int requestCode) => Screen.RequestPermission(permission, requestCode);
    public static void RequestPermissions(string[] permissions, int requestCode) => Screen.RequestPermissions(permissions, requestCode);
    public static void BackPressed() => Screen.BackPressed();
    public static void StartActivity(string action) => Screen.StartActivity(action);
    public static void StartActivityForResult(string action, int requestCode) => Screen.StartActivityForResult(action, requestCode);
}
