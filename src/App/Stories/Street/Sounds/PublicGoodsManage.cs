/*
 * Holds the effect clips that outlast a scene change and finds them by name for SoundManager. In
 * debug builds each clip found is counted, and the counts are later compared with the list. A
 * newly started instance destroys the object of the one before and registers itself.
 */
using Lumetto.Yiro;
using Zorbly.Street;

namespace Lumetto.Zorbly.Mellowby;

/// <summary>The effects that all street scenes share. The newest takes the place of the one before, and lasts.</summary>
public class PublicGoodsManage : Component
{
    static PublicGoodsManage? _instance;

    public SoundObject? mSounds;

    readonly ClipUses effects = new();

    /// <summary>
    /// Hands out a plain null once the instance is destroyed, because a caller's ?. tests only the
    /// reference.
    /// </summary>
    public static PublicGoodsManage? Instance => _instance == null ? null : _instance;
    public IReadOnlyDictionary<AudioClip, int> SoudUses => effects.Uses;

    public AudioClip? Find(string name)
    {
        var clip = mSounds?.SoundClips.Find(clip => clip.Name == name);
        if (clip is not null && BasicEntry.Ins.IsDebugBuild) effects.Note(clip);
        return clip;
    }

    public void InitSound() { }
    public void LoadSoundObjectFromAssetBundle(string path, string loadName) { }

    public void TestSoundUse()
    {
        if (BasicEntry.Ins.IsDebugBuild && mSounds != null) effects.Report("音效", mSounds.SoundClips, "");
    }

    public void OnDestory()
    {
        TestSoundUse();
        _instance = null;
    }

    protected override void OnStarted()
    {
        // A second component on the same object must not destroy the object it sits on itself.
        if (_instance != null && _instance.Object != Object) _instance.Object.DestroyNow();
        _instance = this;
        Object.Keep();
    }

    protected override void OnQuit() => TestSoundUse();
}
