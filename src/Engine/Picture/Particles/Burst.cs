namespace Engine;

/// <summary>Particles that come at once, some seconds after the start of each round.</summary>
public record struct Burst(float At, int Count)
{
    public float At = At;
    public int Count = Count;
}
