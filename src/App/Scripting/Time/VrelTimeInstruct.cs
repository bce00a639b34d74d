/*
 * Feeds a parentless VrelTime from three engine callbacks, each with its own operate type; physics
 * steps pass Time.PhysicsStep, the other two the frame's Time.Delta.
 */
namespace Fernhold;

/// <summary>Drives the root of a time tree.</summary>
public class VrelTimeInstruct : Component
{
    readonly VrelTime _time = new(null, VrelTime.OperateMode.Instructed);

    public VrelTime Target => _time;

    protected override void OnFrame() => _time.Operate(VrelTime.OperateType.Update, Time.Delta);
    protected override void OnPhysicsStep() => _time.Operate(VrelTime.OperateType.FixedUpdate, Time.PhysicsStep);
    protected override void OnLateFrame() => _time.Operate(VrelTime.OperateType.LateUpdate, Time.Delta);
}
