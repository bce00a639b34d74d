namespace Lumetto.Product.SpeechEvaluation;

/// <summary>What the host reports about speech, to its listeners.</summary>
/// <typeparam name="T">An action with what is reported.</typeparam>
public abstract class SpeechEvalEvent<T> where T : Delegate
{
    protected T? Listeners { get; private set; }

    public void AddListener(T listener) => Listeners = (T?)Delegate.Combine(Listeners, listener);
    public void RemoveListener(T listener) => Listeners = (T?)Delegate.Remove(Listeners, listener);
    public void RemoveAllListeners() => Listeners = null;
}
