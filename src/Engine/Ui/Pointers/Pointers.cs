namespace Engine;

/// <summary>
/// Turns what fingers and the mouse do into events for the objects under them. Input feeds every pointer once a frame,
/// also when it rests.
/// </summary>
public static class Pointers
{
    static readonly List<PointerEvent> pointers = [];
    static readonly List<SceneObject> above = [];

    /// <summary>How far a pressed pointer has to go until it drags, in screen units.</summary>
    public static float DragThreshold { get; set; } = 12;

    /// <summary>A finger or the mouse went down on something that reacts to it.</summary>
    public static event Action<SceneObject>? Pressed;

    public static List<IPointerRaycaster> Raycasters { get; } = [];

    /// <summary>What lies under a point of the screen.</summary>
    public static PointerHit Cast(Vector2 point)
    {
        var nearest = default(PointerHit);
        foreach (var raycaster in Raycasters)
            if (raycaster.Cast(point) is { Object: not null } hit && hit.IsBefore(nearest)) nearest = hit;
        return nearest;
    }

    /// <summary>Everything under a point of the screen, the topmost first.</summary>
    public static List<PointerHit> CastAll(Vector2 point)
    {
        var hits = new List<PointerHit>();
        foreach (var raycaster in Raycasters) raycaster.CastAll(point, hits);
        // A sort that keeps equals in their order: they come with the topmost first.
        return [.. hits.Order(Comparer<PointerHit>.Create(static (a, b) => a.IsBefore(b) ? -1 : b.IsBefore(a) ? 1 : 0))];
    }

    /// <summary>Whether the pointer is above something, so that a game may leave the press to it.</summary>
    public static bool IsOverObject(int pointer = 0) => pointers.Find(one => one.Pointer == pointer) is { } known && known.Hit.Object != null;

    public static void Feed(in PointerSample sample)
    {
        if (sample.Pointer == 0) GuiPointer.Take(sample);
        var data = Of(sample.Pointer);
        bool isNew = sample.Phase == PointerPhase.Down && data.Pressed is null && sample.IsTouch;
        data.Delta = isNew ? default : sample.Position - data.Position;
        data.Position = sample.Position;
        data.Hit = Cast(sample.Position);
        Enter(data, data.Hit.Object);
        switch (sample.Phase)
        {
            case PointerPhase.Down: Press(data); break;
            case PointerPhase.Up: Release(data, isCancelled: false); break;
            case PointerPhase.Cancel: Release(data, isCancelled: true); break;
        }
        if (sample.Phase != PointerPhase.Down) Drag(data);
        if (sample.Scroll != default)
        {
            data.Scroll = sample.Scroll;
            UiEvents.Climb<IScroll>(data.Hit.Object, data, static (handler, data) => handler.OnScroll((PointerEvent)data));
            data.Scroll = default;
        }
        if (sample.IsTouch && sample.Phase is PointerPhase.Up or PointerPhase.Cancel)
        {
            Enter(data, null);
            data.Hit = default;
        }
    }

    static PointerEvent Of(int pointer)
    {
        foreach (var known in pointers)
            if (known.Pointer == pointer) return known;
        var made = new PointerEvent(pointer);
        pointers.Add(made);
        return made;
    }

    static void Press(PointerEvent data)
    {
        if (data.Pressed is not null) Release(data, isCancelled: true); // its end got lost
        var under = data.Hit.Object;
        data.Pressed = under;
        data.PressPosition = data.Position;
        data.Press = new();
        data.Camera = data.Hit.Camera;
        data.HasThreshold = true;
        data.Clicked = UiEvents.Handler<IPointerClick>(under);
        data.Dragged = UiEvents.Handler<IDrag>(under);
        if (Selection.Current != null && !ReferenceEquals(UiEvents.Handler<ISelect>(under), Selection.Current)) Selection.Select(null);
        if ((UiEvents.Handler<IPointerDown>(under) ?? data.Clicked) is { } pressed) Pressed.Tell(pressed);
        UiEvents.Climb<IPointerDown>(under, data, static (handler, data) => handler.OnPointerDown((PointerEvent)data));
        if (data.Dragged is not null)
            UiEvents.Climb<IPotentialDrag>(data.Dragged, data, static (handler, data) => handler.OnPotentialDrag((PointerEvent)data));
    }

    static void Drag(PointerEvent data)
    {
        if (data.Pressed is null || data.Dragged is null || data.Delta == default) return;
        if (!data.IsDragging)
        {
            if (data.HasThreshold && (data.Position - data.PressPosition).Length() < DragThreshold) return;
            data.IsDragging = true;
            UiEvents.Climb<IBeginDrag>(data.Dragged, data, static (handler, data) => handler.OnBeginDrag((PointerEvent)data));
            // Dragging a list by one of its buttons isn't meant as a press of the button.
            if (!ReferenceEquals(data.Clicked, data.Dragged)) data.Clicked = null;
        }
        UiEvents.Climb<IDrag>(data.Dragged, data, static (handler, data) => handler.OnDrag((PointerEvent)data));
    }

    static void Release(PointerEvent data, bool isCancelled)
    {
        if (data.Pressed is null && data.Dragged is null) return;
        if (!isCancelled) Drag(data); // the last bit of the way
        data.Press!.IsLifted = true;
        UiEvents.Climb<IPointerUp>(data.Pressed, data, static (handler, data) => handler.OnPointerUp((PointerEvent)data));
        var under = isCancelled ? null : data.Hit.Object;
        if (data.Clicked != null && ReferenceEquals(UiEvents.Handler<IPointerClick>(under), data.Clicked))
            UiEvents.Climb<IPointerClick>(data.Clicked, data, static (handler, data) => handler.OnPointerClick((PointerEvent)data));
        if (data.IsDragging && under != null) UiEvents.Climb<IDrop>(under, data, static (handler, data) => handler.OnDrop((PointerEvent)data));
        data.Press.HasLetGo = true;
        if (data.IsDragging) UiEvents.Climb<IEndDrag>(data.Dragged, data, static (handler, data) => handler.OnEndDrag((PointerEvent)data));
        data.Pressed = data.Clicked = data.Dragged = null;
        data.IsDragging = false;
        data.Camera = null;
    }

    /// <summary>Tells everything from the object up that the pointer came, and what lies elsewhere that it left.</summary>
    static void Enter(PointerEvent data, SceneObject? thing)
    {
        above.Clear();
        if (thing != null)
            for (var level = thing.Transform; level is not null; level = level.Parent) above.Add(level.Object);
        for (int i = 0; i < data.Entered.Count;)
        {
            var left = data.Entered[i];
            if (above.Contains(left)) { i++; continue; }
            data.Entered.RemoveAt(i);
            UiEvents.Call<IPointerExit>(left, data, static (handler, data) => handler.OnPointerExit((PointerEvent)data));
        }
        for (int i = 0; i < above.Count; i++)
        {
            if (data.Entered.Contains(above[i])) continue;
            data.Entered.Add(above[i]);
            UiEvents.Call<IPointerEnter>(above[i], data, static (handler, data) => handler.OnPointerEnter((PointerEvent)data));
        }
    }
}
