namespace Studio;

/// <summary>A thin coat of clay on a part of another shape, without that shape itself.</summary>
sealed class Layer : Lump
{
    readonly Shape shape, where;
    readonly float thickness;

    public Layer(Shape shape, Shape where, float thickness, int color) : base(color)
    {
        this.shape = shape;
        this.where = where;
        this.thickness = thickness;
        var rim = new Vector3(thickness);
        (Low, High) = (Vector3.Max(shape.Low - rim, where.Low), Vector3.Min(shape.High + rim, where.High));
    }

    public override float Distance(Vector3 point)
    {
        float coat = shape.Distance(point);
        // Some clay below the surface keeps it closed; the head hides it.
        coat = MathF.Max(coat - thickness, -coat - 4 * thickness);
        float inside = where.Distance(point), round = thickness;
        return MathF.Min(MathF.Max(coat, inside) + round, 0)
            + new Vector2(MathF.Max(coat + round, 0), MathF.Max(inside + round, 0)).Length() - round;
    }
}
