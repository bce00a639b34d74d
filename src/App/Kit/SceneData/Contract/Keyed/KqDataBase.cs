namespace Lumetto.CodingTools;

[Serializable]
public abstract class KqDataBase<T>(T value) : KqHolder
{
    public T Value = value;

    /// <summary>Takes values of just that type, objects of derived types too, and no object at all.</summary>
    internal override object? Content
    {
        get => Value;
        set => Value = value is T fitting ? fitting
            : value is null && default(T) is null ? default!
            : throw new InvalidCastException($"{value?.GetType().Name ?? "null"} is no {typeof(T).Name}");
    }
}
