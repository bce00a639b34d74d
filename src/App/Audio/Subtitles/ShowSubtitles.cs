namespace Lumetto.Yiro;

/// <summary>The line of text on the canvas of subtitles.</summary>
public class ShowSubtitles : Component
{
    public RichTextLabel? subtitlesText;

    public void Show(string s) => subtitlesText?.Text = s;
}
