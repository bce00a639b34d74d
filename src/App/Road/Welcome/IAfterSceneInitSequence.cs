namespace Lumetto.Product;

/// <summary>A step that scripts want to run once the home scene is up.</summary>
public interface IAfterSceneInitSequence : IDisposable
{
    int Order { get; }
    bool IsInitComplete { get; }
    void StartInitSequence();
}
