namespace Lumetto.CodingTools;

/// <summary>
/// Turns a head or an eye to something, or to the finger: first sideways, then up or down, each within its limit. How it
/// was turned at its start is how it rests.
/// </summary>
public class LookToTarget : Component
{
    /// <summary>Null for the finger.</summary>
    public Transform? target;
    public Transform? pivot;

    // In the pivot's own space: where its face is, and about which axes it turns sideways, and up and down.
    public Vector3 forward = Vector3.UnitZ, horizontalAxis = Vector3.UnitY, verticalAxis = Vector3.UnitX;

    /// <summary>Finds those three from how the pivot is turned, within its parent, when it looks ahead.</summary>
    public bool useCustomOriginRotation;
    public Vector3 customOriginRotation;

    /// <summary>Off: it turns back to rest.</summary>
    public bool lookTo = true;

    /// <summary>Sees the finger.</summary>
    public Camera? mouseCamera;

    /// <summary>How deep in the world the finger is, as a share of the way from the camera to the pivot.</summary>
    public float mouseCameraZOffset = 0.5f;

    /// <summary>The share of the turn that it makes in each frame.</summary>
    public float rotateSpeed = 0.4f;

    /// <summary>Degrees to each side.</summary>
    public float maxHorizontalAngle = 60, maxVerticalAngle = 60;

    Quaternion originRotation;
    Vector3 originForward, originHorizontalAxis, originVerticalAxis, lastDirection;

    protected override void OnStarted()
    {
        if (pivot == null) return;
        originRotation = pivot.Rotation;
        if (useCustomOriginRotation)
        {
            var ahead = Quaternion.FromEuler(customOriginRotation);
            if (pivot.Parent is { } parent) ahead = parent.Rotation * ahead;
            var back = Quaternion.Inverse(ahead);
            forward = Vector3.Transform(Vector3.UnitZ, back);
            horizontalAxis = Vector3.Transform(Vector3.UnitY, back);
            verticalAxis = Vector3.Transform(Vector3.UnitX, back);
        }
        originForward = Vector3.Transform(forward, originRotation);
        originHorizontalAxis = Vector3.Transform(horizontalAxis, originRotation);
        originVerticalAxis = Vector3.Transform(verticalAxis, originRotation);
        lastDirection = originForward;
    }

    protected override void OnLateFrame()
    {
        if (pivot == null) return;
        lastDirection = LookPoint.Turned(lastDirection, Limited(LookDirection(pivot)), rotateSpeed);
        var (sideways, upward) = Angles(lastDirection);
        var turn = VectorMathTools.GetOffsetByAngleAxis(horizontalAxis, sideways);
        pivot.Rotation = originRotation * turn * VectorMathTools.GetOffsetByAngleAxis(verticalAxis, upward);
    }

    Vector3 LookDirection(Transform pivot)
    {
        if (!lookTo) return originForward;
        if (target != null) return target.Position - pivot.Position;
        return mouseCamera != null ? LookPoint.UnderFinger(mouseCamera, pivot.Position, mouseCameraZOffset) - pivot.Position : originForward;
    }

    Vector3 Limited(Vector3 direction)
    {
        var (sideways, upward) = Angles(direction);
        var turn = VectorMathTools.GetOffsetByAngleAxis(originHorizontalAxis, Math.Clamp(sideways, -maxHorizontalAngle, maxHorizontalAngle));
        var lift = VectorMathTools.GetOffsetByAngleAxis(originVerticalAxis, Math.Clamp(upward, -maxVerticalAngle, maxVerticalAngle));
        return Vector3.Transform(originForward, turn * lift);
    }

    /// <summary>How far to turn sideways from rest, and then up or down.</summary>
    (float Sideways, float Upward) Angles(Vector3 direction)
    {
        float sideways = VectorMathTools.GetProjectionAngle(originForward, direction, originHorizontalAxis);
        var turn = VectorMathTools.GetOffsetByAngleAxis(originHorizontalAxis, sideways);
        float upward = VectorMathTools.GetProjectionAngle(Vector3.Transform(originForward, turn), direction, Vector3.Transform(originVerticalAxis, turn));
        return (sideways, upward);
    }
}
