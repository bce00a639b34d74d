using Lumetto.Product;

/// <summary>The app's services as scripts see them, group by group.</summary>
public static partial class QPA
{
    /// <summary>Tells the host that the child arrives at the home scene or leaves it.</summary>
    public static class Welcome
    {
        public static void Enter() => WelcomeSceneQuapi.Enter();
        public static void Leave() => WelcomeSceneQuapi.Leave();
        public static void CloseSplashScreen() => WelcomeSceneQuapi.CloseSplashScreen();
        public static void StartSplashScreen() => WelcomeSceneQuapi.StartSplashScreen();
        public static void Skip() => WelcomeSceneQuapi.Skip();
    }
}
