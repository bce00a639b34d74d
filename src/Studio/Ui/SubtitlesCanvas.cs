/*
 * Builds the subtitle canvas and returns it to the caller instead of packing it; ShowSubtitles
 * gets the label to write into.
 */
using Lumetto.Yiro;

namespace Studio;

/// <summary>A line at the lower edge that says which sound plays, above everything else.</summary>
static class SubtitlesCanvas
{
    public const string Name = "SubtitlesCanvas";

    public static SceneObject Build()
    {
        var canvas = UiKit.Screen(Name, order: 1000).Object;
        // Nothing here may catch taps, as the canvas lies over the buttons of lower ones.
        canvas.Get<Canvas>()!.TakesPointers = false;
        var line = new SceneObject("Text", canvas.Transform).Add<RichTextLabel>();
        // The anchors span 90% of the width at the lower edge, so a SizeDelta of 0 across adds
        // nothing to that. With the pivot at the bottom, the line reaches from 24 to 134 above the
        // edge.
        line.Box.Stretch(new(0.05f, 0), new(0.95f, 0));
        line.Box.Pivot = new(0.5f, 0);
        line.Box.AnchoredPosition = new(0, 24);
        line.Box.SizeDelta = new(0, 110);
        line.FontSize = 44;
        line.SmallestSize = 24;
        line.TakesPointers = false;
        line.Align = TextAlign.UpperCenter;
        line.Color = Color.White;
        line.Outline = 4;
        line.OutlineColor = new(0.2f, 0.15f, 0.25f);
        canvas.Add<ShowSubtitles>().subtitlesText = line;
        return canvas;
    }
}
