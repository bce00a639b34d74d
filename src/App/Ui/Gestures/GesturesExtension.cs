/*
 * Puts a listening component on an object and hands it the caller's callbacks. The Transform forms
 * only forward to the SceneObject forms, and these get their component from Listener, which serves
 * the picture, slide and turn methods too. Since Listener searches before it adds, repeated calls
 * set up the same component again instead of stacking new ones.
 */
namespace Lumetto.CodingTools;

/// <summary>
/// Makes scene objects answer to fingers, with one call each. An object that has the component already keeps it, with
/// every setting that the call doesn't name.
/// </summary>
public static partial class GesturesExtension
{
    public static void OnDown(this SceneObject obj, Action? callback) => Listener<DownEvent>(obj).OnDown(callback);
    public static void OnDown(this Transform transform, Action? callback) => transform.Object.OnDown(callback);
    /// <summary>
    /// The lambda's parameters choose between the two forms; a bare null is ambiguous and needs a
    /// cast.
    /// </summary>
    public static void OnDown(this SceneObject obj, Action<DownEvent>? callback) => Listener<DownEvent>(obj).OnDown(callback);
    public static void OnDown(this Transform transform, Action<DownEvent>? callback) => transform.Object.OnDown(callback);

    public static void OnUp(this SceneObject obj, Action? callback) => Listener<UpEvent>(obj).OnUp(callback);
    public static void OnUp(this Transform transform, Action? callback) => transform.Object.OnUp(callback);
    public static void OnUp(this SceneObject obj, Action<UpEvent>? callback) => Listener<UpEvent>(obj).OnUp(callback);
    public static void OnUp(this Transform transform, Action<UpEvent>? callback) => transform.Object.OnUp(callback);

    public static void OnClick(this SceneObject obj, Action? callback) => Listener<ClickEvent>(obj).OnClick(callback);
    public static void OnClick(this Transform transform, Action? callback) => transform.Object.OnClick(callback);
    public static void OnClick(this SceneObject obj, Action<ClickEvent>? callback) => Listener<ClickEvent>(obj).OnClick(callback);
    public static void OnClick(this Transform transform, Action<ClickEvent>? callback) => transform.Object.OnClick(callback);

    public static DragEvent2D OnDrag2D(this SceneObject obj, Canvas canvas,
        Action<DragEvent2D>? down, Action<DragEvent2D>? drag, Action<DragEvent2D>? dragEnd)
    {
        // The canvas is set before the callbacks, and the result of SetCanvas is what the caller
        // gets for further settings.
        var dragged = Listener<DragEvent2D>(obj).SetCanvas(canvas);
        dragged.OnDown(down).OnDrag(drag).OnDragEnd(dragEnd);
        return dragged;
    }

    public static DragEvent2D OnDrag2D(this Transform transform, Canvas canvas,
        Action<DragEvent2D>? down, Action<DragEvent2D>? drag, Action<DragEvent2D>? dragEnd) =>
        transform.Object.OnDrag2D(canvas, down, drag, dragEnd);

    public static DragEvent3D OnDrag3D(this SceneObject obj, Camera camera,
        Action<DragEvent3D>? down, Action<DragEvent3D>? drag, Action<DragEvent3D>? dragEnd)
    {
        var dragged = Listener<DragEvent3D>(obj).SetCamera(camera);
        dragged.OnDown(down).OnDrag(drag).OnDragEnd(dragEnd);
        return dragged;
    }

    public static DragEvent3D OnDrag3D(this Transform transform, Camera camera,
        Action<DragEvent3D>? down, Action<DragEvent3D>? drag, Action<DragEvent3D>? dragEnd) =>
        transform.Object.OnDrag3D(camera, down, drag, dragEnd);

    /// <summary>
    /// Sets no callback itself; the caller adds them on the result. Even a call that only looks
    /// adds the component if there is none.
    /// </summary>
    public static EventTriggerListener OnEventTrigger(this SceneObject obj) => Listener<EventTriggerListener>(obj);
    public static EventTriggerListener OnEventTrigger(this Transform transform) => transform.Object.OnEventTrigger();

    /// <summary>Another kit listens with components of its own that derive from these. Each keeps its callbacks.</summary>
    static T Listener<T>(SceneObject obj) where T : Component, new()
    {
        // GetAll also finds components of derived types, so the exact type is compared; otherwise
        // a callback could land on a derived listener and replace the one there. A destroyed
        // component is passed over, and of several that fit, the first is taken.
        foreach (var known in obj.GetAll<T>())
            if (known.GetType() == typeof(T) && !known.IsDestroyed) return known;
        return obj.Add<T>();
    }
}
