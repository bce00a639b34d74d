namespace Studio;

/// <summary>A simple shape of one colour.</summary>
public abstract class Lump(int color) : Shape
{
    readonly Vector3 paint = Paint.Rgb(color);

    public override Vector3 Color(Vector3 point) => paint;
}
