namespace Studio;

/// <summary>
/// The four lands that the runner's road passes: a meadow with a river, the sky, the coast and the evening. All distances
/// are along the road.
/// </summary>
static class Land
{
    public const float
        FirstGate = 540, BridgeFrom = 588, BridgeTo = 732, TakeOff = 816, Landing = 1176, SecondGate = 1200,
        FirstWaves = 1272, FirstWavesEnd = 1416, SecondWaves = 1476, SecondWavesEnd = 1620, ThirdGate = 1668, Finish = 2532;

    /// <summary>Of one piece, which is seen or hidden as a whole.</summary>
    public const float PieceLength = 60;

    const float halfRoad = 4.7f, sea = -0.9f;

    /// <summary>From the middle of the waves to where they have become still water.</summary>
    const float wavesHalf = 36;

    /// <summary>From here on, the coast is seen below the gliding car.</summary>
    const float Beach = 1080;

    /// <summary>The waves run along +x: there, the car's way is told by the world's axes.</summary>
    public static readonly Road Road = new(72, default,
        new(96, 0, 0), new(108, 26, 0), new(96, 0, 7), new(120, -28, 0), new(84, 12, -7),
        new(36, 0, 0), new(48, 0, 3), new(144, 0, 0), new(48, 0, -1), new(36, 0, 5),
        new(132, 30, 16), new(120, -34, 3), new(108, 12, -22), new(36, 0, -1),
        new(456, 0, 0),
        new(108, 26, 0), new(120, -46, 6), new(120, 28, -6), new(132, 32, 8), new(120, -36, -8), new(108, 6, 0), new(156, 0, 0), new(90, 0, 0));

    /// <summary>What lies before the eye between two distances, as one mesh.</summary>
    public static Mesh Piece(float from, float to)
    {
        var pen = new MeshPen(Middle(from, to));
        if (Sky(from) < 1 || Sky(to) < 1) DrawGround(pen, from, to, Ground);
        if (from < Landing + 40 && to > TakeOff - 20) DrawGround(pen, from, to, Clouds);
        if (to > Beach && from < ThirdGate + 60) DrawGround(pen, from, to, Water);
        DrawRoad(pen, from, to);
        return pen.Result();
    }

    public static Vector3 Middle(float from, float to) => Road.At((from + to) / 2);

    /// <summary>Where something stands that has its foot on the ground.</summary>
    public static Vector3 Stand(float distance, float side) => Road.At(distance, side, Ground(distance, side).Height);

    /// <summary>The road is there, and not the air or the sea.</summary>
    public static bool IsRoad(float distance) => distance < TakeOff || distance >= Landing && !IsWaves(distance);

    public static bool IsWaves(float distance) => distance is >= FirstWaves and < FirstWavesEnd or >= SecondWaves and < SecondWavesEnd;

    /// <summary>How high the waves stand over the road's height; 0 where there are none.</summary>
    public static float WaveHeight(float distance) => IsWaves(distance) ? WaveFrom(distance) : 0;

    static float WaveFrom(float distance)
    {
        float from = distance < SecondWaves ? FirstWaves : SecondWaves, to = distance < SecondWaves ? FirstWavesEnd : SecondWavesEnd;
        float high = Ease(distance, from, from + 24) * (1 - Ease(distance, to - 24, to));
        return high * (1.3f - 1.9f * MathF.Cos((distance - from) * MathF.Tau / 36));
    }

    static bool IsBridge(float distance) => distance is >= BridgeFrom and < BridgeTo;

    // ---- the ground and what takes its place ----

