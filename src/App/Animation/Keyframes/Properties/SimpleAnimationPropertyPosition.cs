namespace Lumetto.Yiro;

/// <summary>Where an object is in its parent's space.</summary>
public class SimpleAnimationPropertyPosition : SimpleAnimationPropertyVector3
{
    public override void ApplyTo(SceneObject go, object val) => go.Transform.LocalPosition = ToVector(val);
    public override List<object> ReadFrom(SceneObject go) => GetRawObjects(go.Transform.LocalPosition);
}
