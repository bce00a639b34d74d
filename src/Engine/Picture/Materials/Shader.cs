using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// How a surface looks, as a text file. Lines with @ set how it is drawn (queue, blend, cull, depth), begin its parts
/// (vertex, fragment, pass) or bring in one of the engine's files (include); the rest is GLSL. Each uniform it declares
/// is a property of its materials.
/// </summary>
public sealed class Shader : Asset
{
    /// <summary>Queues from here on are see-through: drawn from the far to the near.</summary>
    public const int Transparent = 2500;

    static readonly ConcurrentDictionary<string, Shader?> found = new();
    static readonly ConcurrentDictionary<string, int> numbers = new(), places = new();
    static int lastNumber;

    /// <param name="name">What materials and <see cref="Find"/> know it by.</param>
    /// <param name="text">The file's text.</param>
    public Shader(string name, string text)
    {
        Name = name;
        var parts = ShaderReader.Read(text);
        Queue = parts.Queue;
        Passes = parts.Passes;
        Properties = parts.Properties;
        WritesDepth = Array.Exists(parts.Passes, static pass => pass.Depth == DepthMode.Write);
    }

    /// <summary>Materials in a lower queue are drawn first: 1000 backgrounds, 2000 solid things, 3000 see-through ones.</summary>
    public int Queue { get; }
    public IReadOnlyList<ShaderPass> Passes { get; }

    /// <summary>What it draws hides what comes behind it.</summary>
    internal bool WritesDepth { get; }
    public IReadOnlyList<ShaderProperty> Properties { get; }

    /// <summary>One of the engine's own, or the one at shaders/NAME of the built-in resources.</summary>
    public static Shader? Find(string name) => found.GetOrAdd(name, static name =>
    {
        if (TextOf(name) is { } own) return new Shader(name, own);
        var ofApp = (Shader?)Resources.Store.Peek(typeof(Shader), "shaders/" + name);
        ofApp?.Name = name;
        return ofApp;
    });

    /// <summary>The file of one of the engine's own.</summary>
    internal static string? TextOf(string name)
    {
        using var file = typeof(Shader).Assembly.GetManifestResourceStream("shaders/" + name);
        return file is null ? null : new StreamReader(file).ReadToEnd();
    }

    /// <summary>The number by which materials also know a property: quicker than its name.</summary>
    public static int PropertyNumber(string name) => numbers.TryGetValue(name, out int number) ? number : numbers.GetOrAdd(name, static _ => Interlocked.Increment(ref lastNumber));

    /// <summary>That of the property which tells where a texture lies. What slides asks for it in each frame.</summary>
    internal static int PlaceNumber(string texture) => places.GetOrAdd(texture, static name => PropertyNumber(name + "Place"));

    internal ShaderProperty? Property(int number)
    {
        foreach (var property in Properties)
            if (property.Number == number) return property;
        return null;
    }
}
