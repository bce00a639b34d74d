namespace Studio;

/// <summary>A drawing on the plane x = 0, pushed through everything to its left and right.</summary>
sealed class Through : Shape
{
    readonly Shape drawing;

    public Through(Shape drawing)
    {
        this.drawing = drawing;
        (Low, High) = (drawing.Low with { X = -100 }, drawing.High with { X = 100 });
    }

    public override float Distance(Vector3 point) => drawing.Distance(point with { X = 0 });

    public override Vector3 Color(Vector3 point) => drawing.Color(point with { X = 0 });
}
