/*
 * Connects an object of one scene to callbacks that run when a finger touches, clicks or drags it
 * in a picture of that scene. Calls on a SceneObject go to a Through overload, which gets the
 * component from Listener, tells it by Init where the picture lies, and hands it back for the
 * callbacks. From then on the component turns a finger's place into a ray of the rendering camera
 * and looks for its object among the hits. The picture is either a RectTransform or the area
 * between two marks.
 */
namespace Lumetto.CodingTools;

// Things that are touched through a picture of their scene. The first camera sees the picture, the second renders it.
public static partial class GesturesExtension
{
    /// <summary>
    /// The component holds this callback and the one that takes a VDownEvent separately, so an
    /// object can have both, and the plain one runs first. Another call replaces only its own kind;
    /// null removes it.
    /// </summary>
    public static void OnVDown(this SceneObject obj, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action? callback) =>
        Through<VDownEvent>(obj, screenCamera, screen, renderCamera).OnVDown(callback);
    public static void OnVDown(this Transform transform, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action? callback) =>
        transform.Object.OnVDown(screenCamera, screen, renderCamera, callback);
    /// <summary>
    /// A bare null fits both callback types and doesn't compile, so clearing this one needs a cast
    /// to its type.
    /// </summary>
    public static void OnVDown(this SceneObject obj, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action<VDownEvent>? callback) =>
        Through<VDownEvent>(obj, screenCamera, screen, renderCamera).OnVDown(callback);
    public static void OnVDown(this Transform transform, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action<VDownEvent>? callback) =>
        transform.Object.OnVDown(screenCamera, screen, renderCamera, callback);
    /// <summary>
    /// The first mark is the lower left corner, the second the upper right. With marks seen at
    /// (100, 100) and (500, 300), a finger at (200, 200) is at (0.25, 0.5) of the picture; with the
    /// marks swapped it would be at (0.75, 0.5).
    /// </summary>
    public static void OnVDown(this SceneObject obj, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action? callback) =>
        Through<VDownEvent>(obj, screenCamera, point0, point1, renderCamera).OnVDown(callback);
    public static void OnVDown(this Transform transform, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action? callback) =>
        transform.Object.OnVDown(screenCamera, point0, point1, renderCamera, callback);
    public static void OnVDown(this SceneObject obj, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action<VDownEvent>? callback) =>
        Through<VDownEvent>(obj, screenCamera, point0, point1, renderCamera).OnVDown(callback);
    public static void OnVDown(this Transform transform, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action<VDownEvent>? callback) =>
        transform.Object.OnVDown(screenCamera, point0, point1, renderCamera, callback);

    /// <summary>
    /// The finger has to hit the object when it comes down and again where it lifts. The way it
    /// takes in between isn't checked.
    /// </summary>
    public static void OnVClick(this SceneObject obj, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action? callback) =>
        Through<VClickEvent>(obj, screenCamera, screen, renderCamera).OnVClick(callback);
    public static void OnVClick(this Transform transform, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action? callback) =>
        transform.Object.OnVClick(screenCamera, screen, renderCamera, callback);
    public static void OnVClick(this SceneObject obj, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action<VClickEvent>? callback) =>
        Through<VClickEvent>(obj, screenCamera, screen, renderCamera).OnVClick(callback);
    public static void OnVClick(this Transform transform, Camera? screenCamera, RectTransform screen, Camera renderCamera, Action<VClickEvent>? callback) =>
        transform.Object.OnVClick(screenCamera, screen, renderCamera, callback);
    public static void OnVClick(this SceneObject obj, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action? callback) =>
        Through<VClickEvent>(obj, screenCamera, point0, point1, renderCamera).OnVClick(callback);
    public static void OnVClick(this Transform transform, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action? callback) =>
        transform.Object.OnVClick(screenCamera, point0, point1, renderCamera, callback);
    public static void OnVClick(this SceneObject obj, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action<VClickEvent>? callback) =>
        Through<VClickEvent>(obj, screenCamera, point0, point1, renderCamera).OnVClick(callback);
    public static void OnVClick(this Transform transform, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera, Action<VClickEvent>? callback) =>
        transform.Object.OnVClick(screenCamera, point0, point1, renderCamera, callback);

    /// <summary>
    /// Init lays a new plane through the object's present position and sets the axis limit back to
    /// Plane, so SetAxisLimit has to follow this call, on the returned component. An offset or area
    /// limit set earlier stays, while all three callbacks are replaced, also by null.
    /// </summary>
    public static VDragEvent OnVDrag(this SceneObject obj, Camera? screenCamera, RectTransform screen, Camera renderCamera,
        Action<VDragEvent>? down, Action<VDragEvent>? drag, Action<VDragEvent>? dragEnd) =>
        Through<VDragEvent>(obj, screenCamera, screen, renderCamera).OnDown(down).OnDrag(drag).OnDragEnd(dragEnd);
    public static VDragEvent OnVDrag(this Transform transform, Camera? screenCamera, RectTransform screen, Camera renderCamera,
        Action<VDragEvent>? down, Action<VDragEvent>? drag, Action<VDragEvent>? dragEnd) =>
        transform.Object.OnVDrag(screenCamera, screen, renderCamera, down, drag, dragEnd);
    public static VDragEvent OnVDrag(this SceneObject obj, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera,
        Action<VDragEvent>? down, Action<VDragEvent>? drag, Action<VDragEvent>? dragEnd) =>
        Through<VDragEvent>(obj, screenCamera, point0, point1, renderCamera).OnDown(down).OnDrag(drag).OnDragEnd(dragEnd);
    public static VDragEvent OnVDrag(this Transform transform, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera,
        Action<VDragEvent>? down, Action<VDragEvent>? drag, Action<VDragEvent>? dragEnd) =>
        transform.Object.OnVDrag(screenCamera, point0, point1, renderCamera, down, drag, dragEnd);

    static T Through<T>(SceneObject obj, Camera? screenCamera, RectTransform screen, Camera renderCamera) where T : VBaseEvent, new()
    {
        var touched = Listener<T>(obj);
        // Before its first Init the component has the render type Null and no touch hits it. Init
        // is virtual: a VDragEvent also sets up its plane here.
        touched.Init(screenCamera, screen, renderCamera);
        return touched;
    }

    static T Through<T>(SceneObject obj, Camera? screenCamera, Transform point0, Transform point1, Camera renderCamera) where T : VBaseEvent, new()
    {
        var touched = Listener<T>(obj);
        // The component keeps the marks themselves and reads their positions for each finger
        // position, so they may move later. It has one picture at a time: this one also replaces a
        // RectTransform given before.
        touched.Init(screenCamera, point0, point1, renderCamera);
        return touched;
    }
}
