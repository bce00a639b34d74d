/*
 * Draws a finger across an imaginary wall and checks where PaintStroke sets its marks. Find stands
 * for the wall: it turns a screen point into a texture place, or null in the hole, and the stroke
 * calls it for points between two finger positions.
 */
using Zorbly.Paint;

namespace App.Tests.Paint;

public class PaintStrokeTests
{
    /// <summary>A wall of 1000 units whose texture has a seam in the middle, and a hole from 700 to 750.</summary>
    static Vector2? Find(Vector2 screen) =>
        screen.X is > 700 and < 750 ? null : new(screen.X < 500 ? 0.5f + screen.X / 1000 : (screen.X - 500) / 1000, 0.5f);

    [GameTheory]
    [InlineData(3)]
    [InlineData(80)]
    [InlineData(800)]
    public void MarksLieCloselyHoweverFastTheFingerIs(int speed)
    {
        var (stroke, marks) = (new PaintStroke(), new List<float>());
        // Undoes the seam, so that marks can be sorted along the wall: screen 100 lies at 0.6 in
        // the texture and becomes 0.1 again, screen 600 lies at 0.1 and becomes 0.6.
        void Mark(Vector2 place) => marks.Add(place.X < 0.5f ? place.X + 0.5f : place.X - 0.5f);
        for (int x = 0; x <= 1000; x += speed)
        {
            if (Find(new(x, 0)) is not { } place) continue;
            Mark(place);
            stroke.Go(new(x, 0), place, 0.02f, Find, Mark);
        }
        marks.Sort();
        // Marks are 0.02 apart, and 0.021 leaves room for rounding. The hole from 0.7 to 0.75 must
        // be the only wider gap, even at speed 800, where the finger is seen only at 0 and 800.
        var gaps = marks.Zip(marks.Skip(1)).Where(static pair => pair.Second - pair.First > 0.021f).ToArray();
        Assert.True(Assert.Single(gaps) is var (from, to) && from is > 0.67f and <= 0.7f && to is >= 0.75f and < 0.78f);
        Assert.InRange(marks.Count, 30, 350);
    }

    [GameFact]
    public void LiftedFingersBeginAnew()
    {
        var (stroke, count) = (new PaintStroke(), 0);
        void Go(float x) => stroke.Go(new(x, 0), Find(new(x, 0))!.Value, 0.02f, Find, _ => count++);
        Go(0);
        Go(100);
        Assert.InRange(count, 3, 10);
        count = 0;
        // Without this the way from 100 to 400 would be filled with marks.
        stroke.End();
        Go(400);
        Assert.Equal(0, count);
    }
}
