namespace Fernhold;

/// <inheritdoc/>
public class LmJsonOptions : Lumetto.Yiro.LmJsonOptions;
