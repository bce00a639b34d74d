/*
 * Reads three boolean sound switches from the app's configuration. Each form without arguments
 * passes YiroCfg.App to the extension of the same name, so a changed key has to be edited only in
 * the extension.
 */
namespace Lumetto.Yiro;

/// <summary>Switches of the sound.</summary>
public static class YiroCfgAudioMasterExt
{
    public static bool AudioMasterResourcesModeEnabled() => YiroCfg.App.AudioMasterResourcesModeEnabled();
    public static bool AudioMasterResourcesModeEnabled(this YiroCfg.AppClass app) => app.GetBool("am_resources_mode");

    public static bool DisableAudioMasterV2() => YiroCfg.App.DisableAudioMasterV2();
    public static bool DisableAudioMasterV2(this YiroCfg.AppClass app) => app.GetBool("disable_audio_master_v2");

    public static bool DisplayAudioSubtitles() => YiroCfg.App.DisplayAudioSubtitles();
    public static bool DisplayAudioSubtitles(this YiroCfg.AppClass app) => app.GetBool("am_display_subtitles");
}
