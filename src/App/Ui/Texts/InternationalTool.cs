namespace Lumetto.CodingTools;

/// <summary>Texts that are written from right to left. The label itself joins their letters, orders them and ends the lines.</summary>
public static class InternationalTool
{
    /// <summary>Shows a text as it is typed, in as many lines as it needs.</summary>
    public static void ArabicMultiLine(RichTextLabel label, string? fixedStr) => SplitStringToMultiLine(label, fixedStr);

    /// <inheritdoc cref="ArabicMultiLine"/>
    public static void SplitStringToMultiLine(RichTextLabel label, string? str)
    {
        label.Wraps = true;
        label.Overflow = TextOverflow.Show;
        label.SmallestSize = 0;
        if (!string.IsNullOrEmpty(str)) label.Text = str;
    }
}
