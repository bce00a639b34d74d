namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class QuaternionSerializer : Lumetto.Yiro.LmJsonCustomSerializers.QuaternionSerializer, ILmJsonCustomSerializer;
