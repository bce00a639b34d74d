using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Plays <see cref="RoadSounds"/>. Without a scene that has them, it is quiet.</summary>
static class RunnerSound
{
    /// <param name="once">Only if it isn't heard already.</param>
    public static void Play(string id, bool once = false, float pitch = 1) => SceneAudioManage.Instance?.PlaySoundCoroutine(id, once, pitch: pitch);
    public static void Loop(string id) => SceneAudioManage.Instance?.PlaySoundCoroutine(id, true, loop: true);
    public static void Stop(string id) => SceneAudioManage.Instance?.StopSound(id);

    /// <summary>Says a line. The scene audio has no voices, the runner's own sounds do.</summary>
    public static void Say(string id)
    {
        if (BlazewickSoundManager._instance is { IsDestroyed: false } voices) voices.PlayVoice(id);
    }

    /// <summary>Says a line that can wait until another one is over.</summary>
    public static IEnumerator SayNext(string id)
    {
        while (BlazewickSoundManager._instance is { IsDestroyed: false, voiceAudioList.Count: > 0 }) yield return null;
        Say(id);
    }
}
