/*
 * Both overloads end at the one listener that the object carries, and return it.
 */
namespace Lumetto.CodingTools;

/// <summary>Listens to drags of any object.</summary>
public static class BehaviourDragExtension
{
    public static BehaviourDrag SetBehaviourDrag(this SceneObject obj, Action<PointerEvent>? onBeginDrag, Action<PointerEvent>? onDrag, Action<PointerEvent>? onEndDrag)
    {
        // A second call finds the same component, so its callbacks replace the earlier ones
        // instead of running beside them.
        var listener = obj.GetOrAdd<BehaviourDrag>();
        listener.SetBehaviourDrag(onBeginDrag, onDrag, onEndDrag);
        return listener;
    }

    public static BehaviourDrag SetBehaviourDrag(this Transform transform, Action<PointerEvent>? onBeginDrag, Action<PointerEvent>? onDrag, Action<PointerEvent>? onEndDrag) =>
        transform.Object.SetBehaviourDrag(onBeginDrag, onDrag, onEndDrag);
}
