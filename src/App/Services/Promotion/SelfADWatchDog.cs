using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

/// <summary>Measures how long the app has been in front, and tells the engine when it is left.</summary>
public class SelfADWatchDog : Component, ISelfADWatchDog
{
    /// <summary>Seconds that one frame can count. What is longer was a break, such as a laptop's sleep.</summary>
    const float longestFrame = 1;

    float uptime;

    public event Action<bool>? AppPause;
    public event Action? AppQuit;

    /// <summary>Takes the place of the true time in development builds that are configured so.</summary>
    public static float DebugUpTime { get; set; }

    public float UpTime => Yiro.Device.IsDevelopment && YiroCfg.App.GetInt("super_app_debug_selfad") == 2 ? DebugUpTime : uptime;
    public DateTime CurrentTime => Time.Date;

    protected override void OnStarted() => StartRoutine(HookBackKey());
    protected override void OnFrame() => uptime += MathF.Min(Time.RealDelta, longestFrame);
    protected override void OnPaused(bool paused) => AppPause?.Invoke(paused);
    protected override void OnQuit() => AppQuit?.Invoke();

    /// <summary>The key may end the app, so the time is recorded before it does anything.</summary>
    IEnumerator HookBackKey()
    {
        while (LumoAndroidEscapeController.CurrentInstance == null) yield return null;
        LumoAndroidEscapeController.CurrentInstance.AddExtraEscape(Object, static () => SelfAD.Ins?.RecordPlayTime());
    }
}
