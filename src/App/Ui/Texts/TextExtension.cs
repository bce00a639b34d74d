/// <summary>Texts that have to fit.</summary>
public static class TextExtension
{
    /// <summary>Shows as much of a text as its label has room for, then three dots.</summary>
    /// <returns>What is shown.</returns>
    public static string SetTextWithEllipsis(this RichTextLabel textComponent, string? value, bool onlyoneline = true)
    {
        value ??= "";
        textComponent.Wraps = !onlyoneline;
        textComponent.Overflow = TextOverflow.Cut;
        textComponent.Text = value;
        if (Fits(textComponent)) return value;
        int length = 0;
        for (int tooLong = value.Length; length + 1 < tooLong;)
        {
            int middle = (length + tooLong) / 2;
            textComponent.Text = value[..middle] + "...";
            if (Fits(textComponent)) length = middle;
            else tooLong = middle;
        }
        if (length > 0 && char.IsHighSurrogate(value[length - 1])) length--;
        return textComponent.Text = value[..length] + "...";
    }

    static bool Fits(RichTextLabel label)
    {
        var (room, text) = (label.Box.Size, label.Measure(label.Wraps ? label.Box.Size.X : float.PositiveInfinity));
        return text.X <= room.X + 0.5f && (!label.Wraps || text.Y <= room.Y + 0.5f);
    }
}
