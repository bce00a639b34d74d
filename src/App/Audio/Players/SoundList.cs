/// <summary>Plays sounds beside each other, each on a source of its own, and lets them go once they have been heard.</summary>
public abstract class SoundList<TList, TSound> : Component
    where TList : SoundList<TList, TSound>, new()
    where TSound : ListedSound<TList, TSound>, new()
{
    public static TList? main;

    readonly List<TSound> soundList = [], inThisFrame = [];

    /// <summary>Made in the current scene if need be, and destroyed with it.</summary>
    public static TList Main
    {
        get
        {
            if (main == null) main = new SceneObject(typeof(TList).Name).Add<TList>();
            return main;
        }
    }

    /// <summary>Those whose name contains the text.</summary>
    public List<TSound> SearchSound(string soundName) => soundList.FindAll(sound => sound.name.Contains(soundName, StringComparison.Ordinal));
    public List<TSound> SearchSoundByID(string ID) => soundList.FindAll(sound => sound.ID == ID);

    public void DestorySound(string name) => SearchSound(name).ForEach(static sound => sound.Finish());
    public void DestorySoundByID(string ID) => SearchSoundByID(ID).ForEach(static sound => sound.Finish());
    public void DestorySoundNoAction(string name) => SearchSound(name).ForEach(static sound => sound.FinishNoComplete());
    public void ClearSound() => soundList.FindAll(static _ => true).ForEach(static sound => sound.FinishNoComplete());

    public void PauseAllSound()
    {
        foreach (var sound in soundList)
            if (sound.audioSource != null) sound.audioSource.Pause();
    }

    public void ResumeAllSound()
    {
        foreach (var sound in soundList)
            if (sound.audioSource != null) sound.audioSource.Unpause();
    }

    public void RemoveSound(TSound sound) => Drop(sound);

    /// <summary>False if it had left already, perhaps in another callback.</summary>
    internal bool Drop(TSound sound)
    {
        if (!soundList.Remove(sound)) return false;
        if (sound.audioSource != null) sound.audioSource.DestroyNow();
        return true;
    }

    private protected TSound Start(AudioClip? clip, string soundName, bool isScaleTime)
    {
        var source = Add<AudioSource>();
        source.Clip = clip;
        source.Play();
        var sound = new TSound { name = soundName, clip = clip, isScaleTime = isScaleTime, audioSource = source, soundManager = (TList)this };
        soundList.Add(sound);
        return sound;
    }

    protected override void OnCreated()
    {
        if (main == null) main = (TList)this;
    }

    protected override void OnFrame()
    {
        // Callbacks may start and end sounds.
        inThisFrame.AddRange(soundList);
        try
        {
            foreach (var sound in inThisFrame)
            {
                // Its time also passes while it is paused.
                sound.playTime += sound.isScaleTime ? Time.Delta : Time.RealDelta;
                if (sound is { isFinish: true, loop: false } && sound.audioSource is not { IsDestroyed: false, IsPlaying: true }) sound.Finish();
            }
        }
        finally { inThisFrame.Clear(); }
    }
}
