/// <summary>Darkens the screen except for one rectangle, to show a child what is meant. Its image has to fill the canvas.</summary>
public class RectMask : Component
{
    static readonly int rectProperty = Shader.PropertyNumber("_Rect");
    static readonly Vector2[] columns = [new(0), new(1), new(0.5f), new(0, 1)], rows = [new(1), new(0.5f), new(0), new(0, 1)];

    public Image? image;
    public CanvasScaler? canvasScaler;

    Vector4 from;
    MRect to;
    Vector2 toPivot;
    float share, screenWidth;
    Tween? moving;
    Routine? hiding;

    public static Vector4 GetAnchors(RectType type)
    {
        if (!Enum.IsDefined(type)) return default;
        var (x, y) = (columns[(int)type / 4], rows[(int)type % 4]);
        return new(x.X, y.X, x.Y, y.Y);
    }

    /// <summary>Screen units of a canvas unit.</summary>
    public float factor => canvasScaler == null ? 1
        : float.Lerp(Screen.Width / canvasScaler.ReferenceSize.X, Screen.Height / canvasScaler.ReferenceSize.Y, canvasScaler.Match);

    /// <summary>Shows it at once.</summary>
    /// <param name="pivot">The point of the rectangle, in shares of its size, that its place means.</param>
    public void ShowMask(MRect rect, Color color, Vector2 pivot = default)
    {
        Aim(rect, pivot);
        Tweens.Of(image!).Kill();
        image!.Color = color;
        Move(1);
    }

    /// <summary>Moves on from what is shown now, after half a second for the eye to follow the colour.</summary>
    public Tween ShowMask(MRect targetRect, Color targetColor, Ease easeType, float duration) =>
        Travel(targetRect, targetColor, easeType, duration, default, wait: 0.5f);

    public Tween ShowMask(MRect targetRect, Color targetColor, Ease easeType, float duration, Vector2 pivot) =>
        Travel(targetRect, targetColor, easeType, duration, pivot, wait: 0);

    /// <summary>Shows one rectangle and moves on to another.</summary>
    /// <param name="pivot">For the first one; the place of the other means its lower left corner.</param>
    public Tween ShowMask(MRect originRect, MRect targetRect, Color originColor, Color targetColor, Ease easeType, float duration, Vector2 pivot = default)
    {
        ShowMask(originRect, originColor, pivot);
        return ShowMask(targetRect, targetColor, easeType, duration);
    }

    public void HideMask() => image!.Enabled = false;

    /// <summary>Hides it after so many seconds, counted anew by each call.</summary>
    public void HideMask(float time)
    {
        hiding?.Stop();
        hiding = Lumetto.BehaviourExtension.InvokeWaitForSeconds(this, HideMask, time);
    }

    protected override void OnCreated()
    {
        if (image == null) image = Get<Image>()!;
        if (canvasScaler == null) canvasScaler = GetInParents<CanvasScaler>();
        image.Material = image.Material == null ? new Material(Resources.Load<Shader>("shaders/Spotlight")!) : new Material(image.Material);
    }

    protected override void OnFrame()
    {
        if (screenWidth != Screen.Width) Move(share);
    }

    Tween Travel(MRect rect, Color color, Ease ease, float seconds, Vector2 pivot, float wait)
    {
        Aim(rect, pivot);
        Tweens.Of(image!).Kill();
        image!.ColorTo(color, seconds).Ease(ease);
        return moving = Tweens.Change(0, 1, seconds, Move).Ease(ease).After(wait).OwnedBy(this);
    }

    void Aim(MRect rect, Vector2 pivot)
    {
        moving?.Kill();
        from = image!.Material!.GetVector(rectProperty);
        to = rect;
        toPivot = pivot;
        share = 0;
        image.Enabled = true;
    }

    void Move(float way)
    {
        share = way;
        screenWidth = Screen.Width;
        image!.Material!.SetVector(rectProperty, Vector4.Lerp(from, OnScreen(to, toPivot), way));
    }

    /// <summary>Its edges as shares of the screen.</summary>
    Vector4 OnScreen(MRect rect, Vector2 pivot)
    {
        var canvas = new Vector2(Screen.Width, Screen.Height) / factor;
        var anchors = rect.Anchors;
        var (left, right) = Span(anchors.X, anchors.Z, rect.X / canvas.X, rect.Width / canvas.X, pivot.X);
        var (bottom, top) = anchors.Y == anchors.W ? Span(anchors.Y, anchors.W, rect.Y / canvas.Y, rect.Height / canvas.Y, pivot.Y)
            : (anchors.Y + rect.Height / canvas.Y, anchors.W - rect.Y / canvas.Y);
        // What begins beyond the right or the upper edge comes in again at the other side.
        if (left > 1) (left, right) = (left - 1, right - 1);
        if (bottom > 1) (bottom, top) = (bottom - 1, top - 1);
        return new(left, bottom, right, top);

        static (float, float) Span(float low, float high, float place, float size, float pivot)
        {
            if (low != high) return (low + place, high - size);
            float start = low + place - pivot * size;
            return (start, start + size);
        }
    }
}
