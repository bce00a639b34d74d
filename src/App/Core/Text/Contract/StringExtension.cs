/*
 * Passes its work on to Lumetto.StringExtension, so both namespaces give the same results; only
 * IsEnum checks for itself.
 */
namespace Lumetto.Framework.ExtensionMethods;

/// <summary>Names to enumerations, separators, replaced ranges.</summary>
public static class StringExtension
{
    public static T ToEnum<T>(this string? value, T defaultValue = default) where T : struct, Enum => Lumetto.StringExtension.ToEnum(value, defaultValue);
    /// <summary>
    /// Compares with the members' names, case included; null and numeric texts such as "1" give
    /// false.
    /// </summary>
    public static bool IsEnum<T>(this string? value) where T : struct, Enum => Array.IndexOf(Enum.GetNames<T>(), value) >= 0;
    public static string? AddSplit(this string? value, char separator = ' ') => Lumetto.StringExtension.AddSplit(value, separator);
    public static string Replace(this string value, int startIndex, int length, string replacement) =>
        Lumetto.StringExtension.Replace(value, startIndex, length, replacement);
}
