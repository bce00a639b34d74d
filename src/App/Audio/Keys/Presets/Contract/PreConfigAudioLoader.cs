/*
 * Splits a key at its slashes into a set and a sound, and looks both up in the sets of the current
 * AudioMasterConfigLoader. LoadAudio and CheckIsLocalizedAudio both rely on Find, which searches
 * anew on each call and so follows a change of that loader.
 */
namespace Lumetto.Yiro.Internal.Deprecated;

/// <summary>Loads "SET/NAME" from the sets of the scene; with a single set, its name can be left out.</summary>
[Obsolete("此法将会加载所有config中的音频资源,会造成巨大的资源浪费,请使用AssetBundle大法")]
[ScriptExecutionOrder(-9000)]
public class PreConfigAudioLoader : LumoAudioLoaderBase, IAudioLoader
{
    public bool IsAsyncLoader => false;

    public AudioClip? Load(string? key) => LoadClipByKey(key, AudioMaster.LocalizedKey?.GetKey());
    public AudioClip? Load(string? key, string? lang) => LoadClipByKey(key, lang);
    public void Load(string? key, Action<AudioClip?> onComplete) => throw new NotImplementedException("this is not a async loader.");
    public void Load(string? key, string? lang, Action<AudioClip?> onComplete) => throw new NotImplementedException("this is not a async loader.");

    protected override AudioClip? LoadAudio(string key, string? lang)
    {
        var (set, name) = Find(key);
        if (set is null) return null;
        var collection = set.isLocalizedDataset ? Array.Find(set.dataset, collection => collection.lang == lang) : set.dataset.FirstOrDefault();
        return set.GetClipFromAudioDataField(collection, name);
    }

    protected override bool CheckIsLocalizedAudio(string key) => Find(key).Set is { isLocalizedDataset: true };

    static (AudioDataset? Set, string Name) Find(string key)
    {
        var sets = AudioMasterConfigLoader.Ins?.Datasets ?? [];
        // With one set, "click" means that set's sound, but "ui/click" still needs a set with the
        // id "ui". With two sets, "click" finds nothing. Parts after the second are ignored.
        return key.Split('/', StringSplitOptions.RemoveEmptyEntries) switch
        {
            [var name] when sets.Length == 1 => (sets[0], name),
            [var id, var name, ..] => (Array.Find(sets, set => set.id == id), name),
            _ => (null, ""),
        };
    }
}
