namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class Vector2Serializer : Lumetto.Yiro.LmJsonCustomSerializers.Vector2Serializer, ILmJsonCustomSerializer;
