namespace Lumetto.Yiro;

/// <summary>Keeps a field or property out of JSON, in both directions.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public class LmJsonIgnoreAttribute : Attribute;
