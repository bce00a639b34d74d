using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.Loader;

namespace Engine;

/// <summary>
/// The names under which scene files know types. The engine's own go without their namespace; those of a script library
/// begin with its name ("Meadow/Frog"), since several libraries may have types of the same name.
/// </summary>
public static class TypeNames
{
    const string own = "Engine.";

    // Held weakly, or a library of scripts could never be unloaded.
    static readonly ConcurrentDictionary<string, WeakReference<Type>> found = new();
    static readonly ConcurrentDictionary<AssemblyLoadContext, bool> scripts = new();

    /// <summary>
    /// Lets scene files use the types of a library that was loaded into a context of its own, until that is unloaded.
    /// Libraries that the program refers to are found without this.
    /// </summary>
    public static void Add(Assembly library)
    {
        var context = AssemblyLoadContext.GetLoadContext(library)!;
        if (context == AssemblyLoadContext.GetLoadContext(typeof(TypeNames).Assembly) || !scripts.TryAdd(context, true)) return;
        found.Clear(); // an older library of that name may have been asked
        context.Unloading += static context =>
        {
            scripts.TryRemove(context, out _);
            found.Clear();
        };
    }

    public static string Of(Type type)
    {
        string name = type.FullName!;
        if (IsScript(type.Assembly)) return $"{type.Assembly.GetName().Name}/{name}";
        return type.Assembly == typeof(TypeNames).Assembly && name.StartsWith(own, StringComparison.Ordinal) ? name[own.Length..] : name;
    }

    public static Type? Find(string name)
    {
        if (found.TryGetValue(name, out var known) && known.TryGetTarget(out var type)) return type;
        int slash = name.IndexOf('/');
        type = slash >= 0 ? InScripts(name[..slash], name[(slash + 1)..]) : typeof(TypeNames).Assembly.GetType(own + name) ?? Search(name);
        if (type is not null) found[name] = new(type); // a missing one may still come with a library
        return type;
    }

    static bool IsScript(Assembly library) =>
        scripts.ContainsKey(AssemblyLoadContext.GetLoadContext(library)!) || library.IsDefined(typeof(ScriptLibraryAttribute));

    /// <summary>The studio links script libraries, the app loads each into a context of its own.</summary>
    static Type? InScripts(string library, string name) =>
        scripts.Keys.Append(AssemblyLoadContext.GetLoadContext(typeof(TypeNames).Assembly)!).SelectMany(static context => context.Assemblies)
            .FirstOrDefault(assembly => assembly.GetName().Name == library)?.GetType(name);

    static Type? Search(string name)
    {
        var context = AssemblyLoadContext.GetLoadContext(typeof(TypeNames).Assembly)!;
        if (In(context.Assemblies) is { } type) return type;
        // A scene may be the first to need a library that the program refers to, or one of its libraries does, but hasn't used yet.
        var names = context.Assemblies.Select(static assembly => assembly.GetName().Name).ToHashSet();
        var latest = context.Assemblies.ToArray();
        while (latest.Length > 0)
        {
            latest = [.. latest.SelectMany(static assembly => assembly.GetReferencedAssemblies())
                .Where(library => !IsPlatform(library.Name!) && names.Add(library.Name)).Select(context.LoadFromAssemblyName)];
            if (In(latest) is { } found) return found;
        }
        return null;

        Type? In(IEnumerable<Assembly> libraries) =>
            libraries.Select(library => library.GetType(name)).FirstOrDefault(static type => type is not null);

        static bool IsPlatform(string library) =>
            library.StartsWith("System", StringComparison.Ordinal) || library.StartsWith("Microsoft", StringComparison.Ordinal) || library is "netstandard" or "mscorlib";
    }
}
