/*
 * Builds a strip with a label on the given floor, fades it in, lets it stand, then fades it out
 * and destroys it. No field remembers it: the next call finds a leftover by its name.
 */
namespace Host.Screens;

/// <summary>A short text near the lower edge that goes by itself.</summary>
static class Toast
{
    const float FadeTime = 0.25f;   // seconds
    const float Margin = 50;        // units

    public static void Show(RectTransform floor, string text, float seconds)
    {
        const string Name = "Toast";
        floor.Find(Name)?.Object.DestroyNow(); // two at once would hide each other
        var strip = new SceneObject(Name, floor).Add<Image>();
        strip.TakesPointers = false;
        strip.Sprite = ScreenParts.Picture("Panel");
        if (strip.Sprite == null) strip.Color = ScreenParts.Paper;
        else strip.Kind = ImageKind.Sliced;
        var label = ScreenParts.Label(strip.Transform, text, 44, ScreenParts.Ink);
        // Long texts wrap: a floor 1200 wide allows 900, one 1920 wide allows 1300.
        var size = label.Measure(MathF.Min(1300, floor.Size.X - 300));
        strip.Box.Place(new(0.5f, 0), new(0, 150), size + new Vector2(2 * Margin + 40, 2 * Margin));
        label.Box.Fill(Margin - 10);
        var all = strip.Add<CanvasGroup>();
        all.Alpha = 0;
        all.TakesPointers = false;
        all.FadeTo(1, FadeTime).InHostTime();
        // With 2 seconds, this fade begins at 2.25 and the strip is gone at 2.5.
        all.FadeTo(0, FadeTime).After(FadeTime + seconds).InHostTime().OnEnd(() => strip.Object.Destroy());
    }
}
