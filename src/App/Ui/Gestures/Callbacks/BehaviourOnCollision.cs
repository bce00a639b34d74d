/*
 * Opens the inherited internal Set to other assemblies, for collisions.
 */
namespace Lumetto.CodingTools;

public class BehaviourOnCollision : CollisionCallbacks
{
    public void OnCollision(Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) => Set(enter, stay, exit);
}
