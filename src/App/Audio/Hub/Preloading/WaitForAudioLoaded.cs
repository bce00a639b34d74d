namespace Lumetto.Yiro;

/// <summary>Lets a routine wait until a sound is loaded, or will never be.</summary>
public class WaitForAudioLoaded(AudioData audio) : IWaitable
{
    public bool IsOver => audio.IsLoaded || audio.IsEmpty;
}
