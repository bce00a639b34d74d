/*
 * Shows three masks, each with a stripe inside to make the cut visible. Cut builds a masked panel
 * 420 wide, and Stripe adds a child 600 wide, so the stripe would stick out on both sides without
 * the mask. The three differ in what shapes them: a mask within a mask, a fill amount and a
 * painted texture.
 */
namespace Gallery;

sealed class MasksScene : GalleryScene
{
    public override string Title => "A mask inside another, one that fills up, and one whose picture changes in each frame";

    public override void Build()
    {
        var screen = Flat.Screen();
        var outer = Cut(screen, -520);
        var inner = Cut(outer.Transform, 150);
        // Moved up and right, the inner mask reaches to 360 while the outer ends at 210, so both
        // cut the stripe.
        inner.Box.AnchoredPosition += new Vector2(0, 150);
        inner.Color = Color.Hex(0xffc9d4);
        Stripe(inner.Transform, 0x3a7bd5);

        var half = Cut(screen, 0);
        half.Sprite = null;
        half.Kind = ImageKind.Filled;
        half.FillAmount = 0.5f;
        Stripe(half.Transform, 0xff8a2a);

        var painted = Cut(screen, 520);
        var ring = new Texture2D(64, 64);
        for (int y = 0; y < 64; y++)
            for (int x = 0; x < 64; x++) ring[x, y] = Color.White.WithAlpha(Math.Clamp(8 - MathF.Abs(new Vector2(x - 31.5f, y - 31.5f).Length() - 23), 0, 1));
        painted.Sprite = new(ring);
        painted.Kind = ImageKind.Simple;
        painted.Object.Add<Fresh>().Texture = ring;
        Stripe(painted.Transform, 0x5cc98a);
    }

    static Image Cut(Transform parent, float x)
    {
        var panel = Flat.Panel(parent, new(0.5f), new(x, 0), new(420, 420), 0xffffff);
        panel.Object.Add<Mask>();
        return panel;
    }

    static void Stripe(Transform parent, int color) => Flat.Panel(parent, new(0.5f), default, new(600, 160), color);

    sealed class Fresh : Component
    {
        public Texture2D Texture = null!;
        /// <summary>
        /// The pixels stay the same; marking them makes the texture count as new in each frame.
        /// </summary>
        protected override void OnFrame() => Texture.MarkChanged();
    }
}
