using System.ComponentModel;
using System.Reflection;

namespace Lumetto;

/// <summary>Descriptions and sizes of enumerations.</summary>
public static class EnumExtension
{
    /// <summary>The description of its member, else its name, else its number.</summary>
    public static string GetDescription(this Enum value) =>
        Enum.GetName(value.GetType(), value) is { } name
            ? value.GetType().GetField(name)!.GetCustomAttribute<DescriptionAttribute>()?.Description ?? value.ToString()
            : value.ToString();

    public static int GetLength(this Enum value) => Enum.GetNames(value.GetType()).Length;
}
