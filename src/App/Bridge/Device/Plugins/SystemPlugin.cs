/*
 * Asks for and checks permissions through Activity and the host's plug-in, and answers questions
 * about the device with fixed values where there is no host. The flag for the first microphone
 * request is kept in StreamPrefs; callers set it themselves, as requesting doesn't change it.
 */
using Lumetto.Framework.Android;
using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>Permissions for microphone and camera, the kind of screen, and the end of the process.</summary>
public static class SystemPlugin
{
    const string FirstRequestKey = "ios首次请求麦克风权限";
    const int RecordRequest = 2100, CameraRequest = 2101;
    const int UsualSdkVersion = 23;

    public static bool IsFirstRequestRecord
    {
        get => StreamPrefs.GetBool(FirstRequestKey, true);
        set
        {
            // Saved at once, so the flag doesn't depend on a later save before the process ends.
            StreamPrefs.SetBool(FirstRequestKey, value);
            StreamPrefs.Save();
        }
    }

    public static bool IsPadSize => BasicEntry.Ins.IsPadSize;
    public static bool IsFullScreenSize => LumoAndroidExpand.IsFullScreenSize;

    public static void RequestRecordPermission()
    {
        if (Device.IsEditor) return;
        DebugBuild.Log("----录音--RequestRecordPermission------");
        Activity.RequestPermission(Permission.RECORD_AUDIO, RecordRequest);
    }

    public static void RequestVideoAccess() => Activity.RequestPermission(Permission.CAMERA, CameraRequest);

    public static bool HasRecordPermissionAuthorization() => LumoAndroidExpand.HasRecordPermissionAuthorization();
    public static bool HasVideoAccessAuthorization() => Activity.CheckSelfPermission(Permission.CAMERA) != -1;
    public static int HasPhotoPermissionAuthorization() => 3;
    /// <summary>
    /// Without a host, code that depends on the version takes its path for 23.
    /// </summary>
    public static int GetSDKVersion() => Device.HasHost ? PluginSystem.Call<int>("getSDKVersion") : UsualSdkVersion;
    public static bool IsIPad() => false;

    public static void KillProcess()
    {
        if (!Device.HasHost) return;
        const string Processes = "android.os.Process";
        // The inner call runs first and fetches the app's own process id. Unsaved data must be
        // written before this.
        AndroidHost.Call<object>(Processes, "killProcess", AndroidHost.Call<int>(Processes, "myPid"));
    }

    public static bool IsTablet()
    {
        try
        {
            // The argument is evaluated before the call, so a missing activity lands in the catch
            // and gives false, even without a host.
            return PluginSystem.Call<bool>("isTablet", Activity.currentActivity ?? throw new InvalidOperationException("There is no activity."));
        }
        catch (Exception error)
        {
            Log.Info("IsTablet: " + error.Message);
            return false;
        }
    }
}
