namespace Lumetto.Product.SuperApp;

/// <summary>The engine's clock, and its news of the app.</summary>
public interface ISelfADWatchDog
{
    /// <summary>Seconds that the app has been in front since its start.</summary>
    float UpTime { get; }
    DateTime CurrentTime { get; }
    event Action<bool>? AppPause;
    event Action? AppQuit;
}
