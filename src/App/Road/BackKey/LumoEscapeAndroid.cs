/*
 * Answers a back press that no listener has claimed with the closing advertisement, and at start
 * hands the configured app key to the host's shared preferences.
 */
using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The back key asks whether to leave the app.</summary>
public class LumoEscapeAndroid : LumoEscapeModuleBase
{
    const string SUPER_APP_ESCAPE_KEY = "super_app_selfad_target_and";

    public override void OnEscapeClick() => LumoAndroid.ShowClosingAdvertisement();

    protected override void OnStarted()
    {
        string? appKey = YiroCfg.App.GetString(SUPER_APP_ESCAPE_KEY);
        YLog.Info("super-app-escape:", appKey is not null);
        if (appKey is null) return;
        // The preference holds text, so the object is serialized first.
        string value = LmJson.Serialize(new { appKey, @params = "" });
        OpenProtocol.InvokeDirectly("base/setSharedPreferences", new { key = "back_panel_and_elect_app_data", value });
    }
}
