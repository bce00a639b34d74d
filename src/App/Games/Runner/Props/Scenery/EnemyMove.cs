/*
 * Moves an object past a fixed list of points, blending its velocity towards the next one in each
 * frame. OnStarted copies the world positions of the children of pa, so later moves of those
 * children have no effect. OnFrame does nothing more once the last point is reached, or if there
 * are none.
 */
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>Steers along the children of an object, one after the other, and stops at the last.</summary>
public class EnemyMove : Component
{
    public List<Vector3> EnemyMovePoints = [];
    public List<Transform> ppp = [];
    public float speed = 0.5f, mass = 1, Radius = 10;
    public bool isLoop = true, isleft = true;
    public Vector3 offset;
    [NotAuthored] public float curSpeed;
    [NotAuthored] public int curPointIndex, pointsLenth;
    [NotAuthored] public Vector3 targetPoint, velocity;
    [NotAuthored] public Vector3[] points = [];
    public Transform pa = null!;
    public float smooth;

    public float Length => points.Length;

    protected override void OnStarted()
    {
        ppp = [.. pa.Children];
        EnemyMovePoints = ppp.ConvertAll(static point => point.Position);
        points = [.. EnemyMovePoints];
        (curPointIndex, pointsLenth) = (0, points.Length);
        velocity = Transform.Forward;
    }

    protected override void OnFrame()
    {
        if (curPointIndex >= pointsLenth) return;
        curSpeed = speed + Time.Delta;
        targetPoint = points[curPointIndex];
        if (Vector3.Distance(Transform.Position, targetPoint) < Radius && ++curPointIndex >= pointsLenth) return;
        // Mass damps the change: at 1 the new velocity is taken over whole, at 4 only a quarter of
        // the difference is added per frame.
        velocity += (LanePath.Unit(targetPoint - Transform.Position) * curSpeed - velocity) / mass;
        Transform.Position += velocity;
        // A zero velocity has no direction to look in.
        if (velocity != default)
            Transform.Rotation = Quaternion.Slerp(Transform.Rotation, Quaternion.Looking(velocity, Vector3.UnitY), Math.Clamp(Time.Delta * smooth, 0, 1));
    }
}
