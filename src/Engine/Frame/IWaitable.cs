namespace Engine;

/// <summary>Something a routine can yield and wait for. It is asked each frame; if it is over already, the routine goes on at once.</summary>
public interface IWaitable
{
    bool IsOver { get; }
}
