namespace Lumetto.Yiro;

/// <summary>How big an object is in its parent's space.</summary>
public class SimpleAnimationPropertyScale : SimpleAnimationPropertyVector3
{
    public override void ApplyTo(SceneObject go, object val) => go.Transform.LocalScale = ToVector(val);
    public override List<object> ReadFrom(SceneObject go) => GetRawObjects(go.Transform.LocalScale);
}
