using Lumetto.Yiro;

namespace X_TOOLS;

/// <summary>Takes a picture of the screen for the device's photo album.</summary>
public class Photo : Component
{
    public const string STATISTIC_SCREENSHOT = "screenshot.png";

    /// <summary>The screen's picture is written in the background on some devices.</summary>
    const float WritingTime = 0.05f;

    public static string GetDefaultFilePath() => Folders.Persistent + "/";
    public static bool IsFileExist(string name) => IsFileExistByPath(GetDefaultFilePath() + name);
    public static bool IsFileExistByPath(string path) => File.Exists(path);

    /// <summary>A routine for the caller to run. The name is that of the picture, <see cref="STATISTIC_SCREENSHOT"/>.</summary>
    public static IEnumerator StartScreenShot(string ScreenName)
    {
        Log.Info("screenShot start");
        if (Screen.Capture() is { } picture) SafeFile.Write(GetDefaultFilePath() + STATISTIC_SCREENSHOT, picture.ToPng());
        yield return Wait.Seconds(WritingTime);
        try
        {
            if (!Device.HasHost) throw new InvalidOperationException("There is no photo album.");
            Log.Warning("screenShot in android");
            Log.Warning("testActivityClass note null");
            AndroidHost.Call<object>("com.tavrin.lumetto.plugins.PluginGallery", "SaveImageToGallery", GetDefaultFilePath() + ScreenName);
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
