/*
 * Writes a 2D vector as a JSON object with x and y.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class Vector2Serializer : LmJsonCustomSerializer<Vector2>
{
    protected override object Record(Vector2 value) => new { x = value.X, y = value.Y };
}
