/*
 * Sets up slides, turns and rotations on an object in one chained call. The SceneObject forms
 * fetch the component through Listener, which adds it if it's missing, then pass on settings and
 * callbacks and return it for more; the Transform forms forward to them.
 */
namespace Lumetto.CodingTools;

// Slides and turns.
public static partial class GesturesExtension
{
    /// <summary>Only slides in that direction are complete; without one, all are.</summary>
    public static SlideEvent OnSlide(this SceneObject obj, SlideEvent.Direction direction, Action? down, Action? drag, Action? complete) =>
        Listener<SlideEvent>(obj).SetDirection(direction).OnDown(down).OnDrag(drag).OnComplete(complete);
    public static SlideEvent OnSlide(this Transform transform, SlideEvent.Direction direction, Action? down, Action? drag, Action? complete) =>
        transform.Object.OnSlide(direction, down, drag, complete);

    /// <param name="camera">The one that sees it.</param>
    /// <param name="update">Called with the degrees of each step.</param>
    public static TurnEvent OnTurn(this SceneObject obj, Camera? camera, Action? down, Action<float>? update, Action? dragEnd) =>
        Listener<TurnEvent>(obj).SetCamera(camera).OnDown(down).OnUpdate(update).OnDragEnd(dragEnd);
    public static TurnEvent OnTurn(this Transform transform, Camera? camera, Action? down, Action<float>? update, Action? dragEnd) =>
        transform.Object.OnTurn(camera, down, update, dragEnd);

    /// <summary>
    /// Arguments left out are passed on as well: a second call with only a speed of 10 also sets
    /// the direction to 左右 and hands OnUpdate a null.
    /// </summary>
    public static Rotate360 OnRotate360(this SceneObject obj, float speed = 6,
        Rotate360.RotateDirection direction = Rotate360.RotateDirection.左右, Action<Vector3>? update = null) =>
        Listener<Rotate360>(obj).SetSpeed(speed).SetRotateDirection(direction).OnUpdate(update);
    /// <summary>
    /// These defaults have to match those of the SceneObject form, because all three values are
    /// passed on explicitly.
    /// </summary>
    public static Rotate360 OnRotate360(this Transform transform, float speed = 6,
        Rotate360.RotateDirection direction = Rotate360.RotateDirection.左右, Action<Vector3>? update = null) =>
        transform.Object.OnRotate360(speed, direction, update);
}
