namespace Engine;

/// <summary>Where a finger or the mouse is in this frame.</summary>
/// <param name="Pointer">The mouse and the first finger are 0.</param>
/// <param name="Phase">A touch that both began and ended within the frame comes as two samples.</param>
/// <param name="Position">In screen units from the bottom left.</param>
/// <param name="Scroll">Steps of the wheel: x to the right, y up.</param>
public readonly record struct PointerSample(int Pointer, PointerPhase Phase, Vector2 Position, Vector2 Scroll = default)
{
    /// <summary>It vanishes when it goes up, instead of staying above what it pressed.</summary>
    public bool IsTouch { get; init; }
}
