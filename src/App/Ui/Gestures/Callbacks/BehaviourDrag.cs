/*
 * Keeps one callback for each stage of a drag and passes it the pointer event as it came; a stage
 * whose callback is null does nothing.
 */
namespace Lumetto.CodingTools;

/// <summary>Hands drags of its object to code.</summary>
public class BehaviourDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    Action<PointerEvent>? _onBeginDrag, _onDrag, _onEndDrag;

    /// <summary>
    /// Overwrites all three together, so a null drops the callback set before.
    /// </summary>
    public void SetBehaviourDrag(Action<PointerEvent>? onBeginDrag, Action<PointerEvent>? onDrag, Action<PointerEvent>? onEndDrag)
    {
        _onBeginDrag = onBeginDrag;
        _onDrag = onDrag;
        _onEndDrag = onEndDrag;
    }

    public void OnBeginDrag(PointerEvent pointer) => _onBeginDrag?.Invoke(pointer);
    public void OnDrag(PointerEvent pointer) => _onDrag?.Invoke(pointer);
    public void OnEndDrag(PointerEvent pointer) => _onEndDrag?.Invoke(pointer);
}
