using Lumetto;

namespace VXTK.Tween;

/// <summary>Moves an object in its parent's space.</summary>
public class VXTKTweenPosition : VXTKTransformTween
{
    private protected override ObjectValue<Transform, Vector3> Value => ObjectValues.LocalPosition;
}
