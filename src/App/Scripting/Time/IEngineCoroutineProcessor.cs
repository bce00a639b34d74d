namespace Fernhold;

/// <summary>Knows how long one kind of value holds a routine.</summary>
public interface IEngineCoroutineProcessor
{
    /// <param name="o">What the routine has yielded.</param>
    /// <param name="t">Length of the tick.</param>
    (bool handled, bool needsWait) Process(object o, float t);
}
