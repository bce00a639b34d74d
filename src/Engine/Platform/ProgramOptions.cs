namespace Engine;

public static class ProgramOptions
{
    /// <summary>What stands after an option's name on the command line. Null if the option or its value is missing.</summary>
    public static string? ValueOf(this string[] args, string option) => Array.IndexOf(args, option) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
}
