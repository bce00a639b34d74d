/*
 * Places a shape by taking each point back into the shape's own space and asking there. Only the
 * box is carried forward, once, in the constructor.
 */
namespace Studio;

/// <summary>A shape scaled, turned and moved, in this order.</summary>
sealed class Placed : Shape
{
    readonly Shape shape;
    readonly Vector3 offset;
    readonly Quaternion back;
    readonly float scale;

    public Placed(Shape shape, Vector3 offset, Quaternion turn, float scale)
    {
        this.shape = shape;
        this.offset = offset;
        this.scale = scale;
        // The conjugate undoes a turn only if the quaternion has unit length.
        back = Quaternion.Conjugate(turn);
        Vector3 low = new(float.MaxValue), high = new(float.MinValue);
        // A turned box no longer lies along the axes, so the new one encloses all eight turned
        // corners; the bits of i pick low or high for x, y and z.
        for (int i = 0; i < 8; i++)
        {
            var corner = new Vector3((i & 1) == 0 ? shape.Low.X : shape.High.X, (i & 2) == 0 ? shape.Low.Y : shape.High.Y,
                (i & 4) == 0 ? shape.Low.Z : shape.High.Z);
            corner = Vector3.Transform(corner * scale, turn) + offset;
            (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
        }
        (Low, High) = (low, high);
    }

    /// <summary>
    /// The answer is in the shape's own units: at scale 2, a distance of 0.5 there is 1 here.
    /// </summary>
    public override float Distance(Vector3 point) => shape.Distance(Back(point)) * scale;

    public override Vector3 Color(Vector3 point) => shape.Color(Back(point));

    public override void Weigh(Vector3 point, float share, string bone, Dictionary<string, float> bones) =>
        shape.Weigh(Back(point), share, bone, bones);

    /// <summary>
    /// Undoes move, turn and scale in the reverse of the order in which they were applied. Scale
    /// must not be 0.
    /// </summary>
    Vector3 Back(Vector3 point) => Vector3.Transform(point - offset, back) / scale;
}
