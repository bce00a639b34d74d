namespace Fernhold;

/// <inheritdoc/>
public sealed class LmJsonIgnoreAttribute : Lumetto.Yiro.LmJsonIgnoreAttribute;
