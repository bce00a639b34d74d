namespace Engine;

/// <summary>An event with calls from the scene file, beside which code adds and removes listeners of its own.</summary>
[Serializable]
public class AuthoredEvent
{
    public List<AuthoredCall> Calls = [];
    readonly List<Action> listeners = [];

    public void Listen(Action listener) => listeners.Add(listener);
    public void Unlisten(Action listener) => listeners.Remove(listener);

    /// <summary>Forgets the listeners that code added. The authored calls stay.</summary>
    public void UnlistenAll() => listeners.Clear();

    public void Raise()
    {
        foreach (var call in Calls) call.Run(null);
        foreach (var listener in listeners.ToArray())
        {
            try { listener(); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
