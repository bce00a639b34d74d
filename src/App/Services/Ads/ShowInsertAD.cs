using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>
/// Asks the host for its advertisement for older children at moments when nothing is played, such as a change of scenes.
/// Only international editions have it.
/// </summary>
public class ShowInsertAD : Component
{
    static ShowInsertAD? instance;

    /// <summary>The child has just arrived at home, so the next moment passes without one.</summary>
    public bool isWelcomeEntry;

    bool noNativeAd, isInternational, isBanNativeEditorV2;

    public static ShowInsertAD Instance
    {
        get
        {
            if (instance != null) return instance;
            Log.Info("==========Init Insert Ad V2======");
            instance = new SceneObject("[ShowInsertADV2]").Add<ShowInsertAD>();
            instance.Object.Keep();
            return instance;
        }
    }

    public void SetIsWelcomeEntry(bool isEntry) => isWelcomeEntry = isEntry;
    public void ResetEntryState() => isWelcomeEntry = false;

    public void BeginShowInsertAD()
    {
        if (isBanNativeEditorV2) return;
        if (isWelcomeEntry)
        {
            isWelcomeEntry = false;
            return;
        }
        Log.Info("--------------------Loading Native AD V2-----------------");
        if (noNativeAd || !isInternational) return;
        Log.Info("--------------------Play Native AD  V2 Succeed-----------------------");
        LumoAndroid.ShowOlderAgeNative();
    }

    protected override void OnCreated()
    {
        noNativeAd = YiroCfg.App.NoNativeAd();
        isBanNativeEditorV2 = YiroCfg.App.DisableNativeADV2();
        isInternational = LumoChannelHelper.IsInternationalChannel(BasicEntryInternalExt.Channel());
        if (isInternational) Log.Info("======================A005");
        Log.Info("ShowNativeAd.noNativeAd:" + noNativeAd);
        Log.Info("ShowNativeAd.isA005:" + isInternational);
        Log.Info("-----Native2---isBanNativeV2" + isBanNativeEditorV2);
    }
}
