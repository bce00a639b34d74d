using Lumetto.Yiro;

namespace Lumetto.CodingTools;

// Voices: one speaks at a time, the last one asked for.
public static partial class AudioBehaviourExtension
{
    // ---- a clip ----

    /// <param name="key">Taken for the sake of callers that have one: the sound is known by its clip's name.</param>
    public static AudioData PlayVoice(this Component? component, AudioClip? audioClip, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromSameKey, string key = "") =>
        component.PlayVoice(audioClip, Options(audioPlayMode));

    public static AudioData PlayVoice(this Component? component, AudioClip? audioClip, AudioPlayOptions audioPlayOptions)
    {
        if (audioClip != null) GoogleSubtitle.ShowSubtitle(audioClip.Name);
        return Play(AudioManager.Voice, audioClip, audioPlayOptions);
    }

    // ---- a key, when it is loaded ----

    public static Task<AudioData> PlayVoiceAsync(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromSameKey) =>
        component.PlayVoiceAsync(key, Options(audioPlayMode));

    public static async Task<AudioData> PlayVoiceAsync(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        component.PlayVoice(await LoadAsync(CheckVoiceKey(key)), audioPlayOptions);

    public static void PlayVoice(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromSameKey) =>
        component.PlayVoice(key, Options(audioPlayMode));

    public static void PlayVoice(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        WhenLoaded(CheckVoiceKey(key), clip => component.PlayVoice(clip, audioPlayOptions));

    // ---- a key, here and now ----

    public static AudioData PlayVoiceSync(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromSameKey) =>
        component.PlayVoiceSync(key, Options(audioPlayMode));

    public static AudioData PlayVoiceSync(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        component.PlayVoice(LoadSync(CheckVoiceKey(key)), audioPlayOptions);

    // ---- one of the scene's clips ----

    public static AudioData PlaySceneVoice(this Component? component, string audioName, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromSameKey) =>
        component.PlaySceneVoice(audioName, Options(audioPlayMode));

    public static AudioData PlaySceneVoice(this Component? component, string audioName, AudioPlayOptions audioPlayOptions) =>
        component.PlayVoice(SceneClip(audioName), audioPlayOptions);
}
