/*
 * Checks how text is broken into lines, ordered, styled, shrunk and cut. Set lays out one text in
 * a box and returns the layout, whose lines and glyphs the tests then examine. Both refer by
 * character index to Plain, the text without its marks. Glyph places are measured from the upper
 * left corner of the box with y pointing up, so what lies in the box has a negative y.
 */
namespace Engine.Tests.Ui;

public class TextLayoutTests
{
    static TextLayout Set(string text, float size = 40, float width = 10000, float height = 10000, bool wrap = true,
        TextOverflow overflow = TextOverflow.Show, float smallest = 0, TextAlign align = TextAlign.UpperLeft)
    {
        var layout = new TextLayout();
        layout.SetText(text, isRich: true, bold: false);
        layout.Arrange(new(size) { Wrap = wrap, Overflow = overflow, SmallestSize = smallest, Align = align }, new(width, height));
        return layout;
    }

    static string[] Lines(TextLayout layout) => [.. layout.Lines.Select(line => layout.Plain[line.Start..line.End].TrimEnd())];

    /// <summary>
    /// An empty line counts as a line, hence the two bars in a row, and a word wider than the box
    /// is broken between its letters. In the Chinese text five characters of 40 would fit into 210,
    /// but the comma would then begin the next line, so the fifth character moves down with it.
    /// </summary>
    [GameTheory]
    [InlineData("the little bear sleeps", 200, "the little|bear|sleeps")]
    [InlineData("one\n\ntwo", 500, "one||two")]
    [InlineData("小熊睡觉了，晚安！", 210, "小熊睡觉|了，晚安！")] // a comma never begins a line
    [InlineData("Donaudampf", 100, "Don|auda|mpf")]
    public void LinesEndWhereTheScriptAllowsIt(string text, float width, string expected) =>
        Assert.Equal(expected.Split('|'), Lines(Set(text, width: width)));

    [GameFact]
    public void ArabicRunsToTheLeftAndNumbersInItToTheRight()
    {
        var layout = Set("عمر 25 سنة abc");
        // Sorting by x gives the characters as the eye meets them from the left, whatever their
        // order in the text.
        string seen = string.Concat(layout.Glyphs.OrderBy(glyph => glyph.X).Select(glyph => layout.Plain[glyph.Character]));
        Assert.Equal("abc ةنس 25 رمع", seen);
        // The text begins at its right edge, so the caret before the first character stands a
        // whole line width from the left.
        Assert.Equal(layout.Lines[0].Width, layout.CaretAt(0).Foot.X, 0.1f);
        Assert.Equal(1, layout.CharacterAt(new(layout.CaretAt(1).Foot.X, -10)));
    }

    [GameFact]
    public void MarksChangeTheLookAndOthersStay()
    {
        var layout = Set("a<color=red>b<size=80>c</size></color> <x> 1 < 2 <b>d</b>");
        Assert.Equal("abc <x> 1 < 2 d", layout.Plain);
        Assert.Equal((Color.Red, 80f), (layout.Glyphs[2].Color, layout.Glyphs[2].Size));
        Assert.Equal((null, 40f), (layout.Glyphs[0].Color, layout.Glyphs[0].Size));
        Assert.NotSame(layout.Glyphs[0].Face, layout.Glyphs[^1].Face);
    }

    [GameFact]
    public void BestFitFillsTheBoxWithoutTearingWords()
    {
        var layout = Set("Hello little elephant", size: 100, width: 200, height: 150, smallest: 10);
        Assert.InRange(layout.Size, 30, 60);
        // This compares whole lines: one that reads just "elephan" would mean that the last letter
        // had slipped to the next.
        Assert.DoesNotContain("elephan", Lines(layout));
        Assert.True(layout.Lines[^1].Top + layout.Lines[^1].Height <= 150);
    }

    [GameFact]
    public void WhatIsTooLongEndsWithDots()
    {
        var layout = Set("The little bear sleeps in the forest", width: 300, height: 60, overflow: TextOverflow.Dots);
        Assert.Single(layout.Lines);
        Assert.True(layout.Lines[0].Width <= 300);
        Assert.StartsWith("The little", Lines(layout)[0]);
        int count = layout.Glyphs.Count;
        Assert.True(count < Set("The little bear sleeps", wrap: false).Glyphs.Count);
        // A text that fits gets no dots: four letters, four glyphs.
        Assert.Equal(4, Set("bear", width: 300, height: 60, overflow: TextOverflow.Dots).Glyphs.Count);
        var arabic = Set("سطر طويل من الكلمات العربية", width: 300, height: 60, overflow: TextOverflow.Dots);
        // The dots carry the index at which the kept text ends, and in a line that runs to the
        // left they stand leftmost.
        Assert.Equal(arabic.Lines[0].End, arabic.Glyphs.MinBy(static glyph => glyph.X).Character);
    }

    [GameFact]
    public void AlignmentPlacesTheWholeText()
    {
        var glyph = Set("I", width: 500, height: 300, align: TextAlign.LowerRight).Glyphs[0];
        Assert.InRange(glyph.X, 480, 500);
        Assert.InRange(glyph.Y, -300, -285);
    }

    [GameFact]
    public void AMissingLetterIsToldOnceAndTheTextGoesOn()
    {
        using var log = new LogRecorder();
        Assert.Equal(3, Set("a\uE123b").Glyphs.Count);
        // A second layout with the same letter must add nothing to the log.
        Set("\uE123");
        Assert.Single(log.Lines);
    }
}
