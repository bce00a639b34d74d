namespace Lumetto.CodingTools;

/// <summary>Answers the events that were put into an animator's clips for its object, a number of times or for ever.</summary>
public class AnimationEventListener : Component
{
    readonly List<(AnimationClip Clip, ClipEvent Event)> events = [];
    bool isAskedAnew;

    public Action? Action;
    public Action<string>? StringAction;

    /// <summary>Calls left, for all clips together; below 1 any number.</summary>
    public int Times;
    public List<string> ClipNames = [];

    public void DoAction()
    {
        if (Action is { } action) Call(action);
    }

    public void DoStringAction(string stringParameter)
    {
        if (StringAction is { } action) Call(() => action(stringParameter));
    }

    public void CheckTimes()
    {
        // At once: another event of the same frame would be one too many.
        if (Times >= 1 && --Times == 0) DestroyNow();
    }

    public void Once() => Times = 1;

    /// <summary>Takes its events from a clip. Those of others, who share the clip, stay.</summary>
    public void RemoveEvent(string clipName)
    {
        if (ClipNames.Remove(clipName)) Unlisten(clipName);
    }

    public void RemoveAllEvent()
    {
        foreach (string clipName in ClipNames) Unlisten(clipName);
        ClipNames.Clear();
    }

    internal void Listen(AnimationClip? clip, ClipEvent call)
    {
        if (clip == null) return;
        clip.Events.Add(call);
        events.Add((clip, call));
        isAskedAnew = true;
    }

    /// <summary>The action may ask for another event with its own number of times, or end the listening with <see cref="Once"/>.</summary>
    void Call(Action action)
    {
        if (Times == 1)
        {
            CheckTimes();
            action();
            return;
        }
        isAskedAnew = false;
        try { action(); }
        finally { if (!isAskedAnew) CheckTimes(); }
    }

    void Unlisten(string clipName)
    {
        foreach (var (clip, call) in events)
            if (clip.Name == clipName) clip.Events.Remove(call);
        events.RemoveAll(one => one.Clip.Name == clipName);
    }

    protected override void OnDestroyed() => RemoveAllEvent();
}
