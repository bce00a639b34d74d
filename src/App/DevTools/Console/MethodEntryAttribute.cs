using System.Reflection;

namespace Lumetto.Yiro.LogCat;

/// <summary>Offers a static method to testers as a command.</summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public sealed class MethodEntryAttribute(string description, params object[]? args) : Attribute
{
    public string Description => description;

    /// <summary>What the method is called with each time.</summary>
    public object[]? Args => args;

    /// <summary>Every method of the app's libraries that is marked.</summary>
    public static IReadOnlyList<(MethodEntryAttribute Attribute, MethodInfo Method)> MethodEntrys { get; } =
    [
        .. from type in ReflectionUtil.GetTypes(ReflectionUtil.GetAssemblies(ReflectionUtil.CommonAsmExceptions))
           from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           let mark = method.GetCustomAttribute<MethodEntryAttribute>(inherit: false)
           where mark is not null
           select (mark, method),
    ];

    public override string ToString() => string.Join(", ", [Description, .. Args ?? []]);
}
