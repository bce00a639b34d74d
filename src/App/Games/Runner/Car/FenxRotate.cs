/*
 * Each frame a ray finds the ground's slope and the model eases onto it; WaveRide also reads the
 * hit for the water's height.
 */
namespace Lumetto.Zorbly;

/// <summary>Lays a model onto the ground below it.</summary>
public class FenxRotate : Component
{
    const int ground = 1 << 9;

    /// <summary>Whose way the model faces.</summary>
    public Transform _transform = null!;

    /// <summary>The model.</summary>
    public Transform _zv = null!;
    public float smooth = 8;
    [NotAuthored] public RayHit _hitInfo;
    [NotAuthored] public bool _isHit;

    protected override void OnFrame()
    {
        _isHit = Physics.Raycast(Transform.Position + Vector3.UnitY, -Transform.Up, out _hitInfo, 100, ground);
        var up = _isHit ? _hitInfo.Normal : Vector3.UnitY;
        // Leaves the part of the heading that lies in the slope; zero when it points along the
        // normal.
        var forward = Vector3.Cross(up, Vector3.Cross(_transform.Forward, up));
        if (forward == default) return;
        _zv.Rotation = Quaternion.Slerp(_zv.Rotation, Quaternion.Looking(forward, up), Math.Clamp(Time.Delta * smooth, 0, 1));
    }
}
