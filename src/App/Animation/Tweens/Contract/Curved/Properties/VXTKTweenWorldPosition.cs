using Lumetto;

namespace VXTK.Tween;

/// <summary>Moves an object through the world.</summary>
public class VXTKTweenWorldPosition : VXTKTransformTween
{
    private protected override ObjectValue<Transform, Vector3> Value => ObjectValues.Position;
}
