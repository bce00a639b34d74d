using Lumetto.Zorbly.Carvelo;

/// <summary>Fits something to the screen once its motion is over, and again whenever the screen becomes nearly square or stops being so.</summary>
public class TweenAdapterSquare : Component
{
    float _tweenTime;
    Action? _adapterAction;
    Routine? waiting;

    public void SetAdaptiveData(float tweenTime, Action? adapterAction)
    {
        _tweenTime = tweenTime;
        _adapterAction = adapterAction;
    }

    /// <summary>Waits for the motion anew.</summary>
    public void ResetAdapterAction()
    {
        waiting?.Stop();
        waiting = this.InvokeWaitForSeconds(Adaptive, _tweenTime);
    }

    public void Adaptive() => AdapterSquareScreen.AddAdapterAction(_adapterAction, _adapterAction, isDontDestroy: true, isImmediately: true);

    public void RemoveAdapterAction()
    {
        AdapterSquareScreen.RemoveAdapterAction(_adapterAction, _adapterAction, isDontDestroy: true);
        _adapterAction = null;
    }

    protected override void OnStarted() => ResetAdapterAction();
    protected override void OnDestroyed() => RemoveAdapterAction();
}
