namespace Fernhold;

/// <inheritdoc/>
public interface ILmJsonCustomSerializer : Lumetto.Yiro.ILmJsonCustomSerializer;
