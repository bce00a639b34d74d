namespace Lumetto.Yiro;

/// <summary>Turns a head, or whatever it is, towards something or towards the finger, as far as its neck lets it.</summary>
public class SceneObjectLookAt : Component
{
    public Transform? pivot;

    /// <summary>Its axes are forward, up and right; the world's if there is none.</summary>
    public Transform? referenceTransform;

    /// <summary>How it rests, below the pivot's parent, if that isn't as it is at first.</summary>
    public bool useCustomOriginRotation;
    public Vector3 customOriginRotation;

    /// <summary>The pointer if there is none.</summary>
    public Transform? target;

    /// <summary>Sees the pointer; the main one unless given.</summary>
    public Camera? mouseCamera;

    /// <summary>The part of the way for a frame.</summary>
    public float turnSpeed = 0.4f;

    /// <summary>From side to side and from top to bottom, in degrees; 0 has no limit.</summary>
    public float maxHorizontalAngle = 60, maxVerticalAngle = 60;

    Vector3 _forwardVector = Vector3.UnitZ, _upVector = Vector3.UnitY, _rightVector = Vector3.UnitX;
    Quaternion _originRotation;

    public void SetOriginRotation(Vector3 euler) => _originRotation = Quaternion.FromEuler(euler);
    public void SetOriginRotationLocal(Vector3 euler) => _originRotation = (pivot?.Parent?.Rotation ?? Quaternion.Identity) * Quaternion.FromEuler(euler);

    protected override void OnCreated()
    {
        if (pivot == null) pivot = Transform;
        if (mouseCamera == null) mouseCamera = Camera.Main;
        if (mouseCamera != null) YLog.Info(mouseCamera.Name);
        if (useCustomOriginRotation) SetOriginRotationLocal(customOriginRotation);
        else _originRotation = pivot.Rotation;
        if (referenceTransform == null) return;
        _forwardVector = referenceTransform.Forward;
        _upVector = referenceTransform.Up;
        _rightVector = referenceTransform.Right;
    }

    protected override void OnLateFrame()
    {
        if (pivot == null || target == null && mouseCamera == null) return;
        var way = (target != null ? target.Position : PointerPlace()) - pivot.Position;
        var wanted = Turn(way, _rightVector, maxVerticalAngle) * Turn(way, _upVector, maxHorizontalAngle) * _originRotation;
        pivot.Rotation = Quaternion.Slerp(pivot.Rotation, wanted, Math.Clamp(turnSpeed, 0, 1));
    }

    Vector3 PointerPlace()
    {
        float depth = Vector3.Distance(pivot!.Position, mouseCamera!.Transform.Position) / 2;
        return mouseCamera.ScreenToWorld(new(Input.MousePosition, depth));
    }

    /// <summary>From forward to where that way leads, about one axis.</summary>
    Quaternion Turn(Vector3 way, Vector3 axis, float cone)
    {
        var flat = way - axis * Vector3.Dot(way, axis);
        if (flat.LengthSquared() < 1e-8f) return Quaternion.Identity;
        float angle = MathF.Atan2(Vector3.Dot(Vector3.Cross(_forwardVector, flat), axis), Vector3.Dot(_forwardVector, flat));
        float most = cone > 0 ? float.DegreesToRadians(cone / 2) : MathF.PI;
        return Quaternion.CreateFromAxisAngle(axis, Math.Clamp(angle, -most, most));
    }
}
