/*
 * Writes a whole-number rectangle as a JSON object with x, y, width, height.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class RectIntSerializer : LmJsonCustomSerializer<RectInt>
{
    protected override object Record(RectInt value) => new { x = value.X, y = value.Y, width = value.Width, height = value.Height };
}
