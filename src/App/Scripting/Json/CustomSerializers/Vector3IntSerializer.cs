namespace Fernhold.LmJsonCustomSerializers;

/// <inheritdoc/>
public class Vector3IntSerializer : Lumetto.Yiro.LmJsonCustomSerializers.Vector3IntSerializer, ILmJsonCustomSerializer;
