/*
 * Passes the three collision events on to the delegates that Set stored in the base class, and
 * skips those that are null.
 */
namespace Lumetto.CodingTools;

/// <summary>Hands its object's collisions to code.</summary>
public abstract class CollisionCallbacks : ContactCallbacks<Collision>
{
    protected override void OnCollisionEnter(Collision collision) => _enterAction?.Invoke(collision);
    protected override void OnCollisionStay(Collision collision) => _stayAction?.Invoke(collision);
    protected override void OnCollisionExit(Collision collision) => _exitAction?.Invoke(collision);
}
