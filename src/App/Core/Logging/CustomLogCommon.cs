namespace Lumetto.Yiro;

/// <summary>The mark by which log views find the place that a line came from.</summary>
public static class CustomLogCommon
{
    public const string LogMark = "YIROMARKPATH..";

    public static string FormatContent(string content, string classFileNameOrFilePath, int line) =>
        $"{content}\n{LogMark}(at {classFileNameOrFilePath}:{line})";
}
