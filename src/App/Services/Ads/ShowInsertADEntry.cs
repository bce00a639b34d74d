namespace Lumetto.Product;

/// <summary>Marks something in a game whose first sight is a moment for an advertisement.</summary>
public class ShowInsertADEntry : Component
{
    /// <summary>Seconds between the two.</summary>
    public float delayTime;

    public void SetDelayTime(float seconds) => delayTime = seconds;

    protected override void OnBecameVisible() => this.InvokeWaitForSeconds(() =>
    {
        ShowInsertAD.Instance.BeginShowInsertAD();
        Object.Destroy();
    }, delayTime);
}
