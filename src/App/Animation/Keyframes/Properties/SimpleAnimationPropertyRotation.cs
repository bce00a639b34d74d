namespace Lumetto.Yiro;

/// <summary>How an object is turned in its parent's space, in degrees.</summary>
public class SimpleAnimationPropertyRotation : SimpleAnimationPropertyVector3
{
    private protected override ObjectValue<Transform, Vector3> Place => ObjectValues.LocalEuler;
}
