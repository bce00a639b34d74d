namespace Engine;

/// <summary>What handlers of the user interface are told.</summary>
public class UiEvent
{
    /// <summary>The object whose handlers are being called.</summary>
    public SceneObject? Receiver { get; internal set; }
}
