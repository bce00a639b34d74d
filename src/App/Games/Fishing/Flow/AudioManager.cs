using Lumetto.CodingTools;
using Lumetto.Yiro;
using Channels = Lumetto.CodingTools.AudioManager;

namespace Gofishing;

/// <summary>All sounds of the fishing game by their keys in the content catalogue.</summary>
public static class AudioManager
{
    static string? said;
    static float saidAt;

    /// <summary>The line was the last one, and not many seconds ago.</summary>
    internal static bool HasJustSaid(string? key, float seconds) => key is not null && key == said && Time.Now - saidAt < seconds;

    internal static bool IsSpeaking => Channels.Voice.CurrentAudio is { IsPlaying: true };

    /// <summary>Speaks, if there is a recording in the child's language.</summary>
    /// <param name="stopAction">What goes on afterwards. If the voice can't be heard, it is called at once.</param>
    public static void PlayVoiceForDescription(string? key, Action? stopAction = null)
    {
        Log.Info(key ?? "");
        said = key;
        saidAt = Time.Now;
        var scene = Scenes.Active;
        bool isHeld = !string.IsNullOrEmpty(key) && ContentCatalogManager.HasKey($"{BasicEntryInternalExt.GetLanguage()}/{key}");
        var voice = isHeld ? AudioBehaviourExtension.PlayVoiceSync(null, key!) : AudioData.Empty;
        if (stopAction is null) return;
        if (!voice.IsLoaded)
        {
            stopAction();
            return;
        }
        // Also when another voice cuts it off: the game waits for this call. What comes next may speak, so that one starts first.
        voice.Over += () =>
        {
            if (Interlocked.Exchange(ref stopAction, null) is { } goOn) MainThread.Post(() => { if (ReferenceEquals(Scenes.Active, scene)) goOn(); });
        };
    }

    public static void PlaySound(string key, bool loop = false, float volume = 1)
    {
        var sound = AudioBehaviourExtension.PlaySoundSync(null, key);
        sound.IsLoop = loop;
        sound.Volume = volume;
    }

    public static void StopSound(string key) => AudioBehaviourExtension.DestroyAudio(null, key);
    public static void StopAllSound() => AudioBehaviourExtension.DestroyAllAudio(null, AudioType.Sound);

    /// <summary>Music that comes in softly. If it plays already, it plays on.</summary>
    public static void SlowPlayBgm(string key) => AudioBehaviourExtension.PlayBgmSync(null, key,
        new AudioPlayOptions { Loop = true, PlayMode = AudioPlayMode.IgnoreFromAny, FadeOptions = new(inTime: 1) });
}
