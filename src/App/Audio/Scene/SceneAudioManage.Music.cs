public partial class SceneAudioManage
{
    public void PlayBGMForDescription(string description, float volume = 1)
    {
        if (Described(_bgmAudios, description) is { } clip) PlayMusic(clip, volume);
    }

    /// <summary>Repeats it with a rest of <paramref name="cdTime"/> seconds in between.</summary>
    public void PlayBGMForDescriptionCD(string description, float cdTime, float volume = 1)
    {
        if (Described(_bgmAudios, description) is not { } clip) return;
        // A repeat still running would go on starting its own clip on this source, so it has to
        // end before the source is set up anew.
        musicRepeat?.Stop();
        _bgmSource.Clip = clip;
        // The rest between plays needs looping off, for the source must fall silent after one
        // pass.
        _bgmSource.Loop = false;
        _bgmSource.Volume = volume;
        musicRepeat = StartRoutine(Repeat(clip, cdTime));
    }

    public void PlayBGMFromAssetBundle(Bundle assetbundle, string BGMName, float volume = 1)
    {
        var clip = assetbundle.Load<AudioClip>(BGMName);
        if (clip == null) DebugBuild.LogError(NoClip + BGMName);
        else PlayMusic(clip, volume);
    }

    public void SetBGMPitch(float pitch) => _bgmSource.Pitch = pitch;

    /// <summary>Pauses the music or lets it go on. Either way, all that waits here for its time is dropped.</summary>
    public void StopBGMSource(bool isStop = true)
    {
        // This ends the repeat too: a piece played with rests runs to its end once after it goes
        // on, and isn't started again.
        StopAllRoutines();
        if (_bgmSource == null || _bgmSource.Clip == null) return;
        if (isStop) _bgmSource.Pause();
        else if (!_bgmSource.IsPlaying) _bgmSource.Play();
    }

    Routine? musicRepeat;

    void PlayMusic(AudioClip clip, float volume)
    {
        musicRepeat?.Stop();
        _bgmSource.Loop = true;
        _bgmSource.Volume = volume;
        _bgmSource.Play(clip);
    }

    IEnumerator Repeat(AudioClip clip, float rest)
    {
        // With a clip of 30 seconds and a rest of 5, plays begin about 35 seconds apart. The last
        // yield gives up a frame in each round, even if both times are 0.
        while (true)
        {
            _bgmSource.Play(clip);
            yield return Wait.Seconds(clip.Length);
            yield return Wait.Seconds(rest);
            yield return null;
        }
    }
}
