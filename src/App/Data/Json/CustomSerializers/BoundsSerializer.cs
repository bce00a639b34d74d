/*
 * Represents a Bounds by its center and size, not its corners.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class BoundsSerializer : LmJsonCustomSerializer<Bounds>
{
    protected override object Record(Bounds value) => new { center = value.Center, size = value.Size };
}
