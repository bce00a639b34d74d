namespace Lumetto.Yiro;

/// <summary>Lets a routine wait until a sound completes, or is taken away before.</summary>
public class WaitForAudioComplete : IWaitable
{
    readonly AudioData audio;
    bool isComplete;

    public WaitForAudioComplete(AudioData audio)
    {
        this.audio = audio;
        audio.Complete += () => isComplete = true;
    }

    public bool IsOver => isComplete || audio.IsEmpty;
}
