namespace Lumetto.Yiro;

/// <summary>Answers whether the pointer went in a wanted direction between two moments.</summary>
public class MouseSlideDetector
{
    Vector2 startMouse;
    float dirAngle;

    /// <summary>Degrees by which the way may differ to either side.</summary>
    public float AngleTolerance { get; set; } = 45;

    /// <summary>As a share of the way from the middle of the screen to its edge in that direction.</summary>
    public float MinSlideLength { get; set; } = 0.1f;
    public bool Started { get; private set; }

    public void Start(Vector3 direction)
    {
        startMouse = Input.MousePosition;
        dirAngle = float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
        Started = true;
    }

    public bool Stop()
    {
        Started = false;
        var way = Input.MousePosition - startMouse;
        float length = way.Length();
        if (length == 0) return false;
        float reach = MathF.Min(Screen.Width * length / MathF.Abs(way.X), Screen.Height * length / MathF.Abs(way.Y)) / 2;
        float apart = MathF.Abs(float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - dirAngle);
        return length >= reach * MinSlideLength && MathF.Min(apart, 360 - apart) < AngleTolerance;
    }
}
