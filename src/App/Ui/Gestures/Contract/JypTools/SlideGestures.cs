namespace Lumetto.JypTools;

/// <inheritdoc/>
public class SlideGestures : CodingTools.SlideEvent, IBeginDrag
{
    public delegate void VoidDelegate(Direction direction, PointerEvent pointer, SceneObject go, SlideGestures component);

    Action? _onBeginSlide;
    Direction last;
    PointerEvent? finger;

    public SlideGestures()
    {
        SetDisX((int)Screen.Height / 6);
        SetDisY((int)Screen.Height / 8);
    }

    public SlideGestures SetAction(VoidDelegate? onComplete, Direction direction, Action? onBeginSlide, Action<PointerEvent>? onSliding)
    {
        _onBeginSlide = onBeginSlide;
        OnUpdate((step, pointer) =>
        {
            if (!IsFollowed(pointer)) return;
            last = step;
            finger = pointer;
            onSliding?.Invoke(pointer);
        });
        OnComplete(() => onComplete?.Invoke(last, finger!, Object, this));
        return SetDirection(direction);
    }

    public new SlideGestures SetDirection(Direction direction)
    {
        base.SetDirection(direction);
        return this;
    }

    /// <summary>Ends a slide that is under way.</summary>
    public void ResetState() => LetGo();

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (IsFollowed(pointer)) _onBeginSlide?.Invoke();
    }
}
