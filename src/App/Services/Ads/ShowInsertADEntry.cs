namespace Lumetto.Product;

/// <summary>Marks something in a game whose first sight is a moment for an advertisement.</summary>
public class ShowInsertADEntry : Component
{
    /// <summary>Seconds between two looks at whether it has been seen.</summary>
    public float time = 0.15f;

    /// <summary>It has been.</summary>
    public bool canBeSeen;

    /// <summary>Seconds between that and the moment.</summary>
    public float delayTime;

    public void SetDelayTime(float seconds) => delayTime = seconds;

    protected override void OnBecameVisible() => canBeSeen = true;
    protected override void OnStarted() => StartRoutine(WaitToBeSeen());

    IEnumerator WaitToBeSeen()
    {
        while (!canBeSeen) yield return Wait.Seconds(time);
        yield return Wait.Seconds(delayTime);
        ShowInsertAD.Instance.BeginShowInsertAD();
        Object.Destroy();
    }
}
