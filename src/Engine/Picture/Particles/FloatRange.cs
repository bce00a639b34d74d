namespace Engine;

/// <summary>Any number between two, chosen by chance each time.</summary>
public record struct FloatRange(float From, float To)
{
    public float From = From, To = To;

    public static implicit operator FloatRange(float value) => new(value, value);

    internal readonly float Pick() => From == To ? From : Chance.Range(From, To);
}
