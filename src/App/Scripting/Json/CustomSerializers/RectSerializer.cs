namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class RectSerializer : Lumetto.Yiro.LmJsonCustomSerializers.RectSerializer, ILmJsonCustomSerializer;
