namespace Lumetto.Yiro;

/// <summary>Where an object is in its parent's space.</summary>
public class SimpleAnimationPropertyPosition : SimpleAnimationPropertyVector3
{
    private protected override ObjectValue<Transform, Vector3> Place => ObjectValues.LocalPosition;
}
