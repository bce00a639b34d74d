namespace Engine;

/// <summary>Two solid colliders touch; this is how one of them sees it.</summary>
/// <param name="Collider">The other one.</param>
/// <param name="Normal">Out of the other one, towards this one.</param>
public readonly record struct Collision(Collider Collider, Vector3 Point, Vector3 Normal)
{
    public SceneObject Object => Collider.Object;

    /// <summary>The other one's body, if it has one.</summary>
    public Body? Body => Collider.Body;
}
