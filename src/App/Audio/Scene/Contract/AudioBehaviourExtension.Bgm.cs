using Lumetto.Yiro;

namespace Lumetto.CodingTools;

// Music: one piece, which has to be taken away before the next.
public static partial class AudioBehaviourExtension
{
    // ---- a clip ----

    /// <param name="key">Taken for the sake of callers that have one: the sound is known by its clip's name.</param>
    public static AudioData PlayBgm(this Component? component, AudioClip? audioClip, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = true, string key = "") =>
        component.PlayBgm(audioClip, Options(audioPlayMode, loop));

    public static AudioData PlayBgm(this Component? component, AudioClip? audioClip, AudioPlayOptions audioPlayOptions) =>
        Play(AudioManager.Bgm, audioClip, audioPlayOptions);

    // ---- a key, when it is loaded ----

    public static Task<AudioData> PlayBgmAsync(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = true) =>
        component.PlayBgmAsync(key, Options(audioPlayMode, loop));

    public static async Task<AudioData> PlayBgmAsync(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        component.PlayBgm(await LoadAsync(key), audioPlayOptions);

    public static void PlayBgm(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = true) =>
        component.PlayBgm(key, Options(audioPlayMode, loop));

    public static void PlayBgm(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        WhenLoaded(key, clip => component.PlayBgm(clip, audioPlayOptions));

    // ---- a key, here and now ----

    public static AudioData PlayBgmSync(this Component? component, string key, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = true) =>
        component.PlayBgmSync(key, Options(audioPlayMode, loop));

    public static AudioData PlayBgmSync(this Component? component, string key, AudioPlayOptions audioPlayOptions) =>
        component.PlayBgm(LoadSync(key), audioPlayOptions);

    // ---- one of the scene's clips ----

    public static AudioData PlaySceneBgm(this Component? component, string audioName, AudioPlayMode audioPlayMode = AudioPlayMode.IgnoreFromAny, bool loop = true) =>
        component.PlaySceneBgm(audioName, Options(audioPlayMode, loop));

    public static AudioData PlaySceneBgm(this Component? component, string audioName, AudioPlayOptions audioPlayOptions) =>
        component.PlayBgm(SceneClip(audioName), audioPlayOptions);
}
