namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class BoundsIntSerializer : Lumetto.Yiro.LmJsonCustomSerializers.BoundsIntSerializer, ILmJsonCustomSerializer;
