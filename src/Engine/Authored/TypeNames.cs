using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.Loader;

namespace Engine;

/// <summary>The names under which scene files know component types. The engine's own go without their namespace.</summary>
public static class TypeNames
{
    const string own = "Engine.";
    static readonly ConcurrentDictionary<string, Type> found = new();

    public static string Of(Type type)
    {
        string name = type.FullName!;
        return type.Assembly == typeof(TypeNames).Assembly && name.StartsWith(own, StringComparison.Ordinal) ? name[own.Length..] : name;
    }

    public static Type? Find(string name)
    {
        if (found.TryGetValue(name, out var known)) return known;
        var type = typeof(TypeNames).Assembly.GetType(own + name) ?? Search(name);
        if (type is not null) found[name] = type; // a missing one may still come with a library
        return type;
    }

    static Type? Search(string name)
    {
        var context = AssemblyLoadContext.GetLoadContext(typeof(TypeNames).Assembly)!;
        if (In(context.Assemblies) is { } type) return type;
        // A scene may be the first to need a library that the program refers to but hasn't used yet.
        var loaded = context.Assemblies.ToArray();
        var names = loaded.Select(static assembly => assembly.GetName().Name).ToHashSet();
        var unused = loaded.SelectMany(static assembly => assembly.GetReferencedAssemblies())
            .Where(library => !IsPlatform(library.Name!) && names.Add(library.Name)).ToArray();
        return In(unused.Select(context.LoadFromAssemblyName));

        Type? In(IEnumerable<Assembly> libraries) =>
            libraries.Select(library => library.GetType(name)).FirstOrDefault(static type => type is not null);

        static bool IsPlatform(string library) =>
            library.StartsWith("System", StringComparison.Ordinal) || library.StartsWith("Microsoft", StringComparison.Ordinal) || library is "netstandard" or "mscorlib";
    }
}
