using Lumetto.Yiro;

namespace Lumetto.CodingTools;

// Short sounds: several at once, but each only once at a time.
public static partial class AudioBehaviourExtension
{
    // ---- a clip ----

    /// <param name="key">Taken for the sake of callers that have one: the sound is known by its clip's name.</param>
    public static AudioData PlaySound(this Component? component, AudioClip? audioClip, AudioPlayMode audioPlayMode = AudioPlayMode.MultipleIgnoreSameKey, string key = "") =>
        component.PlaySound(audioClip, Options(audioPlayMode));

    public static AudioData PlaySound(this Component? component, AudioClip? audioClip, AudioPlayOptions audioPlayOptions) =>
        Play(AudioManager.Sound, audioClip, audioPlayOptions);

    // ---- a key, when it is loaded ----

    public static Task<AudioData> PlaySoundAsync(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.MultipleIgnoreSameKey) =>
        component.PlaySoundAsync(key, Options(audioPlayMode));

    public static async Task<AudioData> PlaySoundAsync(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        component.PlaySound(await LoadAsync(key), audioPlayOptions);

    public static void PlaySound(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.MultipleIgnoreSameKey) =>
        component.PlaySound(key, Options(audioPlayMode));

    public static void PlaySound(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        WhenLoaded(key, clip => component.PlaySound(clip, audioPlayOptions));

    // ---- a key, here and now ----

    public static AudioData PlaySoundSync(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.MultipleIgnoreSameKey) =>
        component.PlaySoundSync(key, Options(audioPlayMode));

    public static AudioData PlaySoundSync(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        component.PlaySound(LoadSync(key), audioPlayOptions);

    // ---- one of the scene's clips ----

    public static AudioData PlaySceneSound(this Component? component, string audioName, AudioPlayMode audioPlayMode = AudioPlayMode.MultipleIgnoreSameKey) =>
        component.PlaySceneSound(audioName, Options(audioPlayMode));

    public static AudioData PlaySceneSound(this Component? component, string audioName, AudioPlayOptions audioPlayOptions) =>
        component.PlaySound(SceneClip(audioName), audioPlayOptions);
}
