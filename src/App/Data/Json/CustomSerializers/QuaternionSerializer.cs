/*
 * Writes a quaternion as a JSON object with members x, y, z, w.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class QuaternionSerializer : LmJsonCustomSerializer<Quaternion>
{
    protected override object Record(Quaternion value) => new { x = value.X, y = value.Y, z = value.Z, w = value.W };
}
