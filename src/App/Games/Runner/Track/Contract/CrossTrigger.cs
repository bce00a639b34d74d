namespace Lumetto.AgriculturalVehicle;

/// <summary>A crossing. It hears when a car's front comes, and does nothing yet.</summary>
public class CrossTrigger : Component
{
    public void Init() { }
    public void CarEnterTrigger(string triggerType) { }
    public void Enter() { }
    public void Exit() { }
}
