/*
 * Checks the sizes and places that rows, columns and grids give their children. Tests build boxes
 * with Make, set up a layout and call Layouts.Settle, which must come before any result is read.
 * In then turns a child's place into coordinates from the parent's lower left corner, so y grows
 * upwards.
 */
namespace Engine.Tests.Ui;

public class LayoutTests
{
    static RectTransform Make(Transform? parent, float width, float height)
    {
        var thing = new SceneObject("", parent);
        var box = thing.Transform as RectTransform ?? thing.Add<RectTransform>();
        box.Size = new(width, height);
        return box;
    }

    /// <summary>
    /// Adds the child's own rectangle to its position, then takes off the parent's corner, so
    /// pivots do not matter. Rotation and scale are not considered.
    /// </summary>
    static Rect In(RectTransform child)
    {
        var parent = (RectTransform)child.Parent!;
        var rect = child.Rect;
        return rect with { X = child.LocalPosition.X + rect.X - parent.Rect.X, Y = child.LocalPosition.Y + rect.Y - parent.Rect.Y };
    }

    [GameFact]
    public void ARowSharesItsRoom()
    {
        var row = Make(null, 500, 100);
        var layout = row.Add<HorizontalLayout>();
        layout.SetsWidth = true;
        layout.Spacing = 10;
        layout.Padding = new(20, 0, 30, 0);
        RectTransform a = Make(row, 1, 40), b = Make(row, 1, 40), hidden = Make(row, 1, 40);
        hidden.Object.Active = false;
        a.Add<LayoutElement>().Best = new(100, -1);
        b.Add<LayoutElement>().Best = new(100, -1);
        b.Get<LayoutElement>()!.Share = new(1, 0);
        Layouts.Settle();
        // Padding and spacing leave 500 - 50 - 10 = 440. Both want 100, and b alone has a share in
        // the 240 left over, so it gets 340. The hidden box takes no room, not even a gap.
        Assert.Equal((new Rect(20, 60, 100, 40), new Rect(130, 60, 340, 40)), (In(a), In(b)));
        row.Size = new(160, 100); // 100 left for two that want 200
        Layouts.Settle();
        Assert.Equal((50, 50), (a.Size.X, b.Size.X));
        a.Get<LayoutElement>()!.Least = new(80, 0);
        hidden.Object.Active = true;
        hidden.Object.Active = false;
        Layouts.Settle();
        // The least widths take 80 of the 100. The other 20 are split by what each still wants, 20
        // and 100: a gets 80 + 3.3 and b 16.7.
        Assert.Equal((83, 17), (MathF.Round(a.Size.X), MathF.Round(b.Size.X)));
    }

    [GameFact]
    public void ABubbleGrowsWithItsText()
    {
        var bubble = Make(null, 300, 10);
        var layout = bubble.Add<VerticalLayout>();
        layout.SetsWidth = true;
        layout.SetsHeight = true;
        layout.SpreadsWidth = true;
        layout.Padding = new(10);
        bubble.Add<SizeFitter>().FitsHeight = true;
        var label = Make(bubble, 1, 1).Add<RichTextLabel>();
        label.Text = "bear";
        Layouts.Settle();
        float oneLine = bubble.Size.Y;
        Assert.InRange(oneLine, 60, 80);
        label.Text = "The little bear sleeps in the forest";
        Layouts.Settle();
        Assert.Equal(280, label.Box.Size.X);
        // The longer text wraps to three lines within 300 - 2 * 10 = 280, and only the lines grow,
        // not the 20 of padding.
        Assert.Equal(20 + (oneLine - 20) * 3, bubble.Size.Y, 0.1f);
    }

    [GameFact]
    public void AGridFillsItsRows()
    {
        var grid = Make(null, 350, 400);
        var layout = grid.Add<GridLayout>();
        layout.CellSize = new(100, 50);
        layout.Spacing = new(10);
        grid.Add<SizeFitter>().FitsHeight = true;
        var cells = Enumerable.Range(0, 4).Select(_ => Make(grid, 1, 1)).ToArray();
        Layouts.Settle();
        // Three cells and two gaps take 320 of 350, and a fourth would not fit. Four cells
        // therefore need two rows: 50 + 10 + 50.
        Assert.Equal(110, grid.Size.Y);
        Assert.Equal(new Rect(220, 60, 100, 50), In(cells[2]));
        Assert.Equal(new Rect(0, 0, 100, 50), In(cells[3]));
        layout.FromRight = true;
        layout.Rearrange();
        Layouts.Settle();
        // Filling from the right starts at the right end of the 320 the columns take, not at the
        // grid's edge, so the first cell is at 220.
        Assert.Equal((new Rect(220, 60, 100, 50), new Rect(220, 0, 100, 50)), (In(cells[0]), In(cells[3])));
    }
}
