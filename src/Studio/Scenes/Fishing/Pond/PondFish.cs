/*
 * Describes four pond fish as data: colours, size, fins and gait, and for each a Finish step that
 * takes the modelled fish and returns it with paint or parts added. Scales, Mane and Stripes build
 * what those steps need, and the lionfish passes through Mane first and Stripes second.
 */
using static Studio.Clay;
using static Studio.FishForm;

namespace Studio.Fishing;

/// <summary>Who lives in the pond besides those that the sea has, too.</summary>
static class PondFish
{
    public static readonly FishForm[] Forms =
    [
        // Silver and gold, as flat as a plate: the children's favourite.
        new("Bream", 0xffd766, 0xfff6d8, 0xff9f3a)
        {
            Size = At(0.32f, 0.66f, 0.8f), Tail = Fork, Back = Ridge, Keel = Under(Hump), Waterline = -0.15f,
            Gait = new() { Beat = 0.8f, Tail = 18 },
            Finish = static fish => fish.Tint(Scales(), 0xffc23f),
        },
        // A mane of fins.
        new("Lionfish", 0xff7a5c, 0xffe3cf, 0xffc08a)
        {
            Size = At(0.42f, 0.5f, 0.82f), Tail = Paddle, Back = [], Wings = 0.5f, Waterline = -0.5f,
            Gait = new() { Beat = 1.5f, Tail = 12, Body = At(3, 4, 8), Fins = 20 },
            Finish = static fish => Stripes(Mane(fish)),
        },
        // A black and yellow kite.
        new("Batfish", 0x4b5bb8, 0x4b5bb8, 0xffc93a)
        {
            Size = At(0.27f, 0.62f, 0.6f), Waterline = -2, Eye = 0.16f,
            Tail = [.. Paddle.Select(static point => point * 0.75f)], Back = Sail, Keel = Under(Sail),
            Gait = new() { Beat = 1.1f, Tail = 16, Body = At(5, 3, 6), Float = 0.09f },
            Finish = static fish => fish.Tint(Ball(At(0, 0, 0.3f), At(9, 9, 0.07f), 0), 0xffc93a)
                .Tint(Ball(At(0, 0, -0.2f), At(9, 9, 0.09f), 0), 0xffc93a),
        },
        new("Swordfish", 0x2f8fe0, 0xf2fbff, 0x1f6fc0)
        {
            Size = At(0.36f, 0.4f, 1.05f), Tail = Moon, Back = Blade, Wings = 0.36f, Eye = 0.15f, Waterline = -0.12f,
            Gait = new() { Beat = 0.55f, Tail = 24, Body = At(0, 10, 3) },
            Finish = static fish => fish.Add(Stick(At(0, 0.02f, 0.9f), At(0, 0.08f, 1.85f), 0.1f, 0.03f, 0x6cc0ff).On("Body"), 0.08f),
        },
    ];

    /// <summary>
    /// Twelve small balls joined into one shape, which the bream uses as the area to tint.
    /// </summary>
    static Shape Scales()
    {
        Shape? scales = null;
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 4; i++)
            {
                // The odd row is set back by 0.1, half the spacing of 0.2: row 0 starts at z 0.12,
                // row 1 at 0.02.
                var scale = Ball(At(0, 0.2f - row * 0.2f, 0.12f - i * 0.2f - row % 2 * 0.1f), 0.055f, 0);
                // There is no shape to add to at first, so the first ball becomes the start and
                // the others join it.
                scales = scales?.Add(scale, 0.001f) ?? scale;
            }
        return new Through(scales!);
    }

    /// <summary>
    /// Add returns the joined shape, so the result has to be carried from ray to ray and handed
    /// back.
    /// </summary>
    static Shape Mane(Shape fish)
    {
        for (int i = 0; i < 6; i++)
        {
            float z = 0.42f - i * 0.17f;
            // The tips lean back by 0.2 and are highest at the third ray: 0.76 for i = 0, 0.86 for
            // i = 2, 0.71 for i = 5.
            var ray = Stick(At(0, 0.36f, z), At(0, 0.86f - MathF.Abs(i - 2) * 0.05f, z - 0.2f), 0.07f, 0.05f, i % 2 == 0 ? 0xffc08a : 0xd9483a);
            fish = fish.Add(ray.On("Body"), 0.03f);
        }
        return fish;
    }

    /// <summary>
    /// Each ball is 9 wide and high but only 0.05 along z, so it crosses the fish as a thin band,
    /// at z 0.2, -0.06, -0.32 and -0.58.
    /// </summary>
    static Shape Stripes(Shape fish)
    {
        for (int i = 0; i < 4; i++) fish = fish.Tint(Ball(At(0, 0, 0.2f - i * 0.26f), At(9, 9, 0.05f), 0), 0xfff2e2);
        return fish;
    }
}
