/// <summary>Hides its first child and shows it after a while: once, or each time it is enabled itself.</summary>
public class DelayToEnable : Component
{
    public float delayTime = 1; // seconds
    public bool isReset;

    protected override void OnEnabled()
    {
        if (isReset) Hide();
    }

    protected override void OnStarted()
    {
        if (!isReset) Hide();
    }

    void Hide()
    {
        Transform[0].Object.Active = false;
        CallLater(nameof(DelayFunc), delayTime);
    }

    void DelayFunc() => Transform[0].Object.Active = true;
}
