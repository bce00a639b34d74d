namespace Engine;

/// <summary>Something a routine can yield and wait for. It is asked each frame; one that is over already holds nobody up.</summary>
public interface IWaitable
{
    bool IsOver { get; }
}
