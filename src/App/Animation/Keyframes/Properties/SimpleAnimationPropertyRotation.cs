namespace Lumetto.Yiro;

/// <summary>How an object is turned in its parent's space, in degrees.</summary>
public class SimpleAnimationPropertyRotation : SimpleAnimationPropertyVector3
{
    public override void ApplyTo(SceneObject go, object val) => go.Transform.LocalEuler = ToVector(val);
    public override List<object> ReadFrom(SceneObject go) => GetRawObjects(go.Transform.LocalEuler);
}
