namespace Engine;

/// <summary>A finger on the screen, or the pressed mouse, in this frame.</summary>
/// <param name="Finger">The first is 0. It keeps its number until it is lifted.</param>
/// <param name="Position">In screen units from the bottom left.</param>
/// <param name="Delta">Its way since the last frame.</param>
/// <param name="TapCount">2 when it came down quickly where it was lifted before, and so on.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Delta, int TapCount);
