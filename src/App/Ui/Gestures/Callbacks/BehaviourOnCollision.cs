namespace Lumetto.CodingTools;

/// <summary>Hands its object's collisions to code.</summary>
public class BehaviourOnCollision : ContactCallbacks<Collision>
{
    public void OnCollision(Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) => Set(enter, stay, exit);

    protected override void OnCollisionEnter(Collision collision) => _enterAction?.Invoke(collision);
    protected override void OnCollisionStay(Collision collision) => _stayAction?.Invoke(collision);
    protected override void OnCollisionExit(Collision collision) => _exitAction?.Invoke(collision);
}
