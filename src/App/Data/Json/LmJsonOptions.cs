namespace Lumetto.Yiro;

/// <summary>How dates and texts look in JSON, and which fields are left out of it.</summary>
public class LmJsonOptions
{
    /// <summary>For files that people read.</summary>
    internal static readonly LmJsonOptions Readable = new() { disableUnicodeString = true };

    public enum DateTimeFormat { Unix, UnixMilliseconds, RFC1123, Sortable, Universal }

    public DateTimeFormat datetimeFormat;

    /// <summary>A date-time pattern that, when not empty, decides instead of <see cref="datetimeFormat"/>.</summary>
    public string? customDatetimeFromatString;

    /// <summary>Writes text outside of ASCII as it is.</summary>
    public bool disableUnicodeString;

    /// <summary>Writes of records the fields that a scene saves, and nothing else.</summary>
    internal bool OnlyAuthored;

    /// <summary>Fields, not properties, that the writer leaves out.</summary>
    public IEnumerable<string>? ignoredNames;
}
