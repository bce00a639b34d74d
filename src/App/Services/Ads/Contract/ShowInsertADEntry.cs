namespace Lumetto.Product;

/// <summary>Marks something in a game whose first sight is a moment for an advertisement.</summary>
public class ShowInsertADEntry : Component
{
    /// <summary>Seconds between two looks at whether it has been seen.</summary>
    public float time = 0.15f;

    /// <summary>A camera has seen it.</summary>
    public bool canBeSeen;

    /// <summary>Seconds between that and the moment.</summary>
    public float delayTime;

    public void SetDelayTime(float seconds) => delayTime = seconds;

    protected override void OnBecameVisible()
    {
        Log.Info("------GameScene Can Be Seen---------");
        canBeSeen = true;
    }

    protected override void OnStarted() => StartRoutine(WaitToBeSeen());

    IEnumerator WaitToBeSeen()
    {
        while (!canBeSeen) yield return Wait.Seconds(time);
        yield return Wait.Seconds(delayTime);
        Log.Error("-NativeAd--GameScene Be Seen");
        ShowInsertAD.Instance.BeginShowInsertAD();
        Object.Destroy();
    }
}
