namespace Engine;

/// <summary>The data that handlers of the user interface get.</summary>
public class UiEvent
{
    /// <summary>The object whose handlers are being called.</summary>
    public SceneObject? Receiver { get; internal set; }
}
