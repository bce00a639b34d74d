/*
 * Reads the screen into an array, mixes the pixels at rims on all workers, and draws the changed
 * tiles back over the screen. Workers share static buffers: they read the untouched copy and write
 * only the pixels and flags of their own row of tiles. Drawing needs all rows finished, and the
 * shared buffers allow one run at a time.
 */
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Smooths the rims of what is on the screen, as the shader SmoothRims does, for machines without a graphics card. Their
/// drivers would run all of the shader for every pixel; here, only pixels at rims cost more than a look, and only tiles
/// that have some are drawn again.
/// </summary>
static class SoftRims
{
    const int tileWidth = 64, tileHeight = 16; // pixels
    const byte leastStep = 20; // of any colour between neighbours; less is no rim

    static readonly Action<int> smoothRow = SmoothRow;
    static readonly QuadBatch batch = new();
    static Material swapped => field ??= new("Swapped");
    /// <summary>
    /// Rows of packed pixels, found at y * width + x. Results go elsewhere, so no pixel is mixed
    /// from neighbours that are already smoothed.
    /// </summary>
    static uint[] seen = [];
    static bool[] hasRims = [];
    /// <summary>
    /// Up to date only in tiles flagged in hasRims; the others may hold pixels of earlier pictures.
    /// </summary>
    static Texture2D? smooth;
    static int width, height, columns, rows;

    public static void Smooth()
    {
        var area = Screen.PixelArea;
        // Also true on the first run, since a missing width equals no number.
        if (smooth?.Width != area.Width || smooth.Height != area.Height) Fit(area.Width, area.Height);
        Gpu.SetTarget(null);
        FineScreen.Read(area.X, area.Y, width, height, seen);
        Workers.Run(rows, smoothRow);
        Draw();
    }

    static void Fit(int newWidth, int newHeight)
    {
        smooth?.Unload();
        (width, height) = (newWidth, newHeight);
        (columns, rows) = ((width + tileWidth - 1) / tileWidth, (height + tileHeight - 1) / tileHeight);
        seen = new uint[width * height];
        // The counts round up: a height of 1080 makes 68 rows of tiles, the last only 8 pixels
        // high.
        hasRims = new bool[columns * rows];
        smooth = new(width, height) { IsPremultiplied = true, Filter = TextureFilter.Point };
    }

    static void Draw()
    {
        int first = Array.IndexOf(hasRims, true), last = Array.LastIndexOf(hasRims, true);
        if (first < 0) return;
        // Whole rows of tiles are marked. With 30 columns, tiles 65 to 100 lie in rows 2 and 3, so
        // 32 pixel rows from 32 on.
        int firstRow = first / columns * tileHeight;
        smooth!.MarkChanged(firstRow, (last / columns + 1) * tileHeight - firstRow);
        Gpu.SetTarget(null);
        Gpu.IgnoresDepth = true;
        batch.Begin(Picture.Flat(width, height));
        // Begin resets the material, so this has to follow it.
        batch.Material = swapped;
        for (int tile = first; tile <= last; tile++)
        {
            if (!hasRims[tile]) continue;
            // Neighbours with rims become one quad, but not across the end of a row: with 30
            // columns, tiles 28, 29 and 30 give one quad for 28 and 29 and another for 30.
            int begin = tile;
            while (tile < last && hasRims[tile + 1] && (tile + 1) % columns != 0) tile++;
            float left = begin % columns * tileWidth, right = Math.Min(width, (tile % columns + 1) * tileWidth);
            float bottom = tile / columns * tileHeight, top = Math.Min(height, bottom + tileHeight);
            batch.Quad(smooth, new(left, bottom, 0), new(left, top, 0), new(right, top, 0), new(right, bottom, 0),
                new(left / width, bottom / height, (right - left) / width, (top - bottom) / height), Color.White);
        }
        // The quads reach the graphics card here, so depth must still be ignored.
        batch.Flush();
        Gpu.IgnoresDepth = false;
    }

    static void SmoothRow(int row)
    {
        var result = MemoryMarshal.Cast<Pixel, uint>(smooth!.Pixels.AsSpan());
        int bottom = row * tileHeight, top = Math.Min(height, bottom + tileHeight);
        for (int column = 0; column < columns; column++)
        {
            int left = column * tileWidth, right = Math.Min(width, left + tileWidth);
            bool has = false;
            for (int y = Math.Max(1, bottom); y < Math.Min(top, height - 1); y++)
                for (int x = Math.Max(1, left); x < Math.Min(right, width - 1); x += 8)
                {
                    // The last group may begin earlier and look at some pixels twice.
                    int from = Math.Min(x, width - 9);
                    // Eight pixels and the right neighbour of the last must fit into the row. At a
                    // width of 70, the group at 64 starts at 61 instead and looks at 61 to 68.
                    uint rims = RimsAt(y * width + from);
                    if (rims == 0) continue;
                    // Each turn clears the lowest set bit: 00100100 gives pixel 2, then pixel 5.
                    for (; rims != 0; rims &= rims - 1)
                    {
                        int at = from + System.Numerics.BitOperations.TrailingZeroCount(rims);
                        // A group can reach into the next tile or the one before, which handles
                        // those pixels itself.
                        if (at < left || at >= right) continue;
                        uint mixed = Mixed(at, y);
                        if (mixed == seen[y * width + at]) continue; // colours that are equally bright make no rim
                        // The whole tile is drawn later, so its plain pixels must be there too.
                        // Copying after the first mixed pixel would wipe it out.
                        if (!has) CopyTile(result, left, right, bottom, top);
                        has = true;
                        result[y * width + at] = mixed;
                    }
                }
            // Written for tiles without rims as well, or flags of the last picture would remain.
            hasRims[row * columns + column] = has;
        }
    }

