/*
 * Writes a whole-number 3D vector as a JSON object with x, y, z.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class Vector3IntSerializer : LmJsonCustomSerializer<Vector3Int>
{
    protected override object Record(Vector3Int value) => new { x = value.X, y = value.Y, z = value.Z };
}
