/// <summary>A line of the debugging GUI that fades in, stays for a while, fades out and is gone.</summary>
sealed class FadingLine : Component
{
    const float fadeTime = 0.3f;

    readonly GuiStyle style = new() { Color = Color.White.WithAlpha(0) };
    string text = "";
    Rect place;

    public static void Show(string text, Rect place, float seconds)
    {
        var line = new SceneObject(nameof(FadingLine)).Add<FadingLine>();
        line.text = text;
        line.place = place;
        Tweens.Change(0, 1, fadeTime, line.Fade).OwnedBy(line);
        Tweens.Change(1, 0, fadeTime, line.Fade).After(fadeTime + seconds).OwnedBy(line).OnEnd(() => line.Object.Destroy());
    }

    void Fade(float alpha) => style.Color = Color.White.WithAlpha(alpha);

    protected override void OnGui() => Gui.Label(place, text, style);
}
