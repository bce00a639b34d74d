/// <summary>Speaks one prompt at a time, in scenes that hold one. What was to follow a prompt that can't be spoken follows at once.</summary>
public class AudioReminder : Lumetto.Zorbly.Singleton<AudioReminder>
{
    const string Folder = "引导提示";

    Action? onStoped;
    AudioSource audioSource = null!;

    public static bool isPlaying => Instance is { } reminder && reminder.audioSource.IsPlaying;

    /// <summary>Cuts off the last prompt, whose action is dropped.</summary>
    public static void Play(AudioClip? clip, Action? onStoped = null)
    {
        // A missing clip and a missing instance both become null here, so the two failures share
        // one path that runs the action at once and lets the caller's sequence go on without
        // sound.
        var reminder = clip == null ? null : Instance;
        if (reminder == null)
        {
            DebugBuild.LogError($"----AudioReminder-----{(clip == null ? "Audio" : "Instance")}不存在---------{onStoped is not null}");
            onStoped?.Invoke();
            return;
        }
        reminder.onStoped = onStoped;
        reminder.audioSource.Volume = 1;
        reminder.audioSource.Play(clip);
    }

    public static void Play(string name, Action? onStoped = null, string prefix = Folder) => PlayAndReturnLenght(name, onStoped, prefix);

    /// <summary>One of several, by chance.</summary>
    public static void Play(IReadOnlyList<string> names, Action? onStoped = null, string prefix = Folder)
    {
        // An empty list leaves nothing to pick, so the action runs at once.
        if (names.Count > 0) Play(names[Chance.Range(0, names.Count)], onStoped, prefix);
        else onStoped?.Invoke();
    }

    /// <summary>Seconds until the prompt has been spoken.</summary>
    public static float PlayAndReturnLenght(string name, Action? onStoped = null, string prefix = Folder)
    {
        string path = prefix + "/" + name;
        if (Resources.Load<AudioClip>(path) is { } clip)
        {
            Play(clip, onStoped);
            return clip.Length;
        }
        Log.Error($"{onStoped is not null}----音频缺失：{path}");
        onStoped?.Invoke();
        return 0;
    }

    public static void Stop(bool needCallback = false)
    {
        if (Instance is not { audioSource.IsPlaying: true } reminder) return;
        var stopped = reminder.onStoped;
        DebugBuild.Log("----------------------Stop-------------------------");
        // Without a clip OnFrame returns early, so a stopped prompt isn't also reported as
        // finished. This comes before the action, which may start the next prompt.
        reminder.audioSource.Clip = null;
        if (needCallback) stopped?.Invoke();
    }

    public static float GetPitch() => Instance is { } reminder ? reminder.audioSource.Pitch : 1;
    public void SetVolume(float volume) => audioSource.Volume = volume;
    public void SetPitch(float pitch) => audioSource.Pitch = pitch;

    protected override void OnCreated()
    {
        base.OnCreated();
        audioSource = Object.GetOrAdd<AudioSource>();
        audioSource.PlayOnStart = false;
    }

    protected override void OnFrame()
    {
        // The end is found by polling: a clip is still set, yet the source neither plays nor is
        // paused. While DataPrefs.pauseStatus is true the action stays pending.
        if (DataPrefs.pauseStatus || audioSource.Clip == null || audioSource.IsPlaying || audioSource.IsPaused) return;
        // Cleared first, so that the end counts once and the source no longer holds the clip when
        // unused resources are unloaded. An action that calls Play would otherwise lose its new
        // clip.
        audioSource.Clip = null;
        Resources.UnloadUnused();
        onStoped?.Invoke();
    }
}