    static Surface Ground(float distance, float side)
    {
        float far = MathF.Abs(side), rough = Noise(distance, side);
        // The outer edges of bends get a little less hill, so that the road ahead stays in view.
        float height = Ease(far, 8, 46) * (5.5f + 4 * rough) + Ease(far, 40, 90) * 9 - 0.5f * (1 - Ease(far, 4.6f, 5.4f)) - 0.12f;
        var color = Vector3.Lerp(Paint.Rgb(0x63bf3d), Paint.Rgb(0x8ed651), Ease(Noise(distance * 2.3f + 40, side * 1.7f), -0.2f, 0.5f));
        color = Vector3.Lerp(color, Paint.Rgb(0x5fbf7c), Ease(far, 26, 80));

        float river = Ease(distance, BridgeFrom - 6, BridgeFrom + 26) * (1 - Ease(distance, BridgeTo - 26, BridgeTo + 6));
        if (river > 0)
        {
            height = height * (1 - river) - 13 * river;
            if (height < -8.5f) (height, color) = (-8.5f, Vector3.Lerp(Paint.Rgb(0x58cdf5), Paint.Rgb(0x9be7ff), Ease(rough, 0.1f, 0.5f)));
            else if (height < -6.5f) color = Paint.Rgb(Paint.Sand);
        }

        float coast = (distance >= Beach ? 1 : 0) * (1 - Ease(distance, ThirdGate - 6, ThirdGate + 40));
        if (coast > 0)
        {
            float dune = Ease(side, 9, 40) * (2.5f + 3 * rough) - Ease(-side, 8, 20) * 3 - 0.5f * (1 - Ease(far, 4.6f, 5.4f)) - 0.12f;
            float land = 1 - Math.Max(Deep(distance, FirstWaves, FirstWavesEnd), Deep(distance, SecondWaves, SecondWavesEnd));
            height = float.Lerp(height, float.Lerp(-5, dune, land), coast);
            color = Vector3.Lerp(color, Vector3.Lerp(Paint.Rgb(0xf8d28e), Paint.Rgb(0xf0bd72), Ease(rough, -0.2f, 0.5f)), coast);
        }

        float evening = Ease(distance, ThirdGate, ThirdGate + 60);
        color = Vector3.Lerp(color, Vector3.Lerp(Paint.Rgb(0x4fb58a), Paint.Rgb(0x74cf96), Ease(rough, -0.3f, 0.4f)), evening);
        // The land ends in round cliffs before the sky, and begins so behind it.
        return new(height - Sky(distance) * 26 - Descent(distance) - Ease(Landing - distance, 40, 75) * (distance > 1000 ? 9 : 0), color, 1);
    }

    static Surface Clouds(float distance, float side)
    {
        float puffs = MathF.Abs(MathF.Sin(distance * 0.115f + MathF.Sin(side * 0.05f)) * MathF.Sin(side * 0.12f + distance * 0.02f));
        puffs = MathF.Sqrt(puffs);
        float height = -10 + 6.5f * puffs + Ease(MathF.Abs(side), 20, 80) * 7;
        height -= 24 * (1 - Ease(distance, TakeOff - 16, TakeOff + 24) * (1 - Ease(distance, Landing - 96, Landing - 60)));
        var blue = Vector3.Lerp(Paint.Rgb(0x5b8fe8), Paint.Rgb(0xa99df0), Ease(puffs, 0, 0.3f));
        return new(height, Vector3.Lerp(blue, Paint.Rgb(0xf4e9f2), Ease(puffs, 0.12f, 0.85f)), 0.5f + 0.5f * puffs);
    }

    /// <summary>The still sea, out of sight below the waves, whose valleys lie deeper.</summary>
    static Surface Water(float distance, float side)
    {
        var (height, color, open) = StillWater(distance, side);
        float below = Math.Max(Below(FirstWaves, FirstWavesEnd), Below(SecondWaves, SecondWavesEnd)) * (1 - Ease(MathF.Abs(side), 25, wavesHalf));
        return new(height - 5 * below, color, open);

        float Below(float from, float to) => Ease(distance, from, from + 6) * (1 - Ease(distance, to - 6, to));
    }

