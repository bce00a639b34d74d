/*
 * Lists the types of loaded assemblies and picks from them by base type or by full name. Both ways
 * end in the GetTypes overload for a single assembly, which gives an empty list for one that can't
 * be read and remembers it in skipAsms. Searches by base type pass through SubTypes, and Instances
 * then makes an object of each usable result. Searches by name turn assembly names into assemblies
 * through Named, filter in FindTypes, and take the first match where a single type is wanted.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Lumetto.Yiro;

/// <summary>Finds types by what they are or by name. Every call searches anew, so keep what it gives.</summary>
public static class ReflectionUtil
{
    /// <summary>Libraries that hold nothing of the app's, as patterns of their names.</summary>
    public static readonly string[] CommonAsmExceptions =
    [
        "^System", "^Microsoft", "^netstandard", "^mscorlib", "^Engine", "^Host$", "Skia|HarfBuzz", "^(Raylib|Jitter2|NVorbis|INIFileParser)", "^(xunit|testhost)",
    ];

    /// <summary>Those whose types couldn't be listed. They are told of once.</summary>
    static readonly HashSet<string> skipAsms = [];

    // ---- by what they are: in order of loading, then of declaration ----

    public static List<Type> FindSubTypesInAllAssemblies<T>() => SubTypes<T>(AppAssemblies.Loaded, CommonAsmExceptions);
    /// <summary>
    /// With null for the exceptions no assembly is left out.
    /// </summary>
    public static List<Type> FindSubTypesInAssemblies<T>(Assembly[] assemblies, string[]? exceptions) => SubTypes<T>(assemblies, exceptions);
    /// <summary>
    /// Looks only where T itself is declared, so implementations in other assemblies aren't found.
    /// </summary>
    public static List<Type> FindSubTypesInTypeAssembly<T>() => SubTypes<T>([typeof(T).Assembly], null);

    /// <summary>One new instance of each class that can be made without arguments.</summary>
    public static List<T> FindSubClassesInAllAssemblies<T>() => Instances<T>(FindSubTypesInAllAssemblies<T>());
    public static List<T> FindSubClassesInAssemblies<T>(Assembly[] assemblies, string[]? exceptions) => Instances<T>(SubTypes<T>(assemblies, exceptions));
    public static List<T> FindSubClassesInTypeAssembly<T>() => Instances<T>(FindSubTypesInTypeAssembly<T>());

    /// <summary>
    /// T itself and interfaces are dropped, but abstract classes stay in, so a caller that creates
    /// objects must skip them as Instances does.
    /// </summary>
    static List<Type> SubTypes<T>(IEnumerable<Assembly> assemblies, string[]? exceptions) =>
        [.. GetTypes(assemblies.Where(assembly => !IsExcluded(assembly, exceptions)))
            .Where(static type => !type.IsInterface && type != typeof(T) && typeof(T).IsAssignableFrom(type))];

    static List<T> Instances<T>(List<Type> types)
    {
        var made = new List<T>();
        foreach (var type in types)
        {
            if (type.IsAbstract) continue;
            // A type whose constructor throws or that has none without parameters is logged and
            // left out; the rest are still made.
            try { made.Add((T)Activator.CreateInstance(type)!); }
            catch (Exception error) { YLog.Exception(error); }
        }
        return made;
    }

    // ---- by name ----

    public static Assembly[] GetAssemblies(string[]? exceptions) => [.. AppAssemblies.Loaded.Where(assembly => !IsExcluded(assembly, exceptions))];

    public static Type[] GetTypes(IEnumerable<Assembly> assemblies) => [.. assemblies.SelectMany(GetTypes)];
    public static Type[] GetTypes(IEnumerable<string> assemblyNames) => GetTypes(Named(assemblyNames));

    public static Type[] GetTypes(Assembly assembly)
    {
        // A failed assembly is known by its full name, so later searches pass over it without
        // trying or logging again.
        if (skipAsms.Contains(assembly.FullName!)) return [];
        try
        {
            // Throws if even one type can't be loaded, and then the whole assembly counts as
            // having none.
            return assembly.GetTypes();
        }
        catch (Exception error)
        {
            YLog.Info("无法加载程序集内的类： " + assembly.FullName);
            YLog.Exception(error);
            skipAsms.Add(assembly.FullName!);
            return [];
        }
    }

    /// <summary>
    /// Results follow the order of the assemblies, not of the names, and a name found in two
    /// assemblies gives two types. FullName includes the namespace and joins nested types with a
    /// plus, as in Outer+Inner.
    /// </summary>
    public static Type[] FindTypes(IEnumerable<Assembly> assemblies, IEnumerable<string> fullNames) =>
        [.. GetTypes(assemblies).Where(type => fullNames.Contains(type.FullName))];
    public static Type[] FindTypes(IEnumerable<string> assemblyNames, IEnumerable<string> fullNames) => FindTypes(Named(assemblyNames), fullNames);
    public static Type[] FindTypes(Assembly assembly, IEnumerable<string> fullNames) => FindTypes([assembly], fullNames);
    public static Type[] SearchTypes(IEnumerable<string> fullNames, string[]? exceptions) => FindTypes(GetAssemblies(exceptions), fullNames);

    public static Type? FindType(string assemblyName, string fullName) => FindType([assemblyName], fullName);
    public static Type? FindType(IEnumerable<string> assemblyNames, string fullName) => FindType(Named(assemblyNames), fullName);
    public static Type? FindType(Assembly assembly, string fullName) => FindType([assembly], fullName);
    /// <summary>
    /// The earliest assembly wins when several have the name; null if none has it.
    /// </summary>
    public static Type? FindType(IEnumerable<Assembly> assemblies, string fullName) => FindTypes(assemblies, [fullName]).FirstOrDefault();
    public static Type? SearchType(string fullName, string[]? exceptions) => FindType(GetAssemblies(exceptions), fullName);

    /// <summary>
    /// Two names may lead to the same assembly, whose types would be listed twice without Distinct.
    /// </summary>
    static IEnumerable<Assembly> Named(IEnumerable<string> names) => names.SelectMany(AppAssemblies.Find).Distinct();

    /// <summary>
    /// Patterns are case-sensitive and match anywhere in the simple name unless anchored: "^System"
    /// also excludes a name like SystemTools, "^Host$" only Host itself.
    /// </summary>
    static bool IsExcluded(Assembly assembly, string[]? exceptions) =>
        exceptions is not null && exceptions.Any(pattern => Regex.IsMatch(assembly.GetName().Name!, pattern));

    /// <summary>Truth values, characters and enumerations aren't numbers.</summary>
    public static bool IsNumber(Type type) => !type.IsEnum && Type.GetTypeCode(type) is >= TypeCode.SByte and <= TypeCode.Decimal;
}
