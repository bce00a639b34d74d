using System.Reflection;
using System.Runtime.Loader;

namespace Lumetto.Yiro;

/// <summary>Finds libraries by the names that scripts and the service facade use. The app's own answer to several names together.</summary>
static class AppAssemblies
{
    static readonly string[] names = ["lm-yiro", "lm-yiro-internal", "Assembly-Main"];
    static readonly string[] libraries = ["Ground", "Games", "App"];

    static readonly AssemblyLoadContext context = AssemblyLoadContext.GetLoadContext(typeof(AppAssemblies).Assembly)!;

    /// <summary>The app's own libraries, lowest first. They are loaded if nothing has used them yet.</summary>
    public static IReadOnlyList<Assembly> Own { get; } = [.. libraries.Select(Load).OfType<Assembly>()];

    /// <summary>All that is loaded, the app's own included.</summary>
    public static IEnumerable<Assembly> Loaded => context.Assemblies;

    public static IEnumerable<Assembly> Find(string name) =>
        names.Contains(name) ? Own : context.Assemblies.Where(assembly => assembly.GetName().Name == name).Take(1);

    /// <summary>A type by its full name, in the libraries that answer to that name.</summary>
    public static Type? FindType(string library, string type) => In(Find(library), type);

    /// <summary>One of the app's own types by its full name, wherever it lives.</summary>
    public static Type? FindType(string type) => In(Own, type);

    static Type? In(IEnumerable<Assembly> libraries, string type) =>
        libraries.Select(library => library.GetType(type)).FirstOrDefault(static found => found is not null);

    // Tools that use the lower rooms alone don't bring the upper ones.
    static Assembly? Load(string name)
    {
        try { return context.LoadFromAssemblyName(new(name)); }
        catch (FileNotFoundException) { return null; }
    }
}
