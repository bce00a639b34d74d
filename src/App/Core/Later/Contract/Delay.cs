/// <summary>Hides its object at the start and shows it again after a while.</summary>
public class Delay : Component
{
    public float delayTime = 1; // seconds

    protected override void OnStarted()
    {
        Object.Active = false;
        CallLater(nameof(DelayFunc), delayTime);
    }

    void DelayFunc() => Object.Active = true;
}
