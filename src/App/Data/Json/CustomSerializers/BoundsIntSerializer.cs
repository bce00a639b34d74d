/*
 * Represents a BoundsInt by an object of its position and size.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class BoundsIntSerializer : LmJsonCustomSerializer<BoundsInt>
{
    protected override object Record(BoundsInt value) => new { position = value.Position, size = value.Size };
}
