namespace Lumetto.Zorbly.Carvelo;

/// <summary>Changes something while the screen is nearly square, and back afterwards.</summary>
public abstract class SquareAdapter : Component
{
    bool isRegistered;

    /// <summary>Copies take it along, with the values from which this has adapted.</summary>
    [Authored] bool isAdapted;

    /// <summary>False for a copy that has been given another value since.</summary>
    private protected virtual bool IsAsAdapted => true;

    /// <summary>Notes what it will go back to. Screens of other shapes may have changed it since the last time.</summary>
    private protected abstract void NoteStart();
    public abstract void AdapterHandle();
    public abstract void RestoreHandle();

    /// <summary>From now on it is told, and adapts at once if the screen is nearly square already.</summary>
    protected void Register()
    {
        if (isRegistered) return;
        isRegistered = true;
        if (isAdapted && IsAsAdapted) RestoreHandle(); // the copy of something adapted
        isAdapted = false;
        NoteStart();
        AdapterSquareScreen.AddAdapterAction(Adapt, Restore, isDontDestroy: true, isImmediately: true);
    }

    protected override void OnDestroyed() => AdapterSquareScreen.RemoveAdapterAction(Adapt, Restore, isDontDestroy: true);

    void Adapt()
    {
        if (!isAdapted) NoteStart();
        isAdapted = true;
        AdapterHandle();
    }

    /// <summary>Other screens have rules of their own, which this one mustn't undo.</summary>
    void Restore()
    {
        if (isAdapted) RestoreHandle();
        isAdapted = false;
    }
}
