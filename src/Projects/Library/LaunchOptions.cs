namespace Fernhold;

/// <summary>What the developer who started the project has told it.</summary>
public static class LaunchOptions
{
    public static object? Value { get; set; }
}
