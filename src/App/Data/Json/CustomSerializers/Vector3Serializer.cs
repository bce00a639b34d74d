/*
 * Writes a 3D vector as a JSON object with x, y, z.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class Vector3Serializer : LmJsonCustomSerializer<Vector3>
{
    protected override object Record(Vector3 value) => new { x = value.X, y = value.Y, z = value.Z };
}
