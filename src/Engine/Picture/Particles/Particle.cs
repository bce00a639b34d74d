namespace Engine;

/// <summary>One of many small flat pictures in the air.</summary>
struct Particle
{
    public Vector3 Position, Velocity, Axis;
    public float Age, Life, Size, Angle, Spin, FirstFrame;
    public Color Color;
}
