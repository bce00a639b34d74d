/*
 * Writes a rectangle as a JSON object with x, y, width, height.
 */
namespace Lumetto.Yiro.LmJsonCustomSerializers;

public class RectSerializer : LmJsonCustomSerializer<Rect>
{
    protected override object Record(Rect value) => new { x = value.X, y = value.Y, width = value.Width, height = value.Height };
}
