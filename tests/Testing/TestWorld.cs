using System.Reflection;
using System.Runtime.Loader;

namespace Testing;

/// <summary>Our own libraries loaded once more, with untouched static fields. Packages and the test runner are shared.</summary>
sealed class TestWorld() : AssemblyLoadContext("test", isCollectible: true)
{
    static readonly HashSet<string> ours =
    [
        "Engine", "Ground", "Games", "App", "Host", "Studio", "Zorbly",
        "Testing", "Example", "Engine.Tests", "App.Tests", "Studio.Tests", "Play.Tests",
    ];

    /// <summary>This world's own copy of a type of ours; any other type is the same everywhere.</summary>
    public Type Fresh(Type type) =>
        Load(type.Assembly.GetName())?.GetType(type.FullName!, throwOnError: true) ?? type;

    protected override Assembly? Load(AssemblyName name)
    {
        if (name.Name is null || !ours.Contains(name.Name) && !name.Name.StartsWith("Scripts.", StringComparison.Ordinal)) return null;
        string path = Path.Combine(AppContext.BaseDirectory, name.Name + ".dll");
        return File.Exists(path) ? LoadFromAssemblyPath(path) : null;
    }
}