    static void CopyTile(Span<uint> result, int left, int right, int bottom, int top)
    {
        for (int y = bottom; y < top; y++) seen.AsSpan(y * width + left, right - left).CopyTo(result[(y * width + left)..]);
    }

    /// <summary>Which of eight pixels differ from their neighbours across the corners, or those from each other.</summary>
    static uint RimsAt(int place)
    {
        // The loads below check no bounds: place - width - 1 must not be negative, and place +
        // width + 8 must lie within the array.
        ref uint start = ref MemoryMarshal.GetArrayDataReference(seen);
        var own = Vector256.LoadUnsafe(ref start, (nuint)place).AsByte();
        var a = Vector256.LoadUnsafe(ref start, (nuint)(place + width - 1)).AsByte();
        var b = Vector256.LoadUnsafe(ref start, (nuint)(place + width + 1)).AsByte();
        var c = Vector256.LoadUnsafe(ref start, (nuint)(place - width - 1)).AsByte();
        var d = Vector256.LoadUnsafe(ref start, (nuint)(place - width + 1)).AsByte();
        var high = Vector256.Max(Vector256.Max(Vector256.Max(a, b), Vector256.Max(c, d)), own);
        var low = Vector256.Min(Vector256.Min(Vector256.Min(a, b), Vector256.Min(c, d)), own);
        // Compares byte by byte, so one part of a pixel is enough: a step of 20 is no rim, 21 is.
        var steps = Vector256.GreaterThan(high - low, Vector256.Create(leastStep));
        // Pixels without any step compare equal to zero, so the bits are turned round; the mask
        // drops the upper 24, which turn to ones as well.
        return ~Vector256.Equals(steps.AsUInt32(), Vector256<uint>.Zero).ExtractMostSignificantBits() & 0xFF;
    }

    /// <summary>The pixel mixed with its neighbours along the rim.</summary>
    static uint Mixed(int x, int y)
    {
        int place = y * width + x;
        uint self = seen[place];
        float own = Light(self), a = Light(seen[place + width - 1]), b = Light(seen[place + width + 1]), c = Light(seen[place - width - 1]), d = Light(seen[place - width + 1]);
        float darkest = MathF.Min(own, MathF.Min(MathF.Min(a, b), MathF.Min(c, d))), brightest = MathF.Max(own, MathF.Max(MathF.Max(a, b), MathF.Max(c, d)));
        // Below 12.75 the pixel comes back unchanged, which SmoothRow takes as no rim.
        if (brightest - darkest < 0.05f * 255) return self;
        // Points along the rim, across the change in light. With 200 in both upper corners and 100
        // in both lower ones it is (-200, 0); the next lines divide by 6 and cut it to (-8, 0).
        var along = new Vector2(c + d - a - b, a + c - b - d);
        along /= MathF.Min(MathF.Abs(along.X), MathF.Abs(along.Y)) + MathF.Max((a + b + c + d) * 0.01f, 2);
        along = Vector2.Clamp(along, new(-8), new(8));
        var here = new Vector2(x, y);
        var near = (Sample(here + along / 6) + Sample(here - along / 6)) * 0.5f;
        var far = (near + (Sample(here + along / 2) + Sample(here - along / 2)) * 0.5f) * 0.5f;
        float found = Vector4.Dot(far, weights);
        // Light outside the range of the five pixels means that the wide samples met something
        // else, so only the close ones count.
        return Pack(found < darkest || found > brightest ? near : far);
    }

    static readonly Vector4 weights = new(0.15f, 0.55f, 0.3f, 0.5f); // blue comes first

    static float Light(uint pixel) => Vector4.Dot(Unpack(pixel), weights);

    static Vector4 Sample(Vector2 place)
    {
        // Leaves room for the neighbours to the right and above: at a width of 100, x stops at
        // 98.999, so 98 and 99 are read.
        place = Vector2.Clamp(place, Vector2.Zero, new(width - 1.001f, height - 1.001f));
        int x = (int)place.X, y = (int)place.Y, at = y * width + x;
        float right = place.X - x, up = place.Y - y;
        var lower = Vector4.Lerp(Unpack(seen[at]), Unpack(seen[at + 1]), right);
        var upper = Vector4.Lerp(Unpack(seen[at + width]), Unpack(seen[at + width + 1]), right);
        return Vector4.Lerp(lower, upper, up);
    }

    /// <summary>
    /// Gives parts from 0 to 255, the lowest byte in X.
    /// </summary>
    static Vector4 Unpack(uint pixel) =>
        Vector128.ConvertToSingle(Vector128.WidenLower(Vector128.WidenLower(Vector128.CreateScalar(pixel).AsByte())).AsInt32()).AsVector4();

    static uint Pack(Vector4 color)
    {
        // Converting cuts off decimals, so adding a half rounds: 99.6 becomes 100. Parts must stay
        // within 0 to 255, or they would spill into each other's bits.
        var whole = Vector128.ConvertToInt32((color + new Vector4(0.5f)).AsVector128());
        return (uint)(whole[0] | whole[1] << 8 | whole[2] << 16 | whole[3] << 24);
    }
}
