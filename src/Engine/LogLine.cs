namespace Engine;

/// <summary>One line of the log. Exceptions carry their stack.</summary>
public readonly record struct LogLine(LogLevel Level, string Text, string? Stack);
