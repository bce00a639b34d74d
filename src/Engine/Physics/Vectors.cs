using Jitter2.LinearMath;

namespace Engine;

/// <summary>Between our vectors and those of the physics library, which mean the same.</summary>
static class Vectors
{
    public static JVector ToJitter(this Vector3 vector) => new(vector.X, vector.Y, vector.Z);
    public static JQuaternion ToJitter(this Quaternion turn) => new(turn.X, turn.Y, turn.Z, turn.W);
    public static Vector3 ToNumerics(this JVector vector) => new(vector.X, vector.Y, vector.Z);
    public static Quaternion ToNumerics(this JQuaternion turn) => new(turn.X, turn.Y, turn.Z, turn.W);
}
