namespace Lumetto.Yiro;

/// <summary>How big an object is in its parent's space.</summary>
public class SimpleAnimationPropertyScale : SimpleAnimationPropertyVector3
{
    private protected override ObjectValue<Transform, Vector3> Place => ObjectValues.LocalScale;
}
