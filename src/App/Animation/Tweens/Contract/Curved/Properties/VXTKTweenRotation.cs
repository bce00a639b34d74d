using Lumetto;

namespace VXTK.Tween;

/// <summary>Turns an object in its parent's space, through all its degrees.</summary>
public class VXTKTweenRotation : VXTKTransformTween
{
    private protected override ObjectValue<Transform, Vector3> Value => ObjectValues.LocalEuler;
}
