/*
 * Acts on the event markers of a timeline and ignores other kinds. For each one it sends the
 * marker's signal, sets the speed if asked, then jumps. A signal is an action that AddEvent
 * registered under a key, an authored event picked by index, or both. Signals and jumps have
 * separate limits, whose tallies Counts keeps per marker in _executeDatas.
 */
namespace Lumetto.CodingTools;

/// <summary>Does what the markers of a timeline say. Scene code gives actions by name.</summary>
public sealed class EventMarkerReceiver : Component, ITimelineListener
{
    /// <summary>
    /// Markers pick from this list by position, so reordering it changes what they raise.
    /// </summary>
    [Authored] List<AuthoredEvent> _engineEvents = [];
    readonly Dictionary<string, Action?> _stringAction = [];

    /// <summary>How often each limited marker has come, for as long as this component lives.</summary>
    readonly Dictionary<TimelineMarker, ExecuteData> _executeDatas = [];

    public List<AuthoredEvent> EngineEvents => _engineEvents;

    public void OnMarker(TimelineGraph graph, TimelineMarker notification)
    {
        if (notification is not EventMarker marker) return;
        // The signal goes first, so its actions run before this marker changes speed or time.
        DispatchSignal(marker);
        if (marker.SetSpeed) graph.Speed = marker.Speed;
        JumpTo(graph, marker);
    }

    public void AddEvent(string key, Action? action, bool canOverride)
    {
        // Without canOverride the first action under a key stays, and the new one is only
        // reported.
        if (canOverride) _stringAction[key] = action;
        else if (!_stringAction.TryAdd(key, action)) Log.Error("存在相同StringKey!");
    }

    public void RemoveEvent(string key) => _stringAction.Remove(key);
    public void InvokeEvent(string key) => _stringAction.GetValueOrDefault(key).Tell();

    void DispatchSignal(EventMarker marker)
    {
        if (!Counts(marker, marker.ExecuteEventCount, 1)) return;
        if (marker.ExecuteStringAction) InvokeEvent(marker.StringKey);
        if (marker.ExecuteEngineEvent && marker.TargetEventIndex >= 0 && marker.TargetEventIndex < _engineEvents.Count)
            _engineEvents[marker.TargetEventIndex].Raise();
    }

    void JumpTo(TimelineGraph graph, EventMarker marker)
    {
        if (!marker.IsExecuteJump || !Counts(marker, marker.JumpCount, 0)) return;
        double? target = marker.MarkerJumpType == EventMarker.JumpType.JumpToTime ? marker.JumpTime
            : marker.JumpMarker != "" ? graph.FindMarker<EventMarker>(other => other.MarkerID == marker.JumpMarker)?.Time : null;
        // With no target, as when no marker has the wanted ID, the comparison with null is false
        // and the time stays.
        if (target <= graph.Length) graph.Time = target.Value;
    }

    /// <summary>Whether a marker may act once more. Its first coming is recorded by whichever of its two limits asks first.</summary>
    bool Counts(EventMarker marker, int limit, int counter)
    {
        if (limit < 0) return true;
        // The first coming stores zeros and passes. With a limit of 3 here and the other below 0,
        // the third coming counts 2 and passes, the fourth counts 3 and doesn't.
        if (_executeDatas.TryAdd(marker, default)) return true;
        var data = _executeDatas[marker];
        data[counter]++;
        // The struct was copied out of the dictionary, so the new count has to be stored back.
        _executeDatas[marker] = data;
        return data[counter] < limit;
    }

    struct ExecuteData
    {
        int _jumpCount, _executeEventCount;

        public int this[int index]
        {
            readonly get => index switch { 0 => _jumpCount, 1 => _executeEventCount, _ => -1 };
            set
            {
                if (index == 0) _jumpCount = value;
                else if (index == 1) _executeEventCount = value;
            }
        }
    }
}
