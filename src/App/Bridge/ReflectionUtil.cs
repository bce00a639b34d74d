/*
 * Searches the assemblies in this class's own load context for types assignable to T, passing over
 * those whose names mark them as platform code.
 */
using System.Runtime.Loader;

namespace Lumetto.Yiro;

/// <summary>Finds types by what they are.</summary>
public static class ReflectionUtil
{
    /// <summary>
    /// Prefixes of assembly names, case-sensitive: "Engine" would also skip an assembly named
    /// "EngineTools".
    /// </summary>
    static readonly string[] platform = ["System", "Microsoft", "netstandard", "mscorlib", "Engine"];

    /// <summary>Classes that are a T, without T itself, in order of loading and declaration.</summary>
    public static List<Type> FindSubTypesInAllAssemblies<T>()
    {
        var found = new List<Type>();
        // Only assemblies loaded by now are listed, so a later call may find more.
        foreach (var assembly in AssemblyLoadContext.GetLoadContext(typeof(ReflectionUtil).Assembly)!.Assemblies)
        {
            if (platform.Any(name => assembly.GetName().Name!.StartsWith(name, StringComparison.Ordinal))) continue;
            try
            {
                found.AddRange(assembly.GetTypes().Where(type => !type.IsInterface && type != typeof(T) && typeof(T).IsAssignableFrom(type)));
            }
            catch (System.Reflection.ReflectionTypeLoadException error)
            {
                // GetTypes throws before AddRange receives anything, so this assembly adds no
                // types and the search continues with the next.
                Log.Info("无法加载程序集内的类： " + assembly.FullName);
                Log.Exception(error);
            }
        }
        return found;
    }
}
