/// <summary>Typed copies of untyped sequences.</summary>
public static class IEnumerableExtensions
{
    public static List<T> ToList<T>(this IEnumerable sequence) => [.. sequence.Cast<T>()];
    public static T[] ToArray<T>(this IEnumerable sequence) => [.. sequence.Cast<T>()];
    public static T? GetRandom<T>(this IEnumerable sequence) => ListExtension.GetRandom(ToList<T>(sequence));
}
