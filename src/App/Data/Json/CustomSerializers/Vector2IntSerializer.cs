/*
 * Writes a whole-number 2D vector as a JSON object with x, y.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class Vector2IntSerializer : LmJsonCustomSerializer<Vector2Int>
{
    protected override object Record(Vector2Int value) => new { x = value.X, y = value.Y };
}
