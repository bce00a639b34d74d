using Lumetto;

namespace VXTK.Tween;

/// <summary>Grows or shrinks an object.</summary>
public class VXTKTweenScale : VXTKTransformTween
{
    private protected override ObjectValue<Transform, Vector3> Value => ObjectValues.LocalScale;
}
