namespace Lumetto.Yiro;

/// <summary>Lets a listener stop what is about to happen.</summary>
public class CancelableEventArgs : EventArgs
{
    public bool Canceled { get; set; }
}
