namespace Lumetto.Yiro.Internal;

/// <summary>Chooses where sounds come from, before anything can be heard.</summary>
[YiroExecutionOrder(-10)]
public class AudioMasterInitializer : IAppInitializer
{
    public void Initialize()
    {
        AudioMaster.DefaultAudioLoader = YiroCfg.App.AudioMasterResourcesModeEnabled() ? new ResourceAudioLoader() : new LumoAssetBundleAudioLoader();
        AudioMaster.LocalizedKey = new LumoAudioLocalizedKey();
    }
}
