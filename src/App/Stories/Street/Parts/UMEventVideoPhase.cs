namespace Lumetto.Zorbly.Mellowby;

/// <summary>Numbers the parts of a street story for the statistics. All share one count, which begins anew with each of them.</summary>
public class UMEventVideoPhase : Component
{
    static int _eventVideoCount = 1;

    /// <summary>The story's event. Without it nothing is counted.</summary>
    public string _eventName = "";

    /// <summary>Get the number of the part in which a small game or a large one begins.</summary>
    [NotAuthored] public Action<int>? _LittleGameEvent, _StartLittleGameEvent;

    public static void SetNowPhase(int index, bool isNeedSend)
    {
        DebugBuild.LogError($"{index} ------设置下个阶段剧情index------ {isNeedSend}");
        _eventVideoCount = index;
    }

    public void PlayVideoEvent()
    {
        if (!Note(" ---阶段剧情---")) return;
        Utility.Event(_eventName, "dh" + _eventVideoCount);
        _eventVideoCount++;
    }

    public void GameEvent()
    {
        if (Note(" ---大互动---")) _StartLittleGameEvent?.Invoke(_eventVideoCount);
    }

    public void LittleGameEvent()
    {
        if (Note(" ---小互动---")) _LittleGameEvent?.Invoke(_eventVideoCount);
    }

    protected override void OnStarted() => _eventVideoCount = 1;
    protected override void OnDestroyed() => _eventVideoCount = 1;

    bool Note(string kind)
    {
        if (_eventName.Length == 0) DebugBuild.LogError(" ------_eventName == null------ ");
        else DebugBuild.Log($"{kind}{_eventName}------ {_eventVideoCount}");
        return _eventName.Length > 0;
    }
}
