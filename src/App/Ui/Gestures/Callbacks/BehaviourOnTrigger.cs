/*
 * Opens the inherited internal Set to other assemblies, for triggers.
 */
namespace Lumetto.CodingTools;

public class BehaviourOnTrigger : TriggerCallbacks
{
    public void OnTrigger(Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) => Set(enter, stay, exit);
}
