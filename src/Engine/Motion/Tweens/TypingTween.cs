namespace Engine;

/// <summary>Shows a text letter by letter.</summary>
sealed class TypingTween(RichTextLabel subject, string text, float seconds) : Tween<RichTextLabel>(subject, seconds)
{
    protected override void Begin() => Subject.Text = text;

    // In the end all of it, so that the next text isn't cut.
    protected override void Apply(float share) =>
        Subject.VisibleCharacters = share >= 1 ? int.MaxValue : (int)(share * Subject.PlainText.Length);
}
