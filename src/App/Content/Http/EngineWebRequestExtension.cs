/*
 * Reads length, date and error from an answer, with fixed values in place of exceptions when a
 * header is missing or unreadable.
 */
using System.Globalization;

namespace Lumetto;

/// <summary>Reads what an answer says about itself.</summary>
public static class EngineWebRequestExtension
{
    /// <summary>
    /// A length above 2147483647 doesn't fit an int and also gives 0.
    /// </summary>
    public static int GetContentLength(this WebRequest request) =>
        int.TryParse(request.GetAnswerHeader("Content-Length"), CultureInfo.InvariantCulture, out int length) ? length : 0;

    public static DateTime GetLastModified(this WebRequest request) =>
        DateTime.TryParse(request.GetAnswerHeader("Last-Modified"), CultureInfo.InvariantCulture, out var date) ? date : DateTime.MinValue;

    public static string GetDownloadError(this WebRequest request) => request.Error;
}
