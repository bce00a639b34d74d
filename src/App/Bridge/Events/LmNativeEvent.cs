using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Brings the answers of the host's parent gate into the frame, to the code that asked for it.</summary>
public class LmNativeEvent : LazyBehaviourSingleton<LmNativeEvent>
{
    readonly List<string> callbacks = [];
    Action? _corvoTrainCustomExit;

    /// <summary>"1" when the gate was passed, anything else when not.</summary>
    public event Action<string>? VerifyCallback;

    /// <summary>An answer without a waiting request is dropped.</summary>
    public void DoVerifyCallback(string result)
    {
        if (VerifyCallback is not null) callbacks.Add(result);
    }

    public void SetCorvoTrainCustomExit(Action? exit) => _corvoTrainCustomExit = exit;

    public void CorvoTrainExit()
    {
        try { _corvoTrainCustomExit?.Invoke(); }
        catch (Exception error) { Log.Exception(error); }
    }

    protected override void OnAwake() => Object.Keep();

    protected override void OnFrame()
    {
        // The newest first: it answers the gate that is open now.
        for (int i = callbacks.Count - 1; i >= 0; i--)
        {
            string result = callbacks[i];
            callbacks.RemoveAt(i);
            VerifyCallback.Tell(result);
        }
    }
}
