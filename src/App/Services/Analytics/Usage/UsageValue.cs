namespace UserLogCollection;

/// <summary>A value that is kept of how the app is used.</summary>
/// <param name="Name">The property's.</param>
/// <param name="Form">count, time (Unix seconds), length (seconds) or switch.</param>
/// <param name="Key">In the stores. Empty for a value that isn't kept.</param>
/// <param name="Entry">Its name in the summary. "-" for a value that isn't there.</param>
sealed record UsageValue(string Name, string Form, string Key, string Entry);
