/*
 * Turns projected triangles into an antialiased bitmap. Add collects the meshes, and Draw, called
 * after the last Add, splits the picture into bands that run in parallel. Each band first finds
 * the nearest triangle for every sample, then lights those winners through Lit and averages them
 * into pixels. Bands share the meshes, which they only read, and the byte array, where each writes
 * its own rows, so the order of threads doesn't matter.
 */
using SkiaSharp;

namespace Studio;

/// <summary>Triangles on their way to pixels: the nearest one wins each sample, and only winners are lit.</summary>
sealed class Rasterizer(int width, int height)
{
    readonly List<PosedMesh> meshes = [];

    /// <param name="corners">Each vertex in samples from the top left, with its depth in Z.</param>
    public void Add(Vector3[] corners, Vector3[] normals, Mesh mesh) => meshes.Add(new(corners, normals, mesh));

    /// <summary>Averages squares of samples into pixels.</summary>
    public SKBitmap Draw(int smooth)
    {
        // The rasterizer's width and height count samples and should be multiples of smooth: 960
        // samples with smooth 4 make 240 pixels.
        var picture = new SKBitmap(width / smooth, height / smooth, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var pixels = new byte[picture.Width * picture.Height * 4];
        const int band = 16;
        // Rounded up, so the last band may be short: 100 rows make 7 bands, the last from 96 to
        // 100.
        Parallel.For(0, (picture.Height + band - 1) / band, i =>
            DrawBand(pixels, picture.Width, i * band, Math.Min(picture.Height, (i + 1) * band), smooth));
        System.Runtime.InteropServices.Marshal.Copy(pixels, 0, picture.GetPixels(), pixels.Length);
        return picture;
    }

    void DrawBand(byte[] pixels, int pixelWidth, int from, int to, int smooth)
    {
        int top = from * smooth, bottom = to * smooth;
        // Buffers hold this band alone, so a row of samples is found at row - top.
        var depths = new float[(bottom - top) * width];
        var winners = new (int Mesh, int Triangle)[depths.Length];
        Array.Fill(depths, float.MaxValue);
        Array.Fill(winners, (-1, 0));

        for (int m = 0; m < meshes.Count; m++)
        {
            var (corners, _, mesh) = meshes[m];
            for (int t = 0; t < mesh.Triangles.Length; t += 3)
            {
                Vector3 a = corners[mesh.Triangles[t]], b = corners[mesh.Triangles[t + 1]], c = corners[mesh.Triangles[t + 2]];
                float area = Cross(a, b, c);
                // Skips triangles that face away or have no area, which also keeps the divisions
                // by area here and in Lit from meeting zero.
                if (area <= 0) continue;
                // Clipped to the band, so a triangle across two bands is drawn partly by each.
                int y0 = Math.Max(top, (int)MathF.Min(a.Y, MathF.Min(b.Y, c.Y))), y1 = Math.Min(bottom - 1, (int)MathF.Max(a.Y, MathF.Max(b.Y, c.Y)));
                if (y0 > y1) continue;
                int x0 = Math.Max(0, (int)MathF.Min(a.X, MathF.Min(b.X, c.X))), x1 = Math.Min(width - 1, (int)MathF.Max(a.X, MathF.Max(b.X, c.X)));
                for (int y = y0; y <= y1; y++)
                    for (int x = x0; x <= x1; x++)
                    {
                        var at = new Vector3(x + 0.5f, y + 0.5f, 0);
                        // Twice the areas of the three parts around the sample; inside, none is
                        // negative and together they make area. A sample right on an edge counts
                        // as inside, so neighbours leave no gap.
                        float u = Cross(b, c, at), v = Cross(c, a, at), w = Cross(a, b, at);
                        if (u < 0 || v < 0 || w < 0) continue;
                        float depth = (u * a.Z + v * b.Z + w * c.Z) / area;
                        int i = (y - top) * width + x;
                        // Smaller is nearer. At equal depth the earlier triangle stays, so the
                        // order of Add decides.
                        if (depth >= depths[i]) continue;
                        depths[i] = depth;
                        winners[i] = (m, t);
                    }
            }
        }

        for (int y = from; y < to; y++)
            for (int x = 0; x < pixelWidth; x++)
            {
                Vector3 sum = default;
                int hits = 0;
                for (int sy = 0; sy < smooth; sy++)
                    for (int sx = 0; sx < smooth; sx++)
                    {
                        int column = x * smooth + sx, row = y * smooth + sy;
                        var winner = winners[(row - top) * width + column];
                        if (winner.Mesh < 0) continue;
                        sum += Lit(winner.Mesh, winner.Triangle, new(column + 0.5f, row + 0.5f, 0));
                        hits++;
                    }
                if (hits == 0) continue;
                // Averaged over the hits alone, so the empty ground doesn't darken the rim; alpha
                // carries the coverage instead. With smooth 4, 10 hits of 16 give alpha 159.
                var color = sum / hits * 255;
                int i = (y * pixelWidth + x) * 4;
                pixels[i] = (byte)(color.X + 0.5f);
                pixels[i + 1] = (byte)(color.Y + 0.5f);
                pixels[i + 2] = (byte)(color.Z + 0.5f);
                pixels[i + 3] = (byte)(hits * 255 / (smooth * smooth));
            }
    }

    /// <summary>
    /// Works the weights out again from the sample's centre, as DrawBand keeps only the winner's
    /// indices. The mixed normal is shorter than 1 where the corners' normals differ, so it is
    /// normalized before Shine; the fourth part of the colour goes there as open.
    /// </summary>
    Vector3 Lit(int m, int triangle, Vector3 at)
    {
        var (corners, normals, mesh) = meshes[m];
        int i = mesh.Triangles[triangle], j = mesh.Triangles[triangle + 1], k = mesh.Triangles[triangle + 2];
        Vector3 a = corners[i], b = corners[j], c = corners[k];
        float area = Cross(a, b, c), u = Cross(b, c, at) / area, v = Cross(c, a, at) / area, w = 1 - u - v;
        var paint = mesh.Colors[i] * u + mesh.Colors[j] * v + mesh.Colors[k] * w;
        return ClayLight.Shine(paint.AsVector3(), paint.W, Vector3.Normalize(normals[i] * u + normals[j] * v + normals[k] * w));
    }

    /// <summary>Twice the area of a triangle, positive if its corners run clockwise on the screen.</summary>
    static float Cross(Vector3 a, Vector3 b, Vector3 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
