using System.Reflection;
using System.Runtime.CompilerServices;

namespace Fernhold;

/// <summary>Members of script classes by name, inherited and private ones included. What was found once is kept until its domain leaves.</summary>
public static class ILReflectCache
{
    sealed class CacheItem
    {
        public readonly Dictionary<string, FieldInfo> Fields = [];
        public readonly Dictionary<string, PropertyInfo> Properties = [];
        public readonly Dictionary<string, MethodInfo> Methods = [];
    }

    const BindingFlags own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    // Weakly, since the last script scene of a domain is left after the domain.
    static readonly ConditionalWeakTable<Type, CacheItem> _vault = [];

    public static FieldInfo? GetField(Type? type, string name, bool isStatic) =>
        Find(type, name, static item => item.Fields, level => level.GetField(name, Flags(isStatic)));

    public static PropertyInfo? GetProperty(Type? type, string name, bool isStatic) =>
        Find(type, name, static item => item.Properties, level => level.GetProperty(name, Flags(isStatic)));

    public static MethodInfo? GetMethod(Type? type, string name, int paramCount) =>
        Find(type, $"{name}|{paramCount}", static item => item.Methods,
            level => Methods(level, name).FirstOrDefault(method => method.GetParameters().Length == paramCount));

    public static MethodInfo? GetMethod(Type? type, string name, Type[]? paramTypes, Type[]? genArgs, Type? retType) =>
        Find(type, $"{name}|{Names(paramTypes)}|{Names(genArgs)}|{retType?.FullName ?? "void"}", static item => item.Methods,
            level => Methods(level, name).Where(method => method.GetGenericArguments().Length == (genArgs?.Length ?? 0))
                .Select(method => genArgs is { Length: > 0 } ? method.MakeGenericMethod(genArgs) : method)
                .FirstOrDefault(method => (paramTypes is null || method.GetParameters().Select(static each => each.ParameterType).SequenceEqual(paramTypes))
                    && (retType is null || method.ReturnType == retType)));

    public static void ClearCache(ScriptLibrary domain)
    {
        foreach (var (type, _) in _vault)
            if (domain.Owns(type)) _vault.Remove(type);
    }

    static T? Find<T>(Type? type, string key, Func<CacheItem, Dictionary<string, T>> vault, Func<Type, T?> find) where T : class
    {
        if (type is null) return null;
        var known = vault(_vault.GetOrCreateValue(type));
        if (known.TryGetValue(key, out var found)) return found;
        for (var level = type; level is not null && found is null; level = level.BaseType) found = find(level);
        if (found is not null) known[key] = found;
        return found;
    }

    static IEnumerable<MethodInfo> Methods(Type level, string name) =>
        level.GetMethods(own | BindingFlags.Instance | BindingFlags.Static).Where(method => method.Name == name);

    static BindingFlags Flags(bool isStatic) => own | (isStatic ? BindingFlags.Static : BindingFlags.Instance);
    static string Names(Type[]? types) => types is null ? "null" : string.Join('&', types.Select(static type => type.FullName));
}
