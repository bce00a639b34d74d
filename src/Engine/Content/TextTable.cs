namespace Engine;

/// <summary>Tables that are built into a library: a line for each row, its fields separated by tabs.</summary>
public static class TextTable
{
    /// <param name="library">Any type of the library.</param>
    /// <param name="name">The file's name.</param>
    public static string[][] Read(Type library, string name)
    {
        using var reader = new StreamReader(library.Assembly.GetManifestResourceStream(name)
            ?? throw new FileNotFoundException($"{library.Assembly.GetName().Name} has no table {name}."));
        return [.. reader.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(static line => line.TrimEnd('\r').Split('\t'))];
    }
}
