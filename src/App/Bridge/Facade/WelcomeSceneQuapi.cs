namespace Lumetto.Product;

/// <summary>The welcome of the home scene as scripts reach it, by name.</summary>
public static class WelcomeSceneQuapi
{
    public static void Enter() => LmProductAppControl.Ins.StartWelcomeScene();
    public static void Leave() => LmProductAppControl.Ins.EndWelcomeScene();
    public static void CloseSplashScreen() => LmProductAppControl.Ins.CloseSplashScreen();
    public static void StartSplashScreen() => LumoAndroid.CallStatic("startSplash");
    public static void Skip() => LmProductAppControl.Ins.Skip();
}
