using System.Reflection.Metadata;
using System.Text.RegularExpressions;

namespace Lumetto.Yiro;

/// <summary>
/// The names under which stored objects know types. They are those of scene files, so that scripts' types are found too, and
/// no library's version is part of them: <c>System.Collections.Generic.List`1&lt;Meadow/Frog&gt;[]</c>.
/// </summary>
static partial class StoredTypeName
{
    public static string Of(Type kind) =>
        kind.IsArray ? $"{Of(kind.GetElementType()!)}[{new string(',', kind.GetArrayRank() - 1)}]"
        : kind.IsGenericType ? $"{TypeNames.Of(kind.GetGenericTypeDefinition())}<{string.Join(';', kind.GetGenericArguments().Select(Of))}>"
        : TypeNames.Of(kind);

    /// <summary>Where the field tells the type, a generic one has the name that older readers know too.</summary>
    /// <param name="declared">The type that the reader will expect in this place.</param>
    public static string Of(Type kind, Type declared) => kind == declared && IsOlder(kind.FullName!) ? kind.FullName! : Of(kind);

    /// <param name="wanted">What the reader expects. It needn't be known to scenes.</param>
    public static Type? Find(string name, Type wanted) =>
        name == Of(wanted) || Versions.Replace(name, "") == Versions.Replace(wanted.FullName!, "") ? wanted : Find(name);

    static Type? Find(string name)
    {
        if (IsOlder(name)) return TypeName.TryParse(name, out var older) ? Find(older) : null;
        if (name.EndsWith(']'))
        {
            int bracket = name.LastIndexOf('['), rank = name.Length - bracket - 1;
            return Find(name[..bracket]) is not { } item ? null : rank == 1 ? item.MakeArrayType() : item.MakeArrayType(rank);
        }
        int open = name.IndexOf('<');
        if (open < 0) return TypeNames.Find(name);
        var items = Split(name[(open + 1)..^1]).Select(Find).ToArray();
        return items.Contains(null) ? null : TypeNames.Find(name[..open])?.MakeGenericType(items!);
    }

    static Type? Find(TypeName name)
    {
        if (name.IsArray) return Find(name.GetElementType()) is not { } item ? null : name.IsSZArray ? item.MakeArrayType() : item.MakeArrayType(name.GetArrayRank());
        if (!name.IsConstructedGenericType) return TypeNames.Find($"{name.AssemblyName?.Name}/{name.FullName}") ?? TypeNames.Find(name.FullName);
        var items = name.GetGenericArguments().Select(Find).ToArray();
        return items.Contains(null) ? null : Find(name.GetGenericTypeDefinition())?.MakeGenericType(items!);
    }

    /// <summary>At the semicolons that aren't inside of another generic type.</summary>
    static IEnumerable<string> Split(string names)
    {
        int depth = 0, start = 0;
        for (int i = 0; i <= names.Length; i++)
        {
            if (i == names.Length || depth == 0 && names[i] == ';')
            {
                yield return names[start..i];
                start = i + 1;
            }
            else if (names[i] is '<' or '>') depth += names[i] == '<' ? 1 : -1;
        }
    }

    /// <summary>Older files have the names of generic types with libraries in them: <c>List`1[[Frog, Meadow, Version=1.0.0.0]]</c>.</summary>
    static bool IsOlder(string name) => name.Contains("[[", StringComparison.Ordinal);

    [GeneratedRegex(@", Version=[^\]]*")]
    private static partial Regex Versions { get; }
}
