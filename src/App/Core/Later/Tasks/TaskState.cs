/// <summary>The run state of one task, and the routine that drives it on its manager.</summary>
public class TaskState(IEnumerator? coro, CoroutineManage singleton)
{
    readonly List<SceneObject> lives = [];
    int starts;

    /// <summary>Null for a state that a manager made for a bare routine.</summary>
    public CoroutineTask? coTask;

    public IEnumerator? Coro => coro;
    public CoroutineManage Singleton => singleton;
    public bool Running { get; private set; }
    public bool Paused { get; private set; }

    /// <param name="isUpdate">Starts over from the beginning, whatever it is doing.</param>
    public void Start(bool isUpdate)
    {
        if (Running && !isUpdate) return;
        if (singleton == null)
        {
            Running = false;
            Log.Error($"{coTask?.taskName} can't start: its manager went with its scene");
            return;
        }
        lives.RemoveAll(static thing => thing.IsDestroyed);
        if (isUpdate)
        {
            Reset();
            Paused = false;
        }
        Running = true;
        (singleton.RunningCo ??= []).Add(coTask);
        singleton.StartRoutine(CallWrapper(coro));
    }

    /// <summary>Nothing more of it runs, but a wait that is under way ends first.</summary>
    public void Stop() => Running = false;
    public void Pause() => Paused = true;
    public void Unpause() => Paused = false;
    public void Reset() => coro?.Reset();

    /// <summary>Ends this run with that object, also if it was never active and so has no last callback.</summary>
    internal void EndWith(SceneObject thing) => lives.Add(thing);

    public IEnumerator CallWrapper(IEnumerator? routine)
    {
        // An earlier start may still be waiting: it must not drive the routine too.
        int start = ++starts;
        yield return null;
        if (singleton.RunningCo is null or { Count: 0 })
        {
            DestoryCorun();
            yield break;
        }
        try
        {
            while (Running && start == starts && !lives.Exists(static thing => thing.IsDestroyed))
            {
                if (Paused)
                {
                    yield return null;
                    continue;
                }
                bool goesOn = Step(routine);
                if (start != starts) break; // it restarted itself
                if (goesOn) yield return routine!.Current;
                else Running = false;
            }
        }
        finally
        {
            // Also reached when a routine that it waits for has failed.
            if (start == starts) Running = false;
            singleton.RemoveCo(coTask);
        }
    }

    public void DestoryCorun()
    {
        singleton.StopAllRoutines();
        Log.Error("协程为空，终止运行");
    }

    static bool Step(IEnumerator? routine)
    {
        try { return routine?.MoveNext() == true; }
        catch (Exception error)
        {
            Log.Exception(error); // a failed task has ended and can be started again
            return false;
        }
    }
}
