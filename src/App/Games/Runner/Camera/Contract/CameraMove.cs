/*
 * Takes its goal anew each late frame, place from one transform plus a fixed offset and rotation
 * from another, then closes a share of the gap.
 */
namespace Lumetto.Zorbly;

/// <summary>Glides to a place beside one thing, and turns as another does.</summary>
public class CameraMove : Singleton<CameraMove>
{
    public Vector3 offset, offset1;
    public float smooth = 2, angleSmoth = 10, m_LeftMax, m_DownMax, m_RightMax;
    [NotAuthored] public Vector3 m_TargetPosition;
    [NotAuthored] public Quaternion m_TargetRotation;
    public Transform follow = null!, position = null!;

    protected override void OnLateFrame()
    {
        (m_TargetPosition, m_TargetRotation) = (position.Position + offset, follow.Rotation);
        // At smooth 2, a frame of 0.02 s closes 4% of the gap; the clamp keeps a long frame from
        // overshooting.
        Transform.Position = Vector3.Lerp(Transform.Position, m_TargetPosition, Math.Clamp(Time.Delta * smooth, 0, 1));
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, m_TargetRotation, Math.Clamp(Time.Delta * angleSmoth, 0, 1));
    }
}
