using System.ComponentModel;
using System.Reflection;

/// <summary>Finds members of enumerations by their descriptions.</summary>
public static class EnumEx
{
    /// <summary>The first member so described, or so named if it has no description; else the zero value.</summary>
    public static T GetEnumName<T>(string description) where T : struct, Enum
    {
        foreach (var member in typeof(T).GetFields(BindingFlags.Public | BindingFlags.Static))
            if ((member.GetCustomAttribute<DescriptionAttribute>()?.Description ?? member.Name) == description)
                return (T)member.GetValue(null)!;
        return default;
    }

    public static DescriptionAttribute[]? GetDescriptAttr(this Enum? value) =>
        value is not null && value.GetType().GetField(value.ToString()) is { } member
            ? [.. member.GetCustomAttributes<DescriptionAttribute>(inherit: false)]
            : null;
}
