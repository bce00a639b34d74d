namespace Lumetto.CodingTools;

/// <summary>
/// A routine that can be paused, resumed and stopped. Each of these takes effect when the wait that the routine is in
/// is over. Its first step runs inside the constructor.
/// </summary>
public class CoroutineTask
{
    readonly IEnumerator? _enumerator;
    bool _isRunning = true;
    bool _isPaused;
    bool _isEnd;

    public CoroutineTask(IEnumerator? routine)
    {
        _enumerator = routine;
        CoroutineManager.Ins.StartRoutine(Run());
    }

    /// <summary>Gets true when the routine ran to its end, false when it was stopped.</summary>
    public Action<bool>? Complete { get; set; }

    public void OnComplete(Action<bool>? complete) => Complete = complete;
    public void Pause() => _isPaused = true;
    public void Unpause() => _isPaused = false;
    public void Stop() => _isRunning = false;

    IEnumerator Run()
    {
        while (_isRunning)
        {
            if (_isPaused) yield return null;
            else if (_enumerator?.MoveNext() == true) yield return _enumerator.Current;
            else
            {
                _isEnd = true;
                _isRunning = false;
            }
        }
        Complete?.Invoke(_isEnd);
    }
}
