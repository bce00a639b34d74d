namespace Engine;

/// <summary>A step with the direction keys.</summary>
public sealed class AxisEvent : UiEvent
{
    /// <summary>One unit to the left, right, up or down.</summary>
    public Vector2 Direction { get; internal set; }
}
