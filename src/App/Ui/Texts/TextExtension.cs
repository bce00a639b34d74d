using Lumetto;

/// <summary>Texts that have to fit.</summary>
public static class TextExtension
{
    const string dots = "...";

    /// <summary>Shows as much of a text as its label has room for, then three dots.</summary>
    /// <param name="onlyoneline">Shows one line, in a label that is no higher than two letters.</param>
    /// <returns>What is shown.</returns>
    public static string SetTextWithEllipsis(this RichTextLabel textComponent, string? value, bool onlyoneline = true)
    {
        value ??= "";
        textComponent.Wraps = !onlyoneline;
        textComponent.Overflow = TextOverflow.Cut;
        if (onlyoneline)
        {
            value = value.Replace(' ', '\u00a0');
            float most = 2 * textComponent.FontSize;
            if (textComponent.Box.Size.Y > most) textComponent.Box.SetHeight(most);
        }
        textComponent.Text = dots;
        float line = textComponent.PreferredHeight;
        var room = textComponent.Box.Size;
        room.Y = onlyoneline ? line : MathF.Max(room.Y, line); // the first line is always seen
        if (Fits(value)) return value;
        int length = 0;
        for (int tooLong = value.Length; length + 1 < tooLong;)
        {
            int middle = (length + tooLong) / 2;
            if (Fits(value[..middle] + dots)) length = middle;
            else tooLong = middle;
        }
        if (length > 0 && char.IsHighSurrogate(value[length - 1])) length--;
        return textComponent.Text = value[..length] + dots;

        bool Fits(string text)
        {
            textComponent.Text = text;
            var size = textComponent.Measure(room.X);
            return size.X <= room.X + 0.5f && size.Y <= room.Y + 0.5f;
        }
    }
}
