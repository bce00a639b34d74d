namespace Lumetto.AgriculturalVehicle;

/// <summary>A side of a crossing: tells it when a car's front drives in.</summary>
public class CubeTrigger : Component
{
    [NotAuthored] public CrossTrigger? _crossTrigger;

    protected override void OnStarted() => _crossTrigger = Transform.Parent?.Get<CrossTrigger>();

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Name == "车头") _crossTrigger?.CarEnterTrigger(Name);
    }
}
