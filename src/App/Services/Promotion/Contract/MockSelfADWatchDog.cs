namespace Lumetto.Product.SuperApp;

/// <summary>The same for the clock, and for leaving the app.</summary>
public class MockSelfADWatchDog : ISelfADWatchDog
{
    public event Action<bool>? AppPause;
    public event Action? AppQuit;

    public float UpTime { get; set; }
    public DateTime CurrentTime { get; set; }

    public void Pause(bool pauseState) => AppPause?.Invoke(pauseState);
    public void Quit() => AppQuit?.Invoke();
}
