namespace Lumetto.JypTools;

/// <summary>Tells when a finger has slid far enough since its drag began. Presses are left to what lies on it and around it.</summary>
public class SlideGestures : CodingTools.SlideBase, IBeginDrag, IEndDrag
{
    public delegate void VoidDelegate(Direction direction, PointerEvent pointer, SceneObject go, SlideGestures component);

    VoidDelegate? _onComplete;
    Action? _onBeginSlide;
    Action<PointerEvent>? _onSliding;

    public SlideGestures() => (_disX, _disY) = ((int)Screen.Height / 6, (int)Screen.Height / 8);

    public SlideGestures SetAction(VoidDelegate? onComplete, Direction direction, Action? onBeginSlide, Action<PointerEvent>? onSliding)
    {
        _onComplete = onComplete;
        _onBeginSlide = onBeginSlide;
        _onSliding = onSliding;
        return SetDirection(direction);
    }

    /// <summary>Slides to other sides end without a call.</summary>
    public SlideGestures SetDirection(Direction direction)
    {
        _direction = direction;
        return this;
    }

    /// <summary>Ends a slide that is under way.</summary>
    public void ResetState() => LetGo();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (Begin(pointer)) _onBeginSlide?.Invoke();
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (!IsFollowed(pointer)) return;
        _onSliding.Tell(pointer);
        var step = Step(pointer);
        if (Completes(pointer, step)) _onComplete?.Invoke(step, pointer, Object, this);
    }

    /// <summary>Another finger may slide next.</summary>
    public void OnEndDrag(PointerEvent pointer)
    {
        if (IsFollowed(pointer)) LetGo();
    }
}
