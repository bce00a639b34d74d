namespace Lumetto.CodingTools;

/// <summary>Projections, signed angles and rotations of vectors.</summary>
public static class VectorMathTools
{
    /// <summary>The part of a vector that lies along another; nothing lies along no direction.</summary>
    public static Vector2 VectorProjection(Vector2 origin, Vector2 target) =>
        target == default ? default : Vector2.Dot(origin, target) * target / target.LengthSquared();
    public static Vector3 VectorProjection(Vector3 origin, Vector3 target) =>
        target == default ? default : Vector3.Dot(origin, target) * target / target.LengthSquared();

    /// <summary>The part of a vector that lies in the plane with that normal.</summary>
    public static Vector3 VectorProjectionSurface(Vector3 origin, Vector3 normal) => origin - VectorProjection(origin, normal);

    /// <summary>Degrees from one vector to the other, -180 to 180, positive when they turn about the axis.</summary>
    public static float GetVectorAngle(Vector3 origin, Vector3 target, Vector3 axis)
    {
        float sign = Vector3.Dot(Vector3.Cross(origin, target), axis) > 0 ? 1 : -1;
        if (origin == default || target == default) return 0;
        float cosine = Vector3.Dot(Vector3.Normalize(origin), Vector3.Normalize(target));
        return sign * float.RadiansToDegrees(MathF.Acos(Math.Clamp(cosine, -1, 1)));
    }

    /// <summary>The same as seen along the axis.</summary>
    public static float GetProjectionAngle(Vector3 origin, Vector3 target, Vector3 axis) =>
        GetVectorAngle(VectorProjectionSurface(origin, axis), VectorProjectionSurface(target, axis), axis);

    public static Quaternion GetOffsetByAngleAxis(Vector3 axis, float angle) =>
        axis == default ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), float.DegreesToRadians(angle));

    public static Vector3 GetVector3Rotate(Vector3 originVector, Quaternion offset) => Vector3.Transform(originVector, offset);

    /// <summary>Turned by the first, then by the second.</summary>
    public static Vector3 GetVector3Rotate(Vector3 originVector, Quaternion offset1, Quaternion offset2) =>
        Vector3.Transform(Vector3.Transform(originVector, offset1), offset2);

    public static Vector3 GetPositionAfterRotate(Vector3 originPos, Vector3 centrePos, Quaternion rotation) =>
        centrePos + GetVector3Rotate(originPos - centrePos, rotation);
}
