namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class RectIntSerializer : Lumetto.Yiro.LmJsonCustomSerializers.RectIntSerializer, ILmJsonCustomSerializer;
