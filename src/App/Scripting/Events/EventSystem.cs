/// <summary>What hands out touches, as scenes and scripts know it: an object. The engine does it, with or without one.</summary>
public class EventSystem : Component
{
    /// <summary>The scene's, made if it has none.</summary>
    internal static EventSystem Ins => SceneObject.First<EventSystem>() ?? (SceneObject.Find("EventSystem") ?? new("EventSystem")).GetOrAdd<EventSystem>();

    /// <summary>How far a pressed pointer has to go until it drags, in screen units.</summary>
    public float DragThreshold { get => Pointers.DragThreshold; set => Pointers.DragThreshold = value; }
}
