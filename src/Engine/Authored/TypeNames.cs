using System.Collections.Concurrent;
using System.Runtime.Loader;

namespace Engine;

/// <summary>The names under which scene files know component types. The engine's own go without their namespace.</summary>
public static class TypeNames
{
    const string own = "Engine.";
    static readonly ConcurrentDictionary<string, Type?> found = new();

    public static string Of(Type type)
    {
        string name = type.FullName!;
        return type.Assembly == typeof(TypeNames).Assembly && name.StartsWith(own, StringComparison.Ordinal) ? name[own.Length..] : name;
    }

    public static Type? Find(string name) => found.GetOrAdd(name, static name =>
    {
        var engine = typeof(TypeNames).Assembly;
        if (engine.GetType(own + name) is { } ours) return ours;
        var context = AssemblyLoadContext.GetLoadContext(engine)!;
        return context.Assemblies.Select(assembly => assembly.GetType(name)).FirstOrDefault(static type => type is not null);
    });
}
