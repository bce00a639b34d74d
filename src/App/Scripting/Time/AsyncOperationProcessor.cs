/*
 * Claims engine operations alone and holds the routine until they are done.
 */
namespace Fernhold;

/// <summary>Waits for the engine's operations.</summary>
public class AsyncOperationProcessor : IEngineCoroutineProcessor
{
    public (bool handled, bool needsWait) Process(object o, float t) => o is Operation operation ? (true, !operation.IsDone) : (false, false);
}
