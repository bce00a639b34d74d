namespace Fernhold;

/// <summary>Asks the processors in turn. What none of them knows holds no routine.</summary>
public static class EngineCoroutineProcessor
{
    static readonly IEngineCoroutineProcessor[] _processors = [new WaitForSecondsProcessor(), new AsyncOperationProcessor()];

    public static bool NeedsWait(object o, float t)
    {
        foreach (var processor in _processors)
            if (processor.Process(o, t) is { handled: true } answer) return answer.needsWait;
        return false;
    }
}
