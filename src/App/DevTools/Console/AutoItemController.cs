/// <summary>A row of the console. A long line slides sideways under the finger; up and down, the whole list goes with it.</summary>
public class AutoItemController : Component, IPointerDown, IDrag
{
    const float _leftMargin = 10;

    /// <summary>A screen full of it says enough.</summary>
    const int longestText = 2000;

    AutoScrollController list = null!;
    RichTextLabel label = null!;
    Vector2 finger;
    AutoLog? line;
    int number;

    RectTransform Box => (RectTransform)Transform;
    public float Height => Box.SizeDelta.Y;

    protected override void OnCreated()
    {
        list = Object.GetInParents<AutoScrollController>()!;
        if (Object.Get<Graphic>() is null) Object.Add(new Image { Color = Color.Clear }); // to be dragged by
        Box.Pivot = new(0, 1);
        label = Transform.Find("Text")?.Object.Get<RichTextLabel>()
            ?? new SceneObject("Text", Transform).Add(new RichTextLabel { FontSize = 28, IsRich = false, Wraps = false, Align = TextAlign.UpperLeft });
        label.TakesPointers = true; // it reaches further than the row, which slides away with it
        label.Box.Pivot = new(0, 1);
    }

    /// <param name="shown">One of the view's lines.</param>
    /// <param name="place">Its number there, from 1 on.</param>
    /// <param name="width">The list's.</param>
    public void Show(AutoLog shown, int place, float width)
    {
        if (ReferenceEquals(line, shown) && number == place && Box.SizeDelta.X == width) return;
        (line, number) = (shown, place);
        string text = $"No.{place}  {shown}";
        label.Text = text.Length > longestText ? text[..longestText] + "…" : text;
        label.Color = shown.color;
        var size = label.Measure(float.PositiveInfinity);
        label.Box.Place(new(0, 1), new(_leftMargin, 0), size);
        Box.Place(new(0, 1), default, new(width, size.Y));
    }

    /// <param name="top">From the list's upper edge.</param>
    public void MoveTo(float top) => Box.AnchoredPosition = new(Box.AnchoredPosition.X, top);

    /// <summary>Back to the beginning of its line.</summary>
    public void SlideBack() => MoveSideways(0);

    public void OnPointerDown(PointerEvent pointer) => OnItemPointDown();
    public void OnDrag(PointerEvent pointer) => OnItemDrag();

    // Scenes bind their rows' events to these, too. The second call for the same event finds the finger where it was.

    public void OnItemPointDown() => finger = list.FingerPlace;

    public void OnItemDrag()
    {
        var step = list.FingerPlace - finger;
        finger += step;
        if (MathF.Abs(step.X) > MathF.Abs(step.Y)) Slide(step.X);
        else list.Object.Get<ManualScrollController>()!.ManualMoveItem(step.Y);
    }

    void Slide(float step)
    {
        float now = Box.AnchoredPosition.X, hidden = label.Box.SizeDelta.X - Box.SizeDelta.X + 20;
        if (step < 0 ? now >= -hidden : now <= 0) MoveSideways(now + step);
    }

    void MoveSideways(float left) => Box.AnchoredPosition = new(left, Box.AnchoredPosition.Y);
}
