/*
 * Keeps actions by clip name and time, and runs them when a clip event calls FireEvent with that
 * name as its text and that time as its number. It adds no events to clips itself.
 */
namespace Lumetto.zorblyV2;

/// <summary>Runs what code wants done at moments of clips, whenever this object's animator comes by there.</summary>
public class AnimationEventListenerV2 : Component
{
    readonly Dictionary<string, Dictionary<float, Action?>> _eventDic = [];

    public Dictionary<string, Dictionary<float, Action?>> EventDic => _eventDic;

    public void FireEvent(ClipEvent animationEvent)
    {
        // An unknown clip is logged, but an unknown time passes silently. Removing a clip's last
        // action leaves its empty entry, so later events stay silent.
        if (!_eventDic.TryGetValue(animationEvent.Text, out var times)) Log.Error("动画回调异常：当前不存在clipName:" + animationEvent.Text);
        else if (times.TryGetValue(animationEvent.Number, out var action)) action?.Invoke();
    }

    public void AddEvent(string clipName, float time, Action? action)
    {
        if (!_eventDic.TryGetValue(clipName, out var times)) _eventDic[clipName] = times = [];
        times[time] = times.GetValueOrDefault(time) + action;
    }

    public void RemoveEvent(string clipName, float time, Action? action)
    {
        if (!_eventDic.TryGetValue(clipName, out var times) || !times.TryGetValue(time, out var actions)) return;
        // Null is left once the last action is gone, and then the time goes too.
        if (actions - action is { } left) times[time] = left;
        else times.Remove(time);
    }

    public void RemoveEvent(string clipName, float time)
    {
        if (_eventDic.TryGetValue(clipName, out var times)) times.Remove(time);
    }

    public void RemoveEvent(string clipName) => _eventDic.Remove(clipName);
    public void RemoveAllEvent() => _eventDic.Clear();
}
