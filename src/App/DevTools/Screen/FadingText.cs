namespace Lumetto.QrvExtension;

/// <summary>One text of <see cref="QrvScriptExtension"/>, which ends with itself or with its scene.</summary>
sealed class FadingText(string text, Rect place, float showTime) : Component
{
    const float fadeTime = 0.3f;
    readonly GuiStyle style = new();
    float age;

    protected override void OnFrame()
    {
        age += Time.Delta;
        if (age >= fadeTime + showTime + fadeTime) Object.Destroy();
    }

    protected override void OnGui()
    {
        float alpha = MathF.Min(age, fadeTime + showTime + fadeTime - age) / fadeTime;
        style.Color = Color.White.WithAlpha(Math.Clamp(alpha, 0, 1));
        Gui.Label(place, text, style);
    }
}
