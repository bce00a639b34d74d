using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>
/// Runs the first scene. The home scene follows as soon as three things hold, in any order: it is loaded, the app's
/// services are up, and the host's splash has ended.
/// </summary>
public class LmInitScene : Component
{
    const int NextScene = 1;

    SceneLoad? asyncOp;
    bool initSceneCanEnd;

    /// <summary>The host's splash has ended.</summary>
    public void EndInitScene()
    {
        initSceneCanEnd = true;
        GoogleVoiceDownload.GetVoiceAssetBundle();
    }

    public bool IsAbleToJumpNextScene() => (YiroCfg.App.ManualInitialize() || AppInitializer.Initialized) && initSceneCanEnd;

    protected override void OnCreated()
    {
        Log.Info("startSplash");
        LumoAndroid.CallStatic("startSplash");
        AppInitializer.Initialize();
    }

    protected override void OnStarted()
    {
        asyncOp = Scenes.LoadInBackground(NextScene);
        if (asyncOp is null)
        {
            TellFailure(NextScene);
            return;
        }
        asyncOp.AllowActivation = false;
        StartRoutine(WaitForAll(asyncOp));
    }

    IEnumerator WaitForAll(SceneLoad next)
    {
        while (next.Progress < Scenes.HeldProgress) yield return null;
        Log.Info("Scene Preparation Complete");
        Log.Info("Waiting For AppInitalizer to Complete");
        while (!IsAbleToJumpNextScene()) yield return null;
        Log.Info("AppInitalizer is Completed, Changing to Next Scene");
        next.AllowActivation = true;
        // The new scene ends this one and the routine with it. Who comes past here is left alone.
        yield return next;
        TellFailure(NextScene);
    }

    /// <summary>Without the first scene or home there is nothing to play, so the only way on is out.</summary>
    public static void TellFailure(int scene)
    {
        string name = scene < Scenes.Build.Count ? Scenes.Build[scene].Name : $"{scene}";
        Log.Error($"The next scene can't be loaded: {name}");
        bool isChinese = BasicEntryInternalExt.IsLanguageKindofChinese();
        AlertView.ShowAlert(
            isChinese ? "打不开啦" : "Something is missing",
            isChinese ? "游戏内容不完整，请重新安装。" : "Parts of the game can't be read. Please install it again.",
            isChinese ? "确定" : "OK", "", _ => MainThread.Post(() =>
            {
                if (Scenes.Active.BuildIndex != scene) Game.Quit(); // it may have come after all
            }));
    }
}
