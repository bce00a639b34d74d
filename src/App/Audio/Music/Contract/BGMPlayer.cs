/*
 * Keeps the current piece in slot 0 of bgms and the outgoing one in slot 1, and moves both by one
 * fade clock. Play fills slot 0 through Take, Stop only marks the current piece as fading, and
 * SetFadeTime starts the clock. OnFrame runs it down, and ApplyVolumes turns it into levels.
 * FadeOut stops a piece that has become silent but leaves it in its slot, from where it can be
 * taken up again.
 */
namespace Lumetto.Yiro;

/// <summary>Background music for the whole run. A new piece fades in while the last one fades out.</summary>
[Obsolete("不支持合包功能，未来不会再改进此类，请谨慎使用")]
[ExecutionOrder(-100)]
public class BGMPlayer : LazyBehaviourSingleton<BGMPlayer>
{
    const float ALMOST_ZERO = 0.0001f;

    static bool firstTimePlayBGM = true;

    /// <summary>The current piece and the one before.</summary>
    readonly AudioData?[] bgms = new AudioData?[2];
    AudioChannel? ch;
    float fadeTime, currentFadeTime, stoppingVolume, _volume = 1;
    bool isStopping;

    public bool IsPlaying => bgms[0] is { IsPlaying: true };
    public string? CurrentBGMKey => bgms[0]?.Key;
    public AudioChannel? Channel => ch;

    /// <summary>For a channel that has to be made when something plays.</summary>
    public IAudioLoader? AudioLoader { get; set; }

    /// <summary>0 to 1.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            ApplyVolumes();
        }
    }

    /// <summary>The very first piece starts at once, unless it is given a time of its own.</summary>
    public void Play(string key, float fadeInTime = 1)
    {
        bool isFirst = firstTimePlayBGM;
        firstTimePlayBGM = false;
        ch ??= AudioMaster.Create("general.bgmplayer", AudioLoader, AudioPlayMode.Multiple);
        // Frees slots whose sound isn't loaded; otherwise the same key would count as the current
        // piece and not be requested anew.
        for (int i = 0; i < bgms.Length; i++)
            if (bgms[i] is { IsLoaded: false }) Drop(i);

        // A time of 1 equals the default and so counts as not given.
        float fade = isFirst && fadeInTime == 1 ? 0 : fadeInTime;
        if (bgms[0]?.Key != key) Take(key);
        else if (!IsPlaying)
        {
            bgms[0]!.Play();
            fade = 0;
        }
        isStopping = false;
        SetFadeTime(fade);
    }

    /// <summary>Lets the current piece sound again.</summary>
    public void Play(float fadeInTime = 1)
    {
        if (!IsPlaying) bgms[0]?.Play();
        isStopping = false;
        SetFadeTime(fadeInTime);
    }

    public void Stop(float fadeOutTime = 1)
    {
        // The fade begins at the level the piece has now, which in the middle of a fade in is
        // below the set volume.
        if (bgms[0] is { } current) stoppingVolume = Math.Max(0, current.Volume);
        isStopping = true;
        SetFadeTime(fadeOutTime);
    }

    /// <summary>Begins the running fade anew, with another length.</summary>
    public void SetFadeTime(float time)
    {
        // Kept above zero because ApplyVolumes divides by it. A time of 0 leaves nothing on the
        // clock, so the final levels apply at once.
        fadeTime = Math.Max(ALMOST_ZERO, time);
        currentFadeTime = time > ALMOST_ZERO ? time : 0;
        ApplyVolumes();
    }

    protected override void OnAwake()
    {
        ch = AudioMaster.Create("yiro.bgmplayer", null, AudioPlayMode.Multiple);
        Object.Keep();
    }

    protected override void OnDestroying()
    {
        if (ch is not null) AudioMaster.Destroy(ch);
    }

    protected override void OnFrame()
    {
        if (currentFadeTime <= 0) return;
        currentFadeTime = Math.Max(0, currentFadeTime - Time.Delta);
        ApplyVolumes();
    }

    void Take(string key)
    {
        if (bgms[1]?.Key == key)
        {
            (bgms[0], bgms[1]) = (bgms[1], bgms[0]);
            if (!IsPlaying) bgms[0]!.ReStart();
            return;
        }
        var next = ch!.Play(key, loop: true).MarkAsCrossSceneAudio();
        // A stopped piece has to stay usable, since Play and Take can start it again.
        next.AutoDispose = false;
        Drop(1);
        bgms[1] = bgms[0];
        bgms[0] = next;
    }

    void Drop(int slot)
    {
        bgms[slot]?.DisposeAudio();
        bgms[slot] = null;
    }

    void ApplyVolumes()
    {
        // Before the first fade both times are 0, and the division below would give NaN.
        if (fadeTime == 0) return;
        // With a volume of 0.8 and 0.5 of 2 seconds left, the share is 0.75: the current piece is
        // at 0.6, the outgoing one at no more than 0.2.
        float share = (fadeTime - currentFadeTime) / fadeTime;
        float reference = isStopping ? stoppingVolume : _volume;
        if (isStopping) FadeOut(bgms[0], reference * (1 - share));
        else if (bgms[0] is { IsPlaying: true } current) current.Volume = reference * share;
        FadeOut(bgms[1], reference * (1 - share));
    }

    void FadeOut(AudioData? music, float volume)
    {
        if (music is not { IsPlaying: true }) return;
        music.Volume = volume;
        if (volume < ALMOST_ZERO && _volume > 0) music.Stop();
    }
}
