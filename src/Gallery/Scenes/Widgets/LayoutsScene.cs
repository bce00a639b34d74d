/*
 * Shows four ways to place things on one screen: a header by anchors and offsets, a row and a grid
 * by layouts that arrange their children, and a bubble that takes its height from its text.
 */
namespace Gallery;

sealed class LayoutsScene : GalleryScene
{
    public override string Title => "Layouts: a header, a row that shares its width, a grid, a bubble as big as its text";

    public override void Build()
    {
        var screen = Flat.Screen(0xe6f5ff);
        var header = Flat.Panel(screen, default, default, default, 0x5aa9e6, "Header");
        header.Box.Stretch(new(0, 1), Vector2.One);
        header.Box.Pivot = new(0.5f, 1);
        // Offsets count from the anchors on the top edge: from 150 to 30 below it makes a header
        // 120 high, with 30 free at each side.
        header.Box.OffsetMin = new(30, -150);
        header.Box.OffsetMax = new(-30, -30);
        Flat.Label(header.Transform, "Stretched along the top", 50, 0xffffff);

        var row = new SceneObject("Row", screen).Add<HorizontalLayout>();
        ((RectTransform)row.Transform).Stretch(new(0, 0.5f), new(1, 0.75f), 30);
        row.Spacing = 20;
        row.SetsWidth = true;
        row.SetsHeight = true;
        row.SpreadsHeight = true;
        for (int i = 1; i <= 3; i++)
        {
            var part = Flat.Panel(row.Transform, default, default, default, 0xffb35c);
            // The shares 1, 2 and 3 add up to 6, so the parts get a sixth, a third and a half of
            // the width to share.
            part.Object.Add<LayoutElement>().Share = new(i, 0);
            Flat.Label(part.Transform, $"{i} of 6");
        }

        var grid = new SceneObject("Grid", screen).Add<GridLayout>();
        ((RectTransform)grid.Transform).Stretch(Vector2.Zero, new(0.5f), 30);
        grid.CellSize = new(120);
        grid.Spacing = new(16);
        grid.Align = TextAlign.MiddleCenter;
        for (int i = 0; i < 12; i++) Flat.Label(Flat.Panel(grid.Transform, default, default, default, 0x8fd694).Transform, $"{i + 1}", 50, 0xffffff);

        // The height of 0 is only a start: the layout adds its padding to the text's height, and
        // the SizeFitter sets the sum. The width stays 600, which leaves 520 for the text.
        var bubble = Flat.Panel(screen, new(0.75f, 0.25f), default, new(600, 0), 0xffffff, "Bubble");
        bubble.Object.Add(new VerticalLayout { Padding = new(40), SetsWidth = true, SetsHeight = true, SpreadsWidth = true });
        bubble.Object.Add<SizeFitter>().FitsHeight = true;
        Flat.Label(bubble.Transform, "This bubble is exactly as high as what it says, and it says quite a lot for such a small bubble.");
    }
}
