namespace Lumetto.Yiro;

/// <summary>How all stores hand out a value that they keep untyped.</summary>
static class StoredValue
{
    /// <summary>Null is only a value of types that have one; a number of an enumeration may be read as either.</summary>
    public static T? As<T>(object? value) =>
        value is null && default(T) is not null ? throw new InvalidCastException($"The stored value is null, not a {typeof(T)}.") : (T?)value;
}
