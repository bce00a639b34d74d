namespace Host.Screens;

/// <summary>A panel that pops up over the dimmed app and takes all touches.</summary>
sealed class Dialog
{
    readonly SceneObject root;
    readonly Image panel;
    readonly Action closed;

    public Dialog(RectTransform floor, Vector2 size, Action closed)
    {
        this.closed = closed;
        var shade = new SceneObject("Dialog", floor).Add<Image>();
        root = shade.Object;
        shade.Box.Fill();
        shade.Color = new(0.2f, 0.12f, 0.1f, 0);
        shade.FadeTo(0.5f, 0.2f).InHostTime();
        panel = ScreenParts.Panel(root.Transform, size);
        panel.Transform.LocalScale = new(MathF.Min(1, 0.97f * floor.Size.X / size.X)); // narrow screens
        panel.Transform.ScaleFrom(0.6f, 0.3f).Ease(Ease.OutBack).InHostTime();
    }

    public Transform Panel => panel.Transform;
    public float Height => panel.Box.Size.Y;

    /// <param name="text">May take several lines.</param>
    /// <param name="y">Its middle, from that of the panel.</param>
    /// <param name="size">Of the letters; long texts get smaller ones.</param>
    public RichTextLabel Say(string text, float y, float size)
    {
        var label = ScreenParts.Label(Panel, text, size, ScreenParts.Ink);
        label.SmallestSize = 24;
        label.Box.Place(new(0.5f), new(0, y), new(panel.Box.Size.X - 160, size * 2.6f));
        return label;
    }

    /// <summary>It goes by itself when it is left alone.</summary>
    public void CloseWhenAbandoned(Action close) => root.Add<AbandonedWatch>().Close = close;

    public void Add(string picture, string text, Vector2 place, Action pressed) =>
        ScreenParts.Button(Panel, picture, text, place, new(350, 180), pressed);

    public void Shake() => panel.Transform.ShakeRotation(5, 0.4f).InHostTime();

    public void Close()
    {
        root.Destroy();
        closed();
    }
}
