namespace Lumetto.Yiro.Internal;

/// <summary>Loads from the built-in resources. The key is a path in which "$" stands for the language.</summary>
public class ResourceAudioLoader : LumoAudioLoaderBase, IAudioLoader
{
    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => LoadClipByKey(key, AudioMaster.LocalizedKey?.GetKey());
    public AudioClip? Load(string? key, string? lang) => LoadClipByKey(key, lang);
    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotImplementedException();
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotImplementedException();

    // Asked quietly: a missing language isn't an error yet, and the channel tells of a missing clip.
    protected override AudioClip? LoadAudio(string key, string? lang) => (AudioClip?)Resources.Store.Peek(typeof(AudioClip), key.Replace("$", lang));
    protected override bool CheckIsLocalizedAudio(string key) => key.Contains('$');
}
