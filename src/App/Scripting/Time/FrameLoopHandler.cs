namespace Fernhold.TimeSystem;

/// <summary>Calls on every tick of its kind.</summary>
public sealed class FrameLoopHandler(object? refObj, Action<float>? action, VrelTime.OperateType mode) : VrelTimeHandlerBase(refObj)
{
    public override VrelTime.OperateType Mode => mode;
    public override void Handle(float t) => action?.Invoke(t);
}
