namespace Engine;

/// <summary>A box along the axes, by its smallest and largest corner.</summary>
public readonly record struct Bounds(Vector3 Low, Vector3 High)
{
    public Vector3 Center => (Low + High) / 2;
    public Vector3 Size => High - Low;

    public static Bounds Around(Vector3 center, Vector3 size) => new(center - size / 2, center + size / 2);

    public Bounds With(Vector3 point) => new(Vector3.Min(Low, point), Vector3.Max(High, point));
    public Bounds With(Bounds other) => new(Vector3.Min(Low, other.Low), Vector3.Max(High, other.High));
    public bool Contains(Vector3 point) => Vector3.Clamp(point, Low, High) == point;

    /// <summary>The box around this one after it was moved, turned and scaled.</summary>
    public Bounds Through(in Matrix4x4 matrix)
    {
        var half = Size / 2;
        var center = Vector3.Transform(Center, matrix);
        var reach = Vector3.Abs(new(matrix.M11, matrix.M12, matrix.M13)) * half.X
            + Vector3.Abs(new(matrix.M21, matrix.M22, matrix.M23)) * half.Y
            + Vector3.Abs(new(matrix.M31, matrix.M32, matrix.M33)) * half.Z;
        return new(center - reach, center + reach);
    }
}
