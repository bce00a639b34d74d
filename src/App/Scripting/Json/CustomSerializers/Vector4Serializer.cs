namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class Vector4Serializer : Lumetto.Yiro.LmJsonCustomSerializers.Vector4Serializer, ILmJsonCustomSerializer;
