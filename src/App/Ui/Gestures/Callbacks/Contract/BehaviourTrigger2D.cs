namespace Lumetto.CodingTools;

/// <summary>Flat things meet triggers like all others, and are listened to beside them.</summary>
public class BehaviourTrigger2D : TriggerCallbacks
{
    public void OnTrigger2D(Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) => Set(enter, stay, exit);
}
