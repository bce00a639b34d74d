using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Tells the host where the child is: behind its splash, on the home scene, or in a game.</summary>
public class LmProductAppControl : LazyEasyAccess<LmProductAppControl>
{
    /// <summary>The host hasn't yet been told of the first arrival.</summary>
    static bool firstTimeAccess = true;
    static bool splashScreenClosed;

    uint? entering;

    /// <summary>The child is on the home scene, or the host is about to hear of it.</summary>
    public bool WelcomeSceneStarted { get; private set; }

    public void CloseSplashScreen()
    {
        if (!firstTimeAccess) return;
        LumoAndroid.CallStatic("intoGame");
        splashScreenClosed = true;
    }

    public void StartWelcomeScene() => StartWelcomeScene(Enter());

    [Obsolete("The options aren't read any more")]
    public void StartWelcomeScene(LmProductWelcomeSceneOptions options) => StartWelcomeScene();

    public void Show() => StartWelcomeScene();
    public void Skip() => StartWelcomeScene(EnterAndLeave());
    public void Hide() => EndWelcomeScene();

    public void EndWelcomeScene()
    {
        if (!WelcomeSceneStarted) return;
        WelcomeSceneStarted = false;
        if (entering is { } routine) EasyCoroutine.Ins.StopCoroutine(routine);
        entering = null;
        LumoAndroid.CallStatic("intoGame");
        OpenProtocol.InvokeDirectly("business/removeWelcomeUI", null);
        Log.Info("EndWelcomeScene");
        ShowNativeAD.Instance.ResetAgeAdTimeEndWel();
    }

    void StartWelcomeScene(IEnumerator steps)
    {
        if (WelcomeSceneStarted) return;
        WelcomeSceneStarted = true;
        entering = EasyCoroutine.Ins.StartCoroutine(Run(steps));
    }

    IEnumerator Run(IEnumerator steps)
    {
        yield return steps;
        entering = null; // its number may pass to another routine now
    }

    IEnumerator Enter()
    {
        Log.Info("StartWelcomeSceneCoroutine");
        bool isClosed;
        do
        {
            isClosed = splashScreenClosed;
            yield return null;
        }
        while (!isClosed);
        if (firstTimeAccess)
        {
            LumoAndroid.CallStatic("initHomePage");
            firstTimeAccess = false;
            Log.Info("StartWelcomeScene 0");
        }
        else
        {
            LumoAndroid.CallStatic("goBackToHomePage");
            OpenProtocol.InvokeDirectly("business/addWelcomeUI", null);
            Log.Info("StartWelcomeScene 1");
        }
        ShowInsertAD.Instance.isWelcomeEntry = true;
        ShowNativeAD.Instance.DelayInvoke();
    }

    IEnumerator EnterAndLeave()
    {
        yield return Enter();
        yield return null;
        EndWelcomeScene();
    }
}
