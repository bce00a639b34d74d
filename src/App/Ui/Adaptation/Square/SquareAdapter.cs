namespace Lumetto.Zorbly.Carvelo;

/// <summary>Changes something while the screen is nearly square, and back afterwards.</summary>
public abstract class SquareAdapter : Component
{
    bool isRegistered;

    public abstract void AdapterHandle();
    public abstract void RestoreHandle();

    /// <summary>From now on it is told, and adapts at once if the screen is nearly square already.</summary>
    protected void Register()
    {
        if (isRegistered) return;
        isRegistered = true;
        AdapterSquareScreen.AddAdapterAction(AdapterHandle, RestoreHandle, isDontDestroy: true, isImmediately: true);
    }

    protected override void OnDestroyed() => AdapterSquareScreen.RemoveAdapterAction(AdapterHandle, RestoreHandle, isDontDestroy: true);
}
