using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>Quick sounds for older game code, and silence for the whole app while it is paused.</summary>
public class AudioHelper : Component
{
    static AudioSource? noWifiTip;

    /// <summary>Set by a pause by hand, which no automatic pause or return undoes.</summary>
    static bool manualPause;

    /// <summary>Off, nothing here pauses sounds or lets them go on, except by force.</summary>
    public static bool _isNeedAutoPause = true;

    /// <summary>The one created last.</summary>
    public static AudioHelper? Instance { get; private set; }

    public bool _isOnApplicationPause = true;
    AudioSource audioSource = null!;

    /// <summary>The scene's own, or one that is made on an object that lives for the whole run.</summary>
    static AudioHelper Present
    {
        get
        {
            if (Instance != null) return Instance;
            var home = Resources.Load<SceneObject>("Components")?.Copy() ?? new SceneObject("Components");
            home.Keep();
            return home.GetOrAdd<AudioHelper>();
        }
    }

    public static void Play(string path, bool playOneShot = false) => Play(Resources.Load<AudioClip>(path), playOneShot);

    /// <param name="playOneShot">Beside what plays already.</param>
    public static void Play(AudioClip? clip, bool playOneShot = false)
    {
        var source = Present.audioSource;
        if (playOneShot) source.PlayOnce(clip);
        else source.Play(clip);
    }

    public static void Stop()
    {
        if (Instance == null) return;
        if (noWifiTip != null) noWifiTip.Stop();
        DebugBuild.Log("-----AudioHelper----stop------");
        Instance.audioSource.Stop();
    }

    public static void StopAll()
    {
        foreach (var source in SceneObject.All<AudioSource>()) source.Stop();
    }

    /// <param name="manual">Lasts until it is ended by hand.</param>
    /// <param name="all">The helper's own sound too.</param>
    public static void PauseAll(bool manual = true, bool all = false)
    {
        if (!_isNeedAutoPause || manualPause && !manual) return;
        var sources = SceneObject.All<AudioSource>();
        DebugBuild.Log($"{sources.Count}------------暂停播放所有音频------------{_isNeedAutoPause}");
        manualPause = manual;
        foreach (var source in sources)
            if (all || Instance == null || source != Instance.audioSource) source.Pitch = 0;
    }

    public static void UnPauseAll(bool manual = true)
    {
        if (_isNeedAutoPause && (!manualPause || manual)) ForceUnPauseAll();
    }

    public static void ForceUnPauseAll()
    {
        var sources = SceneObject.All<AudioSource>();
        DebugBuild.Log($"{sources.Count}------------恢复所有音频------------{_isNeedAutoPause}---{DataPrefs.isNeedApplicationPause}");
        manualPause = false;
        foreach (var source in sources) source.Pitch = 1;
    }

    /// <summary>Says and shows that there would be more with a network, in Chinese only.</summary>
    public static void PlayLostWiFiAudio(bool isWelcomeRe = false)
    {
        if (WelcomeSceneAudio.NoNetwork(BasicEntryInternalExt.GetLanguage()) is not { } toast) return;
        _ = Present;
        if (noWifiTip is { IsDestroyed: false, IsPlaying: true }) return;
        if (noWifiTip == null) noWifiTip = new SceneObject("NoWifiTipAudio").Add<AudioSource>();
        if (Resources.Load<AudioClip>(isWelcomeRe ? "Audios/nowifi_we_re" : "Audios/这里还有好多好玩的") is { } clip)
        {
            noWifiTip.Volume = 1;
            noWifiTip.Play(clip);
        }
        Toast.Show(toast, 2);
    }

    /// <summary>The app left the screen, or is back.</summary>
    public void OnApplicationPause(bool pauseStatus)
    {
        Log.Error($"_isOnApplicationPause:{_isOnApplicationPause}------pauseStatus:{pauseStatus}-------DataPrefs.isPauseApp:{DataPrefs.isPauseApp}---isNeedApplicationPause:{DataPrefs.isNeedApplicationPause}");
        if (!_isOnApplicationPause || !DataPrefs.isNeedApplicationPause) return;
        if (pauseStatus) PauseAll(manual: false);
        else if (!DataPrefs.isPauseApp) UnPauseAll(manual: false);
    }

    /// <summary>The host holds the app, or lets it go on. Called by name.</summary>
    public void OnNativePause(bool pauseStatus)
    {
        Log.Error($"---测home--所有音频--OnNativePause:{pauseStatus}---isNeedApplicationPause:{DataPrefs.isNeedApplicationPause}");
        if (!DataPrefs.isNeedApplicationPause) return;
        DataPrefs.isPauseApp = pauseStatus;
        if (pauseStatus) return;
        UnPauseAll(manual: false);
        DataPrefs.NativeResumeAction?.Invoke();
    }

    protected override void OnCreated()
    {
        Instance = this;
        audioSource = Object.GetOrAdd<AudioSource>();
    }

    protected override void OnPaused(bool paused) => OnApplicationPause(paused);
}
