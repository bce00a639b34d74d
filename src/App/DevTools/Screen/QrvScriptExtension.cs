namespace Lumetto.QrvExtension;

/// <summary>For scripts that want to say something on the screen.</summary>
public static class QrvScriptExtension
{
    /// <summary>Fades a text in, shows it, and fades it out again.</summary>
    /// <param name="place">From the top left of the screen.</param>
    /// <param name="showTime">Seconds at full strength.</param>
    public static void FadeShowLogInWindow(string text, Rect place, float showTime = 1) =>
        new SceneObject("[FadingText]").Add(new FadingText(text, place, showTime));
}
