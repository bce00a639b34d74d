namespace Lumetto.Zorbly;

/// <summary>Plays clips that its author gave it, each from a source of its own, and can end them all at once.</summary>
public class BlazewickSoundManager : Component
{
    /// <summary>The one created last, which may be gone.</summary>
    public static BlazewickSoundManager? _instance;

    public List<AudioClip> soundClip = [], voiceClip = [];
    [NotAuthored] public Dictionary<string, AudioClip> soundDic = [], voiceDic = [];
    [NotAuthored] public List<AudioSource> voiceAudioList = [], soundAudioList = [];
    public AudioSource? lastBGM;

    /// <summary>No sound that was asked for only once is on its way.</summary>
    [NotAuthored] public bool isOver = true;

    /// <param name="action">Follows at once.</param>
    public AudioClip? PlaySound(string soundName, float delay = 0, Action? action = null) => Play(soundName, false, action);

    /// <summary>Only while no other of its kind plays.</summary>
    public AudioClip? PlayOnceSound(string soundName, float delay = 0, Action? action = null) => PlayAlone(soundName, false, action);
    public AudioClip? PlayLoopSound(string soundName, float delay = 0, Action? action = null) => PlayAlone(soundName, true, action);

    /// <summary>Takes the place of the present voice.</summary>
    /// <param name="action">Follows when the clip has played.</param>
    public AudioClip? PlayVoice(string voiceName, float delay = 0, Action? action = null)
    {
        if (!voiceDic.TryGetValue(voiceName, out var clip)) return null;
        DestoryVoice();
        StartRoutine(Speak(clip, action));
        return clip;
    }

    public void DestoryVoice() => End(voiceAudioList);
    public void DestorySound(string name) => End(soundAudioList, name);
    public void DestoryAllSound() => End(soundAudioList);

    public void StopBGM()
    {
        if (lastBGM != null) lastBGM.Destroy();
    }

    protected override void OnCreated()
    {
        _instance = this;
        foreach (var clip in voiceClip) voiceDic[clip.Name] = clip;
        foreach (var clip in soundClip) soundDic[clip.Name] = clip;
    }

    AudioClip? PlayAlone(string name, bool loop, Action? action)
    {
        if (!isOver || !soundDic.ContainsKey(name)) return null;
        isOver = false;
        return Play(name, loop, action);
    }

    AudioClip? Play(string name, bool loop, Action? action)
    {
        if (!soundDic.TryGetValue(name, out var clip)) return null;
        var source = Sound(clip, soundAudioList);
        source.Loop = loop;
        if (!loop) Tweens.DelayedCall(clip.Length, () =>
        {
            isOver = true;
            End(source, soundAudioList);
        }, this);
        action?.Invoke();
        return clip;
    }

    IEnumerator Speak(AudioClip clip, Action? action)
    {
        var source = Sound(clip, voiceAudioList);
        yield return Wait.Seconds(clip.Length);
        End(source, voiceAudioList);
        action?.Invoke();
    }

    AudioSource Sound(AudioClip clip, List<AudioSource> list)
    {
        var source = Object.Add<AudioSource>();
        source.Play(clip);
        list.Add(source);
        return source;
    }

    static void End(AudioSource source, List<AudioSource> list)
    {
        list.Remove(source);
        source.Destroy();
    }

    static void End(List<AudioSource> list, string? name = null)
    {
        for (int i = list.Count - 1; i >= 0; i--)
            if (name is null || list[i].Clip?.Name == name) End(list[i], list);
    }
}
