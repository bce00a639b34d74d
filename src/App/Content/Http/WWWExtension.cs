using System.Globalization;

/// <summary>Reads the head of an answer from the web.</summary>
public static class WWWExtension
{
    public static string? GetStatus(this WebRequest www) => www.GetAnswerHeader("STATUS");

    /// <summary>0 when the answer doesn't say.</summary>
    public static int GetContentLength(this WebRequest www) => int.TryParse(www.GetAnswerHeader("CONTENT-LENGTH"), CultureInfo.InvariantCulture, out int length) ? length : 0;
}
