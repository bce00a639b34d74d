namespace Lumetto.CodingTools;

/// <summary>Flat things collide like all others, and are listened to beside them.</summary>
public class BehaviourCollision2D : CollisionCallbacks
{
    public void OnCollision2D(Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) => Set(enter, stay, exit);
}
