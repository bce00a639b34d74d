/*
 * Writes a 4D vector as a JSON object with x, y, z, w.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class Vector4Serializer : LmJsonCustomSerializer<Vector4>
{
    protected override object Record(Vector4 value) => new { x = value.X, y = value.Y, z = value.Z, w = value.W };
}
