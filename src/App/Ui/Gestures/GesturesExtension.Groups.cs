namespace Lumetto.CodingTools;

// Switches for whole groups of draggable objects. Those that have no drag component are passed over.
public static partial class GesturesExtension
{
    public static void OpenAllDragEvent2D(this IEnumerable<SceneObject> objects) => Drags<DragEvent2D>(objects).OpenAllDragEvent2D();
    public static void OpenAllDragEvent2D(this IEnumerable<DragEvent2D> drags) => Switch(drags, true);
    public static void CloseAllDragEvent2D(this IEnumerable<SceneObject> objects) => Drags<DragEvent2D>(objects).CloseAllDragEvent2D();
    public static void CloseAllDragEvent2D(this IEnumerable<DragEvent2D> drags) => Switch(drags, false);

    /// <summary>Only the given one can be dragged then, also if it isn't among the others.</summary>
    public static void CloseOtherDragEvent2D(this IEnumerable<SceneObject> objects, DragEvent2D open) =>
        Drags<DragEvent2D>(objects).CloseOtherDragEvent2D(open);
    public static void CloseOtherDragEvent2D(this IEnumerable<DragEvent2D> drags, DragEvent2D open) => SwitchOthersOff(drags, open);

    public static void OpenAllDragEvent3D(this IEnumerable<SceneObject> objects) => Drags<DragEvent3D>(objects).OpenAllDragEvent3D();
    public static void OpenAllDragEvent3D(this IEnumerable<DragEvent3D> drags) => Switch(drags, true);
    public static void CloseAllDragEvent3D(this IEnumerable<SceneObject> objects) => Drags<DragEvent3D>(objects).CloseAllDragEvent3D();
    public static void CloseAllDragEvent3D(this IEnumerable<DragEvent3D> drags) => Switch(drags, false);

    /// <inheritdoc cref="CloseOtherDragEvent2D(IEnumerable{SceneObject}, DragEvent2D)"/>
    public static void CloseOtherDragEvent3D(this IEnumerable<SceneObject> objects, DragEvent3D open) =>
        Drags<DragEvent3D>(objects).CloseOtherDragEvent3D(open);
    public static void CloseOtherDragEvent3D(this IEnumerable<DragEvent3D> drags, DragEvent3D open) => SwitchOthersOff(drags, open);

    static IEnumerable<T> Drags<T>(IEnumerable<SceneObject> objects) where T : Component =>
        objects.Select(static obj => obj.Get<T>()).OfType<T>();

    static void Switch(IEnumerable<Component> drags, bool enabled)
    {
        foreach (var drag in drags) drag.Enabled = enabled;
    }

    // The chosen one isn't switched off in between: a finger may be holding it.
    static void SwitchOthersOff(IEnumerable<Component> drags, Component open)
    {
        Switch(drags.Where(drag => !ReferenceEquals(drag, open)), false);
        open.Enabled = true;
    }
}
