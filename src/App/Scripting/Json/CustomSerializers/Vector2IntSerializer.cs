namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class Vector2IntSerializer : Lumetto.Yiro.LmJsonCustomSerializers.Vector2IntSerializer, ILmJsonCustomSerializer;
