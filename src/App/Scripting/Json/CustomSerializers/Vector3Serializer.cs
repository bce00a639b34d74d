namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class Vector3Serializer : Lumetto.Yiro.LmJsonCustomSerializers.Vector3Serializer, ILmJsonCustomSerializer;
