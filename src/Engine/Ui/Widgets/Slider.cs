/*
 * Keeps a number within its bounds and moves the fill and handle to match. Pointer presses, drags
 * and move events all end in the setter of Value, which rounds, clamps, redraws and raises
 * Changed. Drawing goes the other way, from the value through Share to the anchors.
 */
namespace Engine;

/// <summary>A number between two others, set by dragging a handle along a track.</summary>
public sealed class Slider : Control, IPotentialDrag, IDrag, IMove
{
    [Authored] float value;

    public float Min, Max = 1;
    public bool WholeNumbers, IsVertical;

    /// <summary>Reaches from the begin of its parent to the value.</summary>
    public RectTransform? Fill;

    /// <summary>Stands at the value within its parent.</summary>
    public RectTransform? Handle;
    public AuthoredEvent<float> Changed = new();

    public float Value
    {
        get => value;
        set
        {
            // Rounding comes before clamping, so a fractional bound can still be the result: 2.7
            // with a Max of 2.5 gives 2.5. A Max below Min counts as Min, since Clamp throws on
            // crossed bounds.
            value = Math.Clamp(WholeNumbers ? MathF.Round(value) : value, Min, MathF.Max(Min, Max));
            if (this.value == value) return;
            this.value = value;
            ShowValue();
            Changed.Raise(value);
        }
    }

    /// <summary>The value as a share of the way.</summary>
    public float Share
    {
        get => Max > Min ? (value - Min) / (Max - Min) : 0;
        set => Value = Min + (Max - Min) * value;
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Follow(pointer);
    }

    public void OnPotentialDrag(PointerEvent pointer) => pointer.HasThreshold = false;
    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    public void OnMove(AxisEvent move)
    {
        if (Reacts) Value += (IsVertical ? move.Direction.Y : move.Direction.X) * (WholeNumbers ? 1 : (Max - Min) / 10);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        // Places the parts for the starting value without raising Changed.
        ShowValue();
    }

    void Follow(PointerEvent pointer)
    {
        if (!Reacts) return;
        var track = Handle?.Parent as RectTransform ?? (RectTransform)Transform;
        int axis = IsVertical ? 1 : 0;
        var rect = track.Rect;
        // An empty track would divide by zero. A pointer at 0 on a track from -50 to 150 gives
        // 0.25; one beyond the ends is clamped by Value.
        if (rect.Size[axis] > 0) Share = (track.FromScreen(pointer.Position, pointer.Camera)[axis] - rect.Min[axis]) / rect.Size[axis];
    }

    void ShowValue()
    {
        int axis = IsVertical ? 1 : 0;
        if (Fill != null) Fill.AnchorMax = With(Fill.AnchorMax);
        if (Handle != null)
        {
            Handle.AnchorMin = With(Handle.AnchorMin);
            Handle.AnchorMax = With(Handle.AnchorMax);
        }

        Vector2 With(Vector2 anchor)
        {
            anchor[axis] = Share;
            return anchor;
        }
    }
}
