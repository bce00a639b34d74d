using System.Reflection;

namespace Lumetto;

/// <summary>What the ways of reaching members by name have in common. Errors of the members themselves come through as they are.</summary>
static class Members
{
    public const BindingFlags All = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The arguments' types; null for a null argument.</summary>
    public static Type?[] TypesOf(object?[]? args) => [.. (args ?? []).Select(static arg => arg?.GetType())];

    /// <summary>By name and types, else by name alone, which must then be the only one.</summary>
    public static MethodInfo? Method(Type type, string name, Type?[] types, BindingFlags flags) =>
        (types.Contains(null) ? null : type.GetMethod(name, flags, types!)) ?? type.GetMethod(name, flags);

    public static object? Call(MethodInfo method, object? target, object?[]? args) =>
        method.Invoke(target, BindingFlags.DoNotWrapExceptions, null, args, null);

    /// <summary>Without both lists, the constructor that takes nothing.</summary>
    public static object? Construct(Type type, Type[]? types, object?[]? values)
    {
        if (types is null || values is null) (types, values) = ([], []);
        return type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, types)
            ?.Invoke(BindingFlags.DoNotWrapExceptions, null, values, null);
    }

    public static object? Read(PropertyInfo? property, object? target) =>
        property?.GetValue(target, BindingFlags.DoNotWrapExceptions, null, null, null);

    public static void Write(PropertyInfo? property, object? target, object? value) =>
        property?.SetValue(target, value, BindingFlags.DoNotWrapExceptions, null, null, null);

    public static T? As<T>(object? value) => value is null ? default : (T)value;
}
