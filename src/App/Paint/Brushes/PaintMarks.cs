namespace Zorbly.Paint;

/// <summary>The forms of a brush's mark in a texture. The material cuts the brush's picture out of them.</summary>
static class PaintMarks
{
    public static void Square(QuadBatch batch, Vector2 at, float half) =>
        batch.Quad(null, new(at.X - half, at.Y - half, 0), new(at.X - half, at.Y + half, 0), new(at.X + half, at.Y + half, 0), new(at.X + half, at.Y - half, 0),
            new(0, 0, 1, 1), Color.White);

    /// <summary>A disc with sixteen corners.</summary>
    public static void Disc(QuadBatch batch, Vector2 at, float half)
    {
        var corners = batch.Next(null, 8);
        for (int i = 0; i < 8; i++)
        {
            corners[i * 4] = new(new(at, 0), new(0.5f), Color.White);
            for (int rim = 0; rim < 3; rim++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI / 2 - (i * 2 + rim) * MathF.Tau / 16);
                corners[i * 4 + rim + 1] = new(new(at + new Vector2(cos, sin) * half, 0), new Vector2(0.5f + 0.5f * cos, 0.5f + 0.5f * sin), Color.White);
            }
        }
    }
}
