/// <summary>One sound of a <see cref="SoundList{TList,TSound}"/>. Its setters can be chained.</summary>
public abstract class ListedSound<TList, TSound>
    where TList : SoundList<TList, TSound>, new()
    where TSound : ListedSound<TList, TSound>, new()
{
    public string name = "";
    public AudioClip? clip;
    public bool loop;
    public TList soundManager = null!;
    public AudioSource? audioSource;

    /// <summary>Seconds since it was started, pauses included.</summary>
    public float playTime;

    /// <summary>A tag of the caller's choice.</summary>
    public string ID = "";

    /// <summary>Counts game time instead of real time.</summary>
    public bool isScaleTime;

    private protected Action? completed;

    public bool isFinish => clip == null || playTime >= clip.Length;

    /// <summary>How much of the clip has been heard, 0 to 1.</summary>
    public float process => clip != null && audioSource != null ? (float)audioSource.PositionInSamples / clip.Frames : 0;

    public TSound OnComplete(Action? action)
    {
        completed = action;
        return (TSound)this;
    }

    public TSound SetLoop(bool loop = true)
    {
        this.loop = loop;
        if (audioSource != null) audioSource.Loop = loop;
        return (TSound)this;
    }

    public TSound SetID(string ID)
    {
        this.ID = ID;
        return (TSound)this;
    }

    public TSound GetClip(out AudioClip? clip)
    {
        clip = this.clip;
        return (TSound)this;
    }

    /// <summary>Ends it and raises the event. It has left its list by then, and the next one may start.</summary>
    public void Finish()
    {
        if (soundManager.Drop((TSound)this)) completed.Tell();
    }

    public void FinishNoComplete() => soundManager.Drop((TSound)this);
}
