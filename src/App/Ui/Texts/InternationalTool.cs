using System.Text.RegularExpressions;

namespace Lumetto.CodingTools;

/// <summary>Texts that are written from right to left. The label itself joins their letters, orders them and ends the lines.</summary>
public static partial class InternationalTool
{
    /// <summary>Shows a text in as many lines as it needs, whether as it is typed or with its letters as they are seen.</summary>
    public static void ArabicMultiLine(RichTextLabel label, string? fixedStr) => SplitStringToMultiLine(label, fixedStr);

    /// <inheritdoc cref="ArabicMultiLine"/>
    public static void SplitStringToMultiLine(RichTextLabel label, string? str) =>
        Show(label, str is not null && ArabicLetters.AreJoined(str) ? ToTyped(str) : str);

    internal static void Show(RichTextLabel label, string? typed)
    {
        label.Wraps = label.KeepsWords = true;
        label.Overflow = TextOverflow.Show;
        label.SmallestSize = 0;
        if (!string.IsNullOrEmpty(typed)) label.Text = typed;
    }

    /// <summary>Joins the letters of a text as it is typed, and puts them as they are seen, from left to right.</summary>
    internal static string ToSeen(string typed) => Turn(ArabicLetters.Join(typed));

    /// <summary>Turns a text whose letters already stand as they are seen, from left to right, back into one as it is typed.</summary>
    internal static string ToTyped(string seen) => ArabicLetters.Part(Turn(seen));

    static string Turn(string text) => string.Join('\n', text.Split('\n').Select(static line =>
        string.Concat(NumbersAndLetters().Matches(line).Reverse().Select(static part => part.Value))));

    /// <summary>Numbers and Latin words read from left to right within any text.</summary>
    [GeneratedRegex(@"[0-9A-Za-z]+([.,:][0-9]+)*|[\uD800-\uDBFF].|.", RegexOptions.Singleline)]
    private static partial Regex NumbersAndLetters();
}
