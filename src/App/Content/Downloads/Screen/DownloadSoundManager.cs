/*
 * PlaySound picks the clip for a tip and plays it through the one source that OnAwake adds. Clips
 * are loaded at first use and kept in fields.
 */
namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Speaks the tips of download screens, one at a time.</summary>
public sealed class DownloadSoundManager : LazyBehaviourSingleton<DownloadSoundManager>
{
    AudioSource? _soundSource;
    AudioClip? _noWifizh, _downingzh, _unenoughzh;
    DownSoundType _currentType;

    public static LanguageHelper? LanguageHelper { get; set; }

    /// <summary>A tip that is being spoken isn't begun again; another one takes its place.</summary>
    public void PlaySound(DownSoundType downSoundType)
    {
        // Once a tip has ended, the same one may be spoken again.
        if (downSoundType == _currentType && IsPlaying()) return;
        _currentType = downSoundType;
        _soundSource!.Clip = downSoundType switch
        {
            DownSoundType.无网络 => _noWifizh ??= Load("nowifi"),
            DownSoundType.正在下载 => _downingzh ??= Load("downing"),
            DownSoundType.空间不足 => _unenoughzh ??= Load("unenough"),
            _ => _soundSource.Clip,
        };
        _soundSource.Play();
    }

    public bool IsPlaying() => _soundSource!.IsPlaying;
    public void StopPlay() => _soundSource!.Stop();

    protected override void OnAwake() => _soundSource = Object.Add(new AudioSource { PlayOnStart = false });

    /// <summary>
    /// The language is read only while loading: a clip that was found stays as it is, and a missing
    /// one is looked for again at the next request.
    /// </summary>
    static AudioClip? Load(string tip) => Resources.Load<AudioClip>($"DownloadTipSound/{LanguageHelper?.GetLanguage()}/{tip}");
}
