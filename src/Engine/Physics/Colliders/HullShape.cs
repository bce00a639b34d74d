/*
 * Answers collision queries from the points themselves, but takes mass, inertia and centre of mass
 * from their bounding box, which has volume even when the points are flat.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The convex hull of some points, which may well be flat.</summary>
sealed class HullShape : RigidBodyShape
{
    const int MostPoints = 200;

    readonly VertexSupportMap points;
    readonly TransformedShape box; // heavy like the hull, about

    /// <summary>
    /// Needs at least one corner, since the bounds start from the first.
    /// </summary>
    public HullShape(ReadOnlySpan<Vector3> corners)
    {
        var all = new JVector[corners.Length];
        for (int i = 0; i < all.Length; i++) all[i] = corners[i].ToJitter();
        // Above 200 points only a sample is kept for support queries; the box below still spans
        // all corners.
        points = all.Length <= MostPoints ? new(all) : new(ShapeHelper.SampleHull(all, 3));
        Vector3 low = corners[0], high = low;
        foreach (var corner in corners) (low, high) = (Vector3.Min(low, corner), Vector3.Max(high, corner));
        box = new(new BoxShape(Vector3.Max(high - low, new(1e-3f)).ToJitter()), ((low + high) / 2).ToJitter());
    }

    public override void SupportMap(in JVector direction, out JVector result) => points.SupportMap(direction, out result);
    public override void GetCenter(out JVector point) => points.GetCenter(out point);
    public override void CalculateMassInertia(out JSymmetricMatrix inertia, out JVector com, out float mass) =>
        box.CalculateMassInertia(out inertia, out com, out mass);
}
