using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>
/// The older way to the host's advertisement for older children: every few minutes of play, and when the child is back at
/// home. Only one edition has it, and only where <see cref="ShowInsertAD"/> is switched off.
/// </summary>
public class ShowNativeAD : Component
{
    /// <summary>Seconds of game time.</summary>
    public const float AD_TIME = 240;
    const int youngest = 4;

    static ShowNativeAD? instance;

    /// <summary>The child is too young for those during play.</summary>
    public static bool NoPlayingAD;

    bool noNativeAd, isA005, isBanNativeEditorV2, isPlaying;

    /// <summary>The next arrival at home passes without one.</summary>
    bool isAlreadyShowADinGameScene = true;
    float currentTime;

    public static ShowNativeAD Instance
    {
        get
        {
            if (instance != null) return instance;
            Log.Info("==========Init ad");
            instance = new SceneObject("[ShowNativeAD]").Add<ShowNativeAD>();
            instance.Object.Keep();
            return instance;
        }
    }

    /// <summary>The child is at home.</summary>
    public void DelayInvoke()
    {
        isPlaying = false;
        this.InvokeWaitForSeconds(ShowOlderAgeNativeIsBegin, 1);
    }

    /// <summary>The child has gone to play.</summary>
    public void ResetAgeAdTimeEndWel()
    {
        isPlaying = true;
        ResetAgeAdTime();
    }

    public void ResetAgeAdTime() => currentTime = Time.Now;

    public void ShowOlderAgeNative()
    {
        if (isBanNativeEditorV2) LumoAndroid.ShowOlderAgeNative();
    }

    public void ShowOlderAgeNativeIsPlaying()
    {
        if (noNativeAd || !isA005 || !isPlaying) return;
        ResetAgeAdTime();
        isAlreadyShowADinGameScene = true;
        ShowOlderAgeNative();
        Log.Info("=========ShowOlderAgeNative==");
    }

    public void ShowOlderAgeNativeIsBegin()
    {
        if (noNativeAd || !isA005 || isPlaying) return;
        if (isAlreadyShowADinGameScene)
        {
            isAlreadyShowADinGameScene = false;
            return;
        }
        ShowOlderAgeNative();
        Log.Info("=========ShowOlderAgeNative==");
    }

    protected override void OnCreated()
    {
        noNativeAd = YiroCfg.App.NoNativeAd();
        isBanNativeEditorV2 = YiroCfg.App.DisableNativeADV2();
        isA005 = BasicEntryInternalExt.Channel() == LumoChannel.A005;
        NoPlayingAD = LumoAndroid.GetAppAge() < youngest;
        ResetAgeAdTime();
        Enabled = !noNativeAd && isA005;
        if (isA005) Log.Info("======================A005");
        Log.Info("ShowNativeAd.noNativeAd:" + noNativeAd);
        Log.Info("ShowNativeAd.NoPlayingAD:" + NoPlayingAD);
        Log.Info("ShowNativeAd.isA005:" + isA005);
        Log.Info("-----Native1---isBanNativeV2" + isBanNativeEditorV2);
    }

    protected override void OnFrame()
    {
        if (isPlaying && !NoPlayingAD && Time.Now - currentTime > AD_TIME) ShowOlderAgeNativeIsPlaying();
    }
}
