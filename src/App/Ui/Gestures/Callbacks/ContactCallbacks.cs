namespace Lumetto.CodingTools;

/// <summary>Hands one kind of contact of its object to code. Setting callbacks replaces all that were set before.</summary>
public abstract class ContactCallbacks<T> : Component
{
    private protected Action<T>? _enterAction, _stayAction, _exitAction;

    internal void Set(Action<T>? enter, Action<T>? stay, Action<T>? exit)
    {
        _enterAction = enter;
        _stayAction = stay;
        _exitAction = exit;
    }
}
