// Picks kinds of characters out of texts.
public partial class Utility
{
    /// <summary>The clips that speak a number.</summary>
    public static List<string> ParseNumToAudioPath(int num) => [.. num.ToChinese().Select(static character => "算术/" + character)];

    /// <summary>
    /// Accented and full-width letters don't count, nor do Chinese characters, though char.IsLetter
    /// would take them.
    /// </summary>
    public static bool GetIsContainsLetter(string text) => text.Any(char.IsAsciiLetter);
    public static string GetLetter(string text) => Only(text, char.IsAsciiLetter);
    public static bool GetIsContainsCapitalLetter(string text) => text.Any(char.IsAsciiLetterUpper);
    public static string GetCapitalLetter(string text) => Only(text, char.IsAsciiLetterUpper);
    public static bool GetIsContainsLowercase(string text) => text.Any(char.IsAsciiLetterLower);
    public static string GetLowercase(string text) => Only(text, char.IsAsciiLetterLower);
    public static bool GetIsContainsNumber(string text) => text.Any(char.IsAsciiDigit);
    /// <summary>
    /// Signs and points are lost: "-3.5" gives "35".
    /// </summary>
    public static string GetNumber(string text) => Only(text, char.IsAsciiDigit);

    /// <summary>Digits of any script, and points.</summary>
    public static string GetRealNumber(string text) => Only(text, static character => char.IsDigit(character) || character == '.');
    /// <summary>
    /// Chinese punctuation and rarer characters outside this block are dropped: "第3课。" gives "第课".
    /// </summary>
    public static string GetChinese(string text) => Only(text, static character => character is >= '\u4e00' and <= '\u9fff');

    public static bool IsCurrentStringEqual(string nowValue, List<string> values) => values.Contains(nowValue);
    /// <summary>
    /// One shared string is enough; an empty list on either side gives false.
    /// </summary>
    public static bool IsHaveMultipleString(List<string> list, List<string> values) => list.Exists(values.Contains);

    /// <summary>
    /// Tests one char at a time and keeps their order, so "a1B2" gives "aB" for letters. Without a
    /// match the result is an empty string, not null.
    /// </summary>
    static string Only(string text, Func<char, bool> isWanted) => string.Concat(text.Where(isWanted));
}
