namespace Fernhold;

/// <summary>Counts seconds down in the wait itself: yielded a second time, it is over at once.</summary>
public class WaitForSecondsProcessor : IEngineCoroutineProcessor
{
    public Type Type => typeof(Wait);

    public (bool handled, bool needsWait) Process(object o, float t)
    {
        if (o is not Wait { IsForSeconds: true } wait) return (false, false);
        wait.Rest -= wait.InRealTime ? Time.RealDelta : t;
        return (true, wait.Rest > 0);
    }
}
