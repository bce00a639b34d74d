namespace Lumetto.Yiro.LmJsonCustomSerializers;

public sealed class BoundsSerializer : LmJsonCustomSerializer<Bounds>
{
    protected override object Record(Bounds value) => new { center = value.Center, size = value.Size };
}