    static Surface StillWater(float distance, float side)
    {
        float rough = MathF.Sin(distance * 0.21f + side * 0.07f) * MathF.Sin(side * 0.16f - distance * 0.05f);
        float shore = Ease(Ground(distance, side).Height, -2.6f, -0.7f);
        var color = Vector3.Lerp(Paint.Rgb(0x27b3e6), Paint.Rgb(0x55d4ee), Ease(rough, -0.4f, 0.6f));
        color = Vector3.Lerp(color, Paint.Rgb(0xc9f6f6), shore * 0.8f);
        float ends = Ease(distance, Beach, Beach + 10) * (1 - Ease(distance, ThirdGate + 20, ThirdGate + 50));
        return new(sea + 0.25f * rough - 12 * (1 - ends) - Descent(distance), color, 1);
    }

    /// <summary>1 in the air, 0 on land and above the beach.</summary>
    static float Sky(float distance) => Ease(distance, TakeOff + 2, TakeOff + 18) * (distance < Beach ? 1 : 0);

    /// <summary>How high the car still is above the beach on which it will land.</summary>
    static float Descent(float distance) => distance is >= Beach and < Landing ? Road.At(distance).Y - Road.At(Landing).Y : 0;

    static float Deep(float distance, float from, float to) => Ease(distance, from - 2, from + 10) * (1 - Ease(distance, to - 10, to + 2));

    /// <summary>A round piece of river that can ripple. It lies just below the water, and its crests rise through.</summary>
    public static Mesh Ripples()
    {
        const int rings = 7, around = 20;
        const float radius = 9;
        var pen = new MeshPen(default);
        pen.Sheet(around + 1, rings, (row, column) =>
        {
            var (sin, cos) = MathF.SinCos(-row * MathF.Tau / around);
            float far = column * radius / (rings - 1);
            var color = Vector3.Lerp(Paint.Rgb(0x8fe1fb), Paint.Rgb(0x74d6f7), Ease(far, 2, radius));
            return new(new(sin * far, 0, cos * far), color, 1);
        });
        return pen.Result();
    }

    /// <summary>A part of the sea that rolls across the car's way, and lies still far beside it.</summary>
    public static Mesh Waves(float from, float to)
    {
        var pen = new MeshPen(Middle(from, to));
        const float step = 2;
        float[] sides = [-wavesHalf, -26, -19, -14, -11, -9, -7.5f, -6, -4.5f, -3, -1.5f, 0, 1.5f, 3, 4.5f, 6, 7.5f, 9, 11, 14, 19, 26, wavesHalf];
        pen.Sheet((int)((to - from) / step) + 1, sides.Length, (row, column) =>
        {
            float distance = from + row * step, height = WaveFrom(Math.Clamp(distance, from, to - 0.1f));
            float rim = Ease(MathF.Abs(sides[column]), 9, wavesHalf);
            var still = StillWater(distance, sides[column]);
            float shore = 1 - Ease(distance, from, from + 9) * (1 - Ease(distance, to - 9, to));
            // Foam in streaks on the crest, and darker water in the valleys, so that a wave reads as one from close by too.
            float foam = Ease(height, 2.2f, 3.2f) * (0.45f + 0.4f * MathF.Sin(sides[column] * 1.1f + distance * 0.9f));
            var color = Vector3.Lerp(Vector3.Lerp(Paint.Rgb(0x1383cc), Paint.Rgb(0x35bfe6), Ease(height, -0.6f, 2.6f)), Paint.Rgb(0xd8f6fa), foam);
            color = Vector3.Lerp(Vector3.Lerp(color, still.Color, rim), Paint.Rgb(0xf2ffff), shore * (1 - rim));
            // It licks at the road in tongues.
            float tongue = shore * (0.7f + 0.7f * MathF.Sin(sides[column] * 0.9f)) * (1 - rim) * (distance < (from + to) / 2 ? -1 : 1);
            return new(Road.At(distance + tongue, sides[column], float.Lerp(height + 0.08f * shore, still.Height + 0.06f, rim)), color, 1);
        });
        return pen.Result();
    }

