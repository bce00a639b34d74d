namespace Lumetto.CodingTools;

/// <summary>Flat things collide like all others.</summary>
public class BehaviourCollision2D : BehaviourOnCollision
{
    public void OnCollision2D(Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) => OnCollision(enter, stay, exit);
}
