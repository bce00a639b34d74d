/*
 * Converts and edits texts without keeping any state, so each result depends on the arguments
 * alone. Only ToEnum and AddSplit accept a null text.
 */
using System.Security.Cryptography;
using System.Text;

namespace Lumetto;

/// <summary>Small helpers on texts: names to enumerations, paths to URLs, digests.</summary>
public static class StringExtension
{
    public const string FileProtocol = "file://";
    public const string FileProtol = FileProtocol;

    /// <summary>By exact name; numbers don't count.</summary>
    public static T ToEnum<T>(this string? value, T defaultValue = default) where T : struct, Enum =>
        value is not null && Array.IndexOf(Enum.GetNames<T>(), value) >= 0 ? Enum.Parse<T>(value) : defaultValue;

    /// <summary>Puts the separator between characters, except beside one that is already there.</summary>
    public static string? AddSplit(this string? value, char separator = ' ')
    {
        if (value is null) return null;
        var split = new StringBuilder(value.Length * 2);
        for (int i = 0; i < value.Length; i++)
        {
            split.Append(value[i]);
            bool isLast = i == value.Length - 1;
            // The check for the last character comes first, as it keeps value[i + 1] within the
            // text. With '-' as separator, "ab-c" becomes "a-b-c".
            if (isLast || value[i] == separator || value[i + 1] == separator || (i > 0 && value[i - 1] == separator)) continue;
            split.Append(separator);
        }
        return split.ToString();
    }

    /// <summary>
    /// The range must lie within the text, or Remove throws. "abcdef" with 1, 2 and "X" gives
    /// "aXdef".
    /// </summary>
    public static string Replace(this string value, int startIndex, int length, string replacement) =>
        value.Remove(startIndex, length).Insert(startIndex, replacement);

    public static string ToWWWUrl(this string path) =>
        (path.Contains("://") ? path : FileProtocol + path).Replace('\\', '/');

    public static bool Contains(this string source, string value, StringComparison comparison) => source.IndexOf(value, comparison) >= 0;

    /// <summary>
    /// Gives 32 uppercase hex digits of the UTF-8 bytes, so compare with lowercase digests ignoring
    /// case.
    /// </summary>
    public static string ToMD5String(this string str) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(str)));
}
