/*
 * Sets AudioMaster's loader, subtitle switch and language source from the app's configuration. The
 * resources mode is asked first and so wins over the switch that disables V2; the older bundle
 * loader alone gets a new ManifestManager, assigned before it is built.
 */
namespace Lumetto.Yiro.Internal;

/// <summary>Chooses where sounds come from, before anything can be heard.</summary>
[YiroExecutionOrder(-10)]
public class AudioMasterInitializer : IAppInitializer
{
    public void Initialize()
    {
        if (YiroCfg.App.AudioMasterResourcesModeEnabled()) AudioMaster.DefaultAudioLoader = new ResourceAudioLoader();
        else if (YiroCfg.App.DisableAudioMasterV2())
        {
            AudioMaster.ManifestManager = new();
            AudioMaster.DefaultAudioLoader = new LumoAssetBundleAudioLoaderOld();
        }
        else AudioMaster.DefaultAudioLoader = new LumoAssetBundleAudioLoader();
        AudioMaster.DisplaysSubtitles = YiroCfg.App.DisplayAudioSubtitles();
        AudioMaster.LocalizedKey = new LumoAudioLocalizedKey();
    }
}
