namespace Lumetto.Yiro;

/// <summary>The line of text on the canvas of subtitles.</summary>
public class ShowSubtitles : Component
{
    public RichTextLabel? subtitlesText;

    /// <summary>A canvas for the whole run, if its resource is there.</summary>
    internal static ShowSubtitles? Make()
    {
        if (Resources.Load<SceneObject>("SubtitlesCanvas")?.Copy() is not { } canvas) return null;
        canvas.Keep();
        return canvas.GetInChildren<ShowSubtitles>(includeInactive: true);
    }

    public void Show(string s) => subtitlesText?.Text = s;
}
