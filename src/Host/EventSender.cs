using System.Collections.Concurrent;

namespace Host;

/// <summary>The host's own thread: from it the app gets its events, in their order, and answers to what it asked.</summary>
sealed class EventSender
{
    const string Receiver = "NativePluginEventHandler";

    readonly BlockingCollection<Action> waiting = [];

    public EventSender() => new Thread(Work) { IsBackground = true, Name = "Host" }.Start();

    /// <summary>Calls the method named like the event on the app's receiver, at the start of a frame. Without a receiver it is lost.</summary>
    /// <param name="text">Always sent: some receivers ask for it, the others are called without.</param>
    public void Send(string name, string text = "") => Run(() => MainThread.Post(() => SceneObject.Find(Receiver)?.Send(name, text)));

    /// <summary>Calls a listener that the app handed over, by the method name of the interface that it stands for.</summary>
    public void Tell(object? listener, string method, params object?[] args) => Run(() => listener?.GetType().GetMethod(method)?.Invoke(listener, args));

    public void Run(Action work) => waiting.Add(work);

    void Work()
    {
        foreach (var work in waiting.GetConsumingEnumerable())
        {
            try { work(); }
            catch (Exception error) { Log.Exception(error); }
        }
    }
}