    static void DrawGround(MeshPen pen, float from, float to, Func<float, float, Surface> surface)
    {
        float[] sides = [-120, -78, -52, -36, -25, -17, -11, -7.5f, -5.5f, -4.5f, 4.5f, 5.5f, 7.5f, 11, 17, 25, 36, 52, 78, 120];
        int rows = (int)MathF.Ceiling((to - from) / 6) + 1;
        pen.Sheet(rows, sides.Length, (row, column) =>
        {
            float distance = from + (to - from) * row / (rows - 1);
            var (height, color, open) = surface(distance, sides[column]);
            return new(Road.At(distance, sides[column], height), color, open);
        });
    }

    // ---- the road ----

    static void DrawRoad(MeshPen pen, float from, float to)
    {
        for (float at = from; at < to - 0.1f; at += Road.Step)
        {
            if (!IsRoad(at + 0.1f)) continue;
            float begin = at, end = at + Road.Step + (at + Road.Step > to - 0.1f ? 0.03f : 0); // no grass shines through between two pieces
            bool isEven = (int)MathF.Round(at / Road.Step) % 2 == 0;
            var colors = Colors(at);
            Strip(halfRoad * -1, halfRoad, 0.02f, Paint.Rgb(isEven ? colors.Plain : colors.Band));
            foreach (int side in (int[])[-1, 1]) Curb(side, Paint.Rgb(isEven ? colors.Curb : colors.Other));
            if (IsBridge(at))
            {
                Wall(-1);
                Wall(1);
            }
            // Every third step a dash between the lanes.
            if ((int)MathF.Round(at / Road.Step) % 3 == 0)
                foreach (float side in (float[])[-Road.Lane / 2, Road.Lane / 2]) Strip(side - 0.1f, side + 0.1f, 0.05f, Paint.Rgb(0xfffdf2));

            void Strip(float left, float right, float height, Vector3 color) =>
                pen.Sheet(2, 2, (row, column) => new(Road.At(row == 0 ? begin : end, column == 0 ? left : right, height), color, 1));

            void Curb(int side, Vector3 color) => pen.Sheet(2, 5, (row, column) =>
            {
                var (sin, cos) = MathF.SinCos(column * MathF.PI / 4);
                return new(Road.At(row == 0 ? begin : end, side * (halfRoad + 0.3f) - cos * 0.36f, sin * 0.34f - 0.04f), color, 0.75f + 0.25f * sin);
            });

            void Wall(int side) => pen.Sheet(2, 3, (row, column) =>
            {
                float[] sides = side > 0 ? [halfRoad + 0.6f, halfRoad + 0.55f, 2] : [-2, -halfRoad - 0.55f, -halfRoad - 0.6f];
                float[] heights = side > 0 ? [0, -1.3f, -1.9f] : [-1.9f, -1.3f, 0];
                return new(Road.At(row == 0 ? begin : end, sides[column], heights[column]), Paint.Rgb(0xf3a857), 0.8f);
            });
        }
    }

    static RoadColors Colors(float distance)
    {
        return distance switch
        {
            _ when IsBridge(distance) => new(0xdc9a55, 0xcf8a46, 0xffc93a, 0xff8a30),
            < TakeOff => new(0xf5cf8e, 0xeec27c, 0xf8504a, 0xffffff),
            < ThirdGate => new(0xfbdfae, 0xf2d097, 0x1fb0c6, 0xffffff),
            _ => new(0xb79af0, 0xa586e6, 0xff6fae, 0xffd84e),
        };
    }

    /// <summary>From -1 to 1, the same for the same place.</summary>
    static float Noise(float distance, float side) =>
        (MathF.Sin(distance * 0.037f + side * 0.021f)
            + MathF.Sin(distance * 0.061f - side * 0.047f + 1.7f)
            + MathF.Sin(distance * 0.017f + side * 0.083f + 4)) / 3;

    static float Ease(float value, float from, float to)
    {
        float share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>Of the ground at one place.</summary>
    /// <param name="Open">How much light reaches it.</param>
    readonly record struct Surface(float Height, Vector3 Color, float Open);

    /// <summary>Of the road, whose steps take turns, and of its curbs.</summary>
    readonly record struct RoadColors(int Plain, int Band, int Curb, int Other);
}
