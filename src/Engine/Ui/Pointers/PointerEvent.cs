namespace Engine;

/// <summary>A finger or the mouse, as its handlers see it. The same object accompanies a pointer through its whole life.</summary>
public sealed class PointerEvent : UiEvent
{
    internal readonly List<SceneObject> Entered = [];
    internal SceneObject? Clicked;

    internal PointerEvent(int pointer) => Pointer = pointer;

    /// <summary>The number of the finger; the mouse is 0.</summary>
    public int Pointer { get; }

    /// <summary>In screen units from the bottom left.</summary>
    public Vector2 Position { get; internal set; }
    public Vector2 Delta { get; internal set; }
    public Vector2 Scroll { get; internal set; }

    /// <summary>What is under the pointer now.</summary>
    public PointerHit Hit { get; internal set; }

    /// <summary>The very object that was pressed, be it with or without a handler; null while nothing is held.</summary>
    public SceneObject? Pressed { get; internal set; }
    public Vector2 PressPosition { get; internal set; }

    /// <summary>The latest press. What it holds can keep this, to know when it is over.</summary>
    public Press? Press { get; internal set; }

    /// <summary>The camera that saw what was pressed; null for canvases on the screen.</summary>
    public Camera? Camera { get; internal set; }

    /// <summary>What is or would be dragged.</summary>
    public SceneObject? Dragged { get; internal set; }
    public bool IsDragging { get; internal set; }

    /// <summary>A drag begins only after some way. Who wants the first move already switches this off.</summary>
    public bool HasThreshold { get; set; }
}
