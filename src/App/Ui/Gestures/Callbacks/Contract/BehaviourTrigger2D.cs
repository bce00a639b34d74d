namespace Lumetto.CodingTools;

/// <summary>Flat things meet triggers like all others.</summary>
public class BehaviourTrigger2D : BehaviourOnTrigger
{
    public void OnTrigger2D(Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) => OnTrigger(enter, stay, exit);
}
