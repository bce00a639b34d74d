/*
 * Runs a list of start-up steps from top to bottom, each in its own try. Some steps set static
 * hooks, such as the localizer, the audio loader and the settings provider; others create objects
 * below the one that LmProductEntry keeps. Steps are independent delegates, so a later one must
 * not count on an earlier one having succeeded.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Yiro.Internal;

namespace Lumetto.Product;

/// <summary>Wires the shell up, before everything else of the app. A step that fails is logged and costs only itself.</summary>
[YiroExecutionOrder(-1000)]
public class LmProductIntializerInternal : IAppInitializer
{
    /// <summary>
    /// The first use creates the kept object; later ones get the same.
    /// </summary>
    static Transform Global => LmProductEntry.Ins.GlobalObj.Transform;

    public void Initialize()
    {
        Log.Info("LmProductIntializerInternal 被执行到了!");
        // Only builds the delegates; nothing in them runs until the loop. For the Google bundles
        // both the host and GoogleBundleEnabled must agree, and no answer from the host counts as
        // no.
        Action[] steps =
        [
            static () => Localizer.SetLocalier(new LumoLocalizer()),
            static () => LmAudio.Init(new ResourceAudioLoader()),
            static () => AppSettings.PersistProvider = new LmProductAppSettingsPersistantProvider(),
            static () => Window.KeepsDisplayOn = true,
            static () => AssetBundleManager.EnableGoogleBundle =
                OpenProtocol.InvokeDirectly("util/supportBundle", null)?.To<bool>() == true && GoogleBundleExtension.GoogleBundleEnabled(),
            static () => new SceneObject("AndroidEscape", Global).Add<LumoAndroidEscapeController>(),
            static () => ResourcesManager.LoadPattern = SceneResourcesManager.LoadPattern = new LoadPattern(emLoadPattern.All), // content lies in both places
            static () => DownloadSoundManager.LanguageHelper = new DownLoadSoundHelper(),
            static () => GoogleBundleExtension.Helper = new GoogleBundleExtensionHelper(),
            static () => _ = GlobalSceneObject.Present, // scripts wait on it
            AddReceiver,
            static () => new SceneObject("CrashReporter", Global).Add<LmCrashReportScript>(),
            static () => LumoChannelHelper.AddOpenProtocol(static url => OpenProtocol.InvokeSuccess(url, null, out var data) ? data : null),
        ];
        foreach (var step in steps)
        {
            // Constructors called within a step are covered too, so a failing LumoLocalizer, for
            // instance, still lets the audio start.
            try { step(); }
            catch (Exception error) { Log.Exception(error); }
        }
        Log.Info("LmProductIntializerInternal 执行完成!");
    }

    static void AddReceiver()
    {
        // An object that already has this name is used again instead of getting a double, and is
        // moved below the kept one either way.
        var receiver = SceneObject.Find(NativeMessageHandlerConsts.GAME_OBJECT_NAME) ?? new(NativeMessageHandlerConsts.GAME_OBJECT_NAME);
        receiver.Add<NativePluginEventHandler>();
        receiver.Transform.SetParent(Global);
    }
}
