namespace Lumetto.CodingTools;

/// <summary>
/// Makes scene objects answer to fingers, with one call each. An object that has the component already keeps it, with
/// every setting that the call doesn't name.
/// </summary>
public static partial class GesturesExtension
{
    public static void OnDown(this SceneObject obj, Action? callback) => obj.GetOrAdd<DownEvent>().OnDown(callback);
    public static void OnDown(this Transform transform, Action? callback) => transform.Object.OnDown(callback);
    public static void OnDown(this SceneObject obj, Action<DownEvent>? callback) => obj.GetOrAdd<DownEvent>().OnDown(callback);
    public static void OnDown(this Transform transform, Action<DownEvent>? callback) => transform.Object.OnDown(callback);

    public static void OnUp(this SceneObject obj, Action? callback) => obj.GetOrAdd<UpEvent>().OnUp(callback);
    public static void OnUp(this Transform transform, Action? callback) => transform.Object.OnUp(callback);
    public static void OnUp(this SceneObject obj, Action<UpEvent>? callback) => obj.GetOrAdd<UpEvent>().OnUp(callback);
    public static void OnUp(this Transform transform, Action<UpEvent>? callback) => transform.Object.OnUp(callback);

    public static void OnClick(this SceneObject obj, Action? callback) => obj.GetOrAdd<ClickEvent>().OnClick(callback);
    public static void OnClick(this Transform transform, Action? callback) => transform.Object.OnClick(callback);
    public static void OnClick(this SceneObject obj, Action<ClickEvent>? callback) => obj.GetOrAdd<ClickEvent>().OnClick(callback);
    public static void OnClick(this Transform transform, Action<ClickEvent>? callback) => transform.Object.OnClick(callback);

    public static DragEvent2D OnDrag2D(this SceneObject obj, Canvas canvas,
        Action<DragEvent2D>? down, Action<DragEvent2D>? drag, Action<DragEvent2D>? dragEnd)
    {
        var dragged = obj.GetOrAdd<DragEvent2D>().SetCanvas(canvas);
        dragged.OnDown(down).OnDrag(drag).OnDragEnd(dragEnd);
        return dragged;
    }

    public static DragEvent2D OnDrag2D(this Transform transform, Canvas canvas,
        Action<DragEvent2D>? down, Action<DragEvent2D>? drag, Action<DragEvent2D>? dragEnd) =>
        transform.Object.OnDrag2D(canvas, down, drag, dragEnd);

    public static DragEvent3D OnDrag3D(this SceneObject obj, Camera camera,
        Action<DragEvent3D>? down, Action<DragEvent3D>? drag, Action<DragEvent3D>? dragEnd)
    {
        var dragged = obj.GetOrAdd<DragEvent3D>().SetCamera(camera);
        dragged.OnDown(down).OnDrag(drag).OnDragEnd(dragEnd);
        return dragged;
    }

    public static DragEvent3D OnDrag3D(this Transform transform, Camera camera,
        Action<DragEvent3D>? down, Action<DragEvent3D>? drag, Action<DragEvent3D>? dragEnd) =>
        transform.Object.OnDrag3D(camera, down, drag, dragEnd);

    public static EventTriggerListener OnEventTrigger(this SceneObject obj) => obj.GetOrAdd<EventTriggerListener>();
    public static EventTriggerListener OnEventTrigger(this Transform transform) => transform.Object.OnEventTrigger();
}
