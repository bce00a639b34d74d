namespace Meadow;

/// <summary>Hops where it is told.</summary>
public sealed class Frog : Component
{
    public float Height = 1;

    public Tween HopTo(Vector3 place) => Transform.JumpTo(place, Height, 0.5f);
}
