using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>
/// Receives the host's events: the engine calls the method that is named like the event. Its object lives as long as
/// the app.
/// </summary>
public partial class NativePluginEventHandler : BehaviourSingleton<NativePluginEventHandler>
{
    public const string ACTION_SCREEN_ON = "android.intent.action.SCREEN_ON";
    public const string ACTION_SCREEN_OFF = "android.intent.action.SCREEN_OFF";
    public const string ACTION_USER_PRESENT = "android.intent.action.USER_PRESENT";

    static readonly Service rewardVideo = new("Lumetto.Product.PluginRewardVideo");
    static readonly Service account = new("Lumetto.Product.PluginLumettoCenter");

    public event Action<string>? OnCloseUpdateBabyInfoDialog;
    public event Action<string>? OnLumettoUpdate;

    // What the host has closed. The code that waits for it resets it.
    public static bool IsCloseRecomendView { get; set; }
    public static bool IsCloseVideoAd { get; set; }
    public static bool IsCloseAdPlane { get; set; }

    /// <summary>Runs when the app ends.</summary>
    public static Action? OnComplete { get; set; }

    /// <summary>Runs when a film of the host's has ended.</summary>
    public static Action? OnMoviceComplete { get; set; }

    // ---- pause and sound ----

    /// <summary>A question of the host's covers the app, or its window is left.</summary>
    public static bool IsHeld { get => Time.IsHeld; private set => Time.IsHeld = value; }

    /// <summary>The game had stopped its clock itself before the pause, and goes on standing still afterwards.</summary>
    static bool wasStill;

    /// <summary>For a place that begins: its time runs, though only once a pause is over that holds it.</summary>
    public static void StartTime()
    {
        wasStill = false;
        if (!IsHeld) Time.Scale = 1;
    }

    public void pause()
    {
        if (!IsHeld) wasStill = Time.Scale == 0;
        Time.Scale = 0;
        LmAudio.SetMuteAll(true);
        Hold(true);
    }

    public void resume()
    {
        if (!IsHeld || !wasStill) Time.Scale = 1;
        LmAudio.SetMuteAll(false);
        Hold(false);
    }

    /// <summary>Tells every active object that has a method for it, scripts' among them.</summary>
    static void Hold(bool held)
    {
        if (IsHeld == held) return;
        IsHeld = held;
        foreach (var thing in SceneObject.Everything())
            if (thing.ActiveInScene) thing.Send("OnNativePause", held);
    }

    public void closeDeveloperView() => resume();
    public void nativeNotification() => LmAudio.SetMuteAll(false);
    public void onOnlineMVPlayerClose() => LmAudio.SetMuteAll(false);
    public void removeUnused() => Resources.UnloadUnused();

    // ---- the start ----

    public void END_SPLASH()
    {
        Log.Info("END_SPLASH");
        if (SceneObject.First<LmInitScene>() is { } first) first.EndInitScene();
        else Log.Info("LmInitScene object is null");
    }

    public void WELCOME_UI_CORVO_CALLBACK()
    {
        Log.Info("WELCOME_UI_CORVO_CALLBACK0");
        var train = new Service("Lumetto.Product.CorvoTrain.CorvoTrain");
        if (!train.Exists) return;
        train.Tell("Enter");
        Log.Info("WELCOME_UI_CORVO_CALLBACK1");
    }

    // ---- what the host has closed or ended ----

    public void closeRecommendView(string _) => IsCloseRecomendView = true;
    public void CloseAdPlane(string _) => IsCloseAdPlane = true;
    public void CLOSE_AD_CALLBACK(string _) => IsCloseVideoAd = true;
    public void VUNGLE_COMPLETE(string _) => IsCloseVideoAd = true;
    public void CLS_NAD_IMG(string _) => IsCloseVideoAd = true;

    public void PLAY_MOVIE_CALLBACK(string result)
    {
        if (result is "0" or "1") OnMoviceComplete?.Invoke();
    }

    public void productViewControllerDidFinish()
    {
        NativeEntry.Ins.showAppStoreFinishAction.Tell(); // the game stands still until then
        resume();
    }

    public void productViewControllerFailure(string description) => Log.Error(description);
    public void CLOSE_UPDATEBABYINFODIALOG_CALLBACK(string info) => OnCloseUpdateBabyInfoDialog?.Invoke(info);

    public void LUMETTOUPDATE_CALLBACK(string result)
    {
        Log.Info("LUMETTOUPDATE_CALLBACK");
        OnLumettoUpdate?.Invoke(result);
    }

    // ---- answers to questions to the host ----

    public void VERIFY_CALLBACK(string result) => LmNativeEvent.Ins.DoVerifyCallback(result);
    public void REWARD_INCENTIVE_VIDEO_BACK(string result) => rewardVideo.Tell("NativeCallback", result);
    public void REWARD_CALLBACK_CLOSE_NAME(string _) => rewardVideo.Tell("NativeCallback", "callback");
    public void PARENT_CENTER_USER_INFO_CHANGE_CALLBACK(string state) => account.Tell("UserStateUpdate", state);
    public void LoginCallback(string result) => account.Tell("LoginCall", result);
    public void UpdateAccountData(string data) => account.Tell("UserAccountDataUpdate", data);

    public void PARENT_CENTER_USER_CHANGE_CALLBACK(string result)
    {
        YLog.Info("家长中心登录信息改变");
        new Service("Lumetto.Product.PluginGameCenterExt").Tell("ReadLoginStat");
        new Service("Lumetto.Product.PluginGameCenter").Tell("UserCallback", result);
    }

    // ---- events that the app knows and has no use for ----

    public void productViewControllerSuccess() { }
    public void onReceiveMemoryWarrning() { }
    public void onReceive(string action) { }
    public void PHOTOGRAPH_CALLBACK(string result) { }
    public void OPEN_ALBUM_CALLBACK(string result) { }
    public void UNINSTALL_CALLBACK(string result) { }

    // ---- the app's own life ----

    protected override void OnPaused(bool paused)
    {
        if (!paused) new Service("Lumetto.Product.Analytics").Tell("ReSubmitActivateView");
    }

    protected override void OnQuit()
    {
        Log.Info("Application is Quiting!!!");
        OnComplete?.Invoke();
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        Log.Info("OnLevelWasLoaded:" + scene.BuildIndex);
        Resources.UnloadUnused(); // and its memory, beside the game: the child should see the new scene at once
    }
}
