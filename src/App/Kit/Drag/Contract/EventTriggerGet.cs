namespace Lumetto.Zorbly.X;

/// <summary>An event trigger that one call finds or adds.</summary>
public class EventTriggerGet : EventTrigger
{
    public static EventTriggerGet Get(SceneObject thing) => thing.GetOrAdd<EventTriggerGet>();
}
