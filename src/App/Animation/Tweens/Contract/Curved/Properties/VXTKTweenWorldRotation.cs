using Lumetto;

namespace VXTK.Tween;

/// <summary>Turns an object in the world, through all its degrees.</summary>
public class VXTKTweenWorldRotation : VXTKTransformTween
{
    private protected override ObjectValue<Transform, Vector3> Value => ObjectValues.Euler;
}
