using System.Reflection;
using System.Runtime.Loader;

namespace Engine;

/// <summary>A library of scripts that can be unloaded again. It shares all other libraries with the program.</summary>
public sealed class ScriptLibrary
{
    /// <summary>Refers to nothing of the library: the runtime keeps contexts until their libraries are gone.</summary>
    sealed class Context() : AssemblyLoadContext(null, isCollectible: true)
    {
        protected override Assembly? Load(AssemblyName name) => GetLoadContext(typeof(ScriptLibrary).Assembly)!.LoadFromAssemblyName(name);
    }

    readonly Context context = new();

    /// <param name="file">Can be closed afterwards.</param>
    /// <param name="symbols">Gives line numbers to errors.</param>
    public ScriptLibrary(Stream file, Stream? symbols = null)
    {
        ScriptServices.Remember();
        Assembly = context.LoadFromStream(file, symbols);
        Types = [.. Assembly.GetTypes().OrderBy(static type => type.MetadataToken)];
        TypeNames.Add(Assembly);
    }

    /// <summary>Raised before a library unloads, for parts of the program that keep what scripts give them.</summary>
    public static event Action<ScriptSweep>? Leaving;

    public Assembly Assembly { get; }

    /// <summary>All of its types, in the order in which they are written.</summary>
    public IReadOnlyList<Type> Types { get; }

    public bool Owns(Type type) => type.Assembly == Assembly;

    internal static bool IsScript(Assembly assembly) => AssemblyLoadContext.GetLoadContext(assembly) is Context;

    /// <summary>
    /// Ends what its scripts have left behind and lets the library go. Its memory is free as soon as nothing refers to it any more.
    /// </summary>
    /// <returns>What was left behind.</returns>
    public IReadOnlyList<string> Leave()
    {
        var sweep = new ScriptSweep(this);
        Leaving.Tell(sweep); // first: hubs keep count of what they hold
        sweep.Run();
        context.Unload();
        return sweep.Found;
    }
}
