namespace Lumetto.CodingTools;

/// <summary>
/// Turns a head to something, or to the finger, while that is near and not too far aside; else the head goes back to
/// rest. It can sit on a body that turns itself.
/// </summary>
public class LookToTarget2 : Component
{
    public enum TargetMode { None, Object, Camera }

    public TargetMode TargetType;
    public Transform? Target;

    /// <summary>Sees the finger, which is so deep in the world, as a share of the way from the camera to the pivot.</summary>
    public Camera? MouseCamera;
    public float MouseCameraZOffset = 0.5f;

    public Transform? Pivot;

    /// <summary>The body, if it turns.</summary>
    public Transform? Root;

    /// <summary>How much of its look it takes over in each frame, over what else moves it.</summary>
    public float Weight = 1;

    /// <summary>The share of the turn that it makes in each frame, also of the way back to rest.</summary>
    public float RotateSpeed = 0.4f;

    /// <summary>From one side to the other, in degrees.</summary>
    public float MaxHorizontalAngle = 60, MaxVerticalAngle = 60;

    /// <summary>Off: at the limit it stays turned instead of going back to rest.</summary>
    public bool InvRotateInOutOfAngle = true;
    public float MaxDistance = 5;

    // In the pivot's own space.
    public Vector3 Forward = Vector3.UnitZ, Up = Vector3.UnitY;

    // For editors.
    public bool DrawDistance, DrawAxis;

    /// <summary>Off: it turns back to rest.</summary>
    public bool LookTo;
    [NotAuthored] public bool IsStart;

    Quaternion toPivot;   // from the look's frame, whose z is ahead, to the pivot; zero until Init finds it
    Quaternion toBody;    // from there to the body at rest
    Vector3 lastDirection = Vector3.UnitZ;
    bool _isRecovering;
    float _recoverPrecent = 1, _recoverVAngle, _recoverHAngle;

    Quaternion Body => Root == null ? Quaternion.Identity : Root.Rotation;
    bool IsSet => Pivot != null && (Target != null || MouseCamera != null) && TargetType != TargetMode.None;

    /// <summary>Scripts call it again once everything is set.</summary>
    public void Start()
    {
        if (!IsSet) return;
        Init();
        LookTo = IsStart = true;
        DrawAxis = false;
    }

    /// <summary>Takes how the pivot is turned now as its rest.</summary>
    public void Init()
    {
        if (Pivot == null) return;
        if (Root == Pivot) Root = null;
        toPivot = Quaternion.Looking(Forward, Up);
        toBody = Quaternion.Inverse(Body) * Pivot.Rotation * toPivot;
        lastDirection = Vector3.UnitZ;
    }

    public Matrix4x4 GetTransfromSVToOsMat() => Matrix4x4.CreateFromQuaternion(toPivot);
    public Matrix4x4 GetTransfromSVToWsMat() => Matrix4x4.CreateFromQuaternion(toBody);

    protected override void OnStarted() => Start();

    protected override void OnLateFrame()
    {
        if (!IsSet || toPivot == default) return;
        var rest = Body * toBody;
        var way = LookTo && Point() is { } point ? point - Pivot!.Position : Vector3.Transform(Vector3.UnitZ, rest);
        if (way == default) return;
        var angles = Quaternion.Looking(Vector3.Transform(way, Quaternion.Inverse(rest)), Vector3.UnitY).Euler;
        var look = Quaternion.FromEuler(Limited(MathF.IEEERemainder(angles.X, 360), MathF.IEEERemainder(angles.Y, 360), way.Length() > MaxDistance));
        lastDirection = Vector3.Lerp(lastDirection, Vector3.Transform(Vector3.UnitZ, look), RotateSpeed);
        var turned = rest * Quaternion.Looking(lastDirection, Vector3.Transform(Vector3.UnitY, look)) * Quaternion.Inverse(toPivot);
        Pivot!.Rotation = Quaternion.Lerp(Pivot.Rotation, turned, Weight);
    }

    Vector3? Point() => TargetType switch
    {
        TargetMode.Object when Target != null => Target.Position,
        TargetMode.Camera when MouseCamera != null => LookPoint.UnderFinger(MouseCamera, Pivot!.Position, MouseCameraZOffset),
        _ => null,
    };

    /// <summary>The angles within their limits, or on their way back to rest.</summary>
    Vector3 Limited(float vertical, float horizontal, bool isFar)
    {
        float v = Math.Clamp(vertical, -MaxVerticalAngle / 2, MaxVerticalAngle / 2);
        float h = Math.Clamp(horizontal, -MaxHorizontalAngle / 2, MaxHorizontalAngle / 2);
        if (!isFar && !(InvRotateInOutOfAngle && (v != vertical || h != horizontal)))
        {
            _isRecovering = false;
            _recoverPrecent = 0;
            return new(v, h, 0);
        }
        if (!_isRecovering)
        {
            _isRecovering = true;
            _recoverVAngle = v;
            _recoverHAngle = h;
        }
        float left = 1 - _recoverPrecent;
        _recoverPrecent = MathF.Min(1, _recoverPrecent + RotateSpeed);
        return new(_recoverVAngle * left, _recoverHAngle * left, 0);
    }
}
