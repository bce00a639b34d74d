namespace Lumetto.Yiro.LmJsonCustomSerializers;

public sealed class RectIntSerializer : LmJsonCustomSerializer<RectInt>
{
    protected override object Record(RectInt value) => new { x = value.X, y = value.Y, width = value.Width, height = value.Height };
}
