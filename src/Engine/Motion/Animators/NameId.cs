namespace Engine;

/// <summary>A name of a state, tag or parameter as a number that is the same in every run. Texts and numbers both stand for one.</summary>
public readonly struct NameId
{
    readonly string? text;

    public NameId(string name)
    {
        text = name;
        uint hash = 2166136261;
        foreach (char letter in name) hash = (hash ^ letter) * 16777619;
        Number = (int)hash;
    }

    NameId(int number) => Number = number;

    public int Number { get; }

    public static implicit operator NameId(string name) => new(name);
    public static implicit operator NameId(int number) => new(number);
    public static implicit operator int(NameId id) => id.Number;

    public override string ToString() => text ?? $"#{Number}";
}
