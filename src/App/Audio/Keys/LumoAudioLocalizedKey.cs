namespace Lumetto.Yiro.Internal;

/// <summary>Voices speak the app's language.</summary>
public class LumoAudioLocalizedKey : IAudioLocalizedKey
{
    public string GetKey() => BasicEntryInternalExt.GetLanguage();
}
