namespace Lumetto.Zorbly.Mellowby;

/// <summary>One sound that was started. If its clip is missing it takes all settings and plays nothing.</summary>
public class Sound(SoundManager manager)
{
    public string name = "";
    public AudioClip? clip;
    public SoundType soundType;
    public bool loop;
    public Action? competeAction;
    public SoundManager soundManager = manager;
    public AudioSource? audioSource;

    /// <summary>By which its owner finds it again.</summary>
    public string ID = "";

    /// <summary>The part that has been played.</summary>
    public float process => audioSource == null || clip == null ? 0 : (float)audioSource.PositionInSamples / clip.Frames;

    /// <summary>It has left the list by the time its callback runs, which may end it again, or start it anew.</summary>
    public void Finish()
    {
        var complete = competeAction;
        competeAction = null;
        FinishNoComplete();
        complete.Tell();
    }

    public void FinishNoComplete() => soundManager.RemoveSound(this);

    public Sound OnComplete(Action? complete) { competeAction = complete; return this; }
    public Sound SetID(string ID) { this.ID = ID; return this; }
    public Sound GetClip(out AudioClip? clip) { clip = this.clip; return this; }

    public Sound SetLoop(bool loop)
    {
        if (clip == null) return this;
        this.loop = loop;
        audioSource?.Loop = loop;
        return this;
    }

    public Sound SetVolume(float value)
    {
        audioSource?.Volume = value;
        return this;
    }
}
