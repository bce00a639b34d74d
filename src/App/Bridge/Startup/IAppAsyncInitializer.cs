namespace Lumetto.Yiro;

/// <summary>A step of the start-up that goes on over several frames. The home scene waits for it.</summary>
public interface IAppAsyncInitializer
{
    /// <summary>It has ended, well or not. Asked once a frame.</summary>
    bool Done { get; }

    void Initialize();
}
