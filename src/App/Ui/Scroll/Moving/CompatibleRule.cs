namespace Lumetto.Yiro.Lib;

/// <summary>Two kinds of controllers that may move a list at the same time.</summary>
public record CompatibleRule(Type one, Type other)
{
    public bool Allows(Type a, Type b) => (a, b) == (one, other) || (b, a) == (one, other);
}
