namespace Lumetto.CodingTools;

/// <summary>Hands what its object's triggers meet to code.</summary>
public abstract class TriggerCallbacks : ContactCallbacks<Collider>
{
    protected override void OnTriggerEnter(Collider other) => _enterAction?.Invoke(other);
    protected override void OnTriggerStay(Collider other) => _stayAction?.Invoke(other);
    protected override void OnTriggerExit(Collider other) => _exitAction?.Invoke(other);
}
