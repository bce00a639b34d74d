namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class BoundsSerializer : Lumetto.Yiro.LmJsonCustomSerializers.BoundsSerializer, ILmJsonCustomSerializer;
