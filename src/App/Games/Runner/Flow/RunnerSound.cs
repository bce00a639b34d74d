using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Plays <see cref="RoadSounds"/>. Without a scene that has them, it is quiet.</summary>
static class RunnerSound
{
    /// <summary>Seconds after a line during which praise would be too much.</summary>
    const float silence = 8;

    static float lastSaid = float.NegativeInfinity;
    static int praised;

    /// <param name="once">Only if it isn't heard already.</param>
    public static void Play(string id, bool once = false, float pitch = 1) => SceneAudioManage.Instance?.PlaySoundCoroutine(id, once, pitch: pitch);
    public static void Loop(string id) => SceneAudioManage.Instance?.PlaySoundCoroutine(id, true, loop: true);
    public static void Stop(string id) => SceneAudioManage.Instance?.StopSound(id);

    /// <summary>Says a line. The scene audio has no voices, the runner's own sounds do.</summary>
    public static void Say(string id)
    {
        if (BlazewickSoundManager._instance is not { IsDestroyed: false } voices) return;
        voices.PlayVoice(id);
        lastSaid = Time.RealNow;
    }

    /// <summary>Praises in changing words, unless something was said a moment ago or the lessons still speak.</summary>
    public static void Praise()
    {
        if (TipManager.Instance.isUpFinish && Time.RealNow - lastSaid >= silence) Say(RoadSounds.Praise[praised++ % RoadSounds.Praise.Length]);
    }
}
