namespace Lumetto.Product;

/// <summary>Ends the host's splash when the scene has been drawn a few times.</summary>
public class LmWelcomeCloseSplashScreen : Component
{
    public int waitFrames = 2;

    protected override void OnLateFrame()
    {
        if (waitFrames < 0 || waitFrames-- > 0) return;
        LmProductAppControl.Ins.CloseSplashScreen();
        DestroyNow();
    }
}
