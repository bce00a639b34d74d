using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>One triangle of a mesh in the world, as the physics library wants to see a shape.</summary>
readonly struct MeshTriangle(Vector3 a, Vector3 b, Vector3 c) : ISupportMappable
{
    readonly JVector a = a.ToJitter(), b = b.ToJitter(), c = c.ToJitter();

    public void SupportMap(in JVector direction, out JVector result)
    {
        float toA = JVector.Dot(a, direction), toB = JVector.Dot(b, direction), toC = JVector.Dot(c, direction);
        result = toA >= toB && toA >= toC ? a : toB >= toC ? b : c;
    }

    public void GetCenter(out JVector point) => point = (a + b + c) * (1 / 3f);
}
