namespace Engine;

/// <summary>
/// Lets a finger move content that is bigger than this rectangle. It runs on after a push and springs back from its ends.
/// Put a <see cref="ClipRect"/> beside it to cut off what is outside.
/// </summary>
public sealed class ScrollView : Component, IPotentialDrag, IBeginDrag, IDrag, IEndDrag, IScroll
{
    public RectTransform? Content;
    public bool MovesX, MovesY = true;

    /// <summary>Whether it can be pulled over its ends.</summary>
    public bool IsElastic = true;

    /// <summary>Whether it runs on when it is let go, and the part of its speed that is left after a second.</summary>
    public bool RunsOn = true;
    public float Slowing = 0.135f;

    /// <summary>Units for one step of the wheel.</summary>
    public float WheelStep = 80;
    public AuthoredEvent<Vector2> Scrolled = new();

    Vector2 grip, start, velocity, last;

    /// <summary>A finger drags it.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>How fast the content moves, in units a second.</summary>
    public Vector2 Velocity { get => velocity; set => velocity = value; }

    /// <summary>Which part is seen: (0, 0) the lower left end of the content, (1, 1) the upper right.</summary>
    public Vector2 Position
    {
        get
        {
            var (low, high) = Slack();
            var room = low - high;
            return new(room.X > 0 ? low.X / room.X : 0, room.Y > 0 ? low.Y / room.Y : 1);
        }
        set
        {
            if (Content == null) return;
            Layouts.Settle();
            var (low, high) = Slack();
            velocity = default;
            Move(low - value * (low - high));
        }
    }

    public void OnPotentialDrag(PointerEvent pointer) => velocity = default;

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (Content == null) return;
        IsHeld = true;
        grip = ((RectTransform)Transform).FromScreen(pointer.Position, pointer.Camera);
        start = Content.AnchoredPosition;
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (Content == null || !IsHeld) return;
        var way = ((RectTransform)Transform).FromScreen(pointer.Position, pointer.Camera) - grip;
        Move(start + way - Content.AnchoredPosition);
        var over = Excess();
        if (over == default) return;
        // The further over the end, the harder it pulls.
        var size = ((RectTransform)Transform).Size;
        Move(IsElastic ? new Vector2(Soften(over.X, size.X), Soften(over.Y, size.Y)) - over : -over);

        static float Soften(float over, float size) => MathF.Sign(over) * (1 - 1 / (MathF.Abs(over) * 0.55f / size + 1)) * size;
    }

    public void OnEndDrag(PointerEvent pointer) => IsHeld = false;

    public void OnScroll(PointerEvent pointer)
    {
        velocity = default;
        Move(new Vector2(pointer.Scroll.X, -pointer.Scroll.Y) * WheelStep);
        Move(-Excess());
    }

    protected override void OnCreated() => RectTransform.Ensure(Object);
    protected override void OnDisabled() => (IsHeld, velocity) = (false, default);

    protected override void OnLateFrame()
    {
        float delta = Time.RealDelta;
        if (Content == null || delta <= 0) return;
        if (IsHeld)
        {
            if (RunsOn) velocity = Vector2.Lerp(velocity, (Content.AnchoredPosition - last) / delta, MathF.Min(1, delta * 10));
        }
        else
        {
            var over = Excess();
            var way = Vector2.Zero;
            for (int axis = 0; axis < 2; axis++)
            {
                float speed = velocity[axis];
                if (over[axis] != 0 && IsElastic)
                {
                    way[axis] = Smooth.Damp(over[axis], 0, ref speed, 0.1f, delta) - over[axis];
                    if (MathF.Abs(over[axis] + way[axis]) < 0.1f)
                    {
                        way[axis] = -over[axis];
                        speed = 0;
                    }
                }
                else
                {
                    speed = RunsOn ? speed * MathF.Pow(Slowing, delta) : 0;
                    if (MathF.Abs(speed) < 1) speed = 0;
                    way[axis] = speed * delta;
                }
                velocity[axis] = speed;
            }
            if (way != default) Move(way);
            if (!IsElastic && Excess() is var beyond && beyond != default) Move(-beyond);
        }
        if (last != Content.AnchoredPosition)
        {
            last = Content.AnchoredPosition;
            Scrolled.Raise(Position);
        }
    }

    void Move(Vector2 way)
    {
        if (Content != null) Content.AnchoredPosition += new Vector2(MovesX ? way.X : 0, MovesY ? way.Y : 0);
    }

    /// <summary>How far the content reaches over the view at its lower left and its upper right; negative where it falls short.</summary>
    (Vector2 Low, Vector2 High) Slack()
    {
        if (Content == null) return default;
        var view = ((RectTransform)Transform).Rect;
        var content = Content.Rect;
        Span<Vector3> corners = [Content.ToWorld(new(content.Min, 0)), Content.ToWorld(new(content.Max, 0))];
        var (low, high) = (Transform.ToLocal(corners[0]), Transform.ToLocal(corners[1]));
        return (view.Min - new Vector2(low.X, low.Y), view.Max - new Vector2(high.X, high.Y));
    }

    /// <summary>How far it stands beyond its ends. Content that is smaller than the view rests at the upper left.</summary>
    Vector2 Excess()
    {
        var (low, high) = Slack();
        return new(MovesX ? Over(low.X, high.X, false) : 0, MovesY ? Over(low.Y, high.Y, true) : 0);

        static float Over(float low, float high, bool restsHigh)
        {
            if (low - high < 0) return restsHigh ? -high : -low;
            return low < 0 ? -low : high > 0 ? -high : 0;
        }
    }
}
