namespace Lumetto.Zorbly;

/// <summary>The runner's sounds by their ids. Without a scene that has them, it is quiet.</summary>
static class RunnerSound
{
    public static void Play(string id, bool once = false) => SceneAudioManage.Instance?.PlaySoundCoroutine(id, once);
    public static void Loop(string id) => SceneAudioManage.Instance?.PlaySoundCoroutine(id, true, loop: true);
    public static void Stop(string id) => SceneAudioManage.Instance?.StopSound(id);

    /// <summary>Says a line. The scene audio has no voices, the runner's own sounds do.</summary>
    public static void Say(string id)
    {
        if (BlazewickSoundManager._instance is { IsDestroyed: false } voices) voices.PlayVoice(id);
    }
}
