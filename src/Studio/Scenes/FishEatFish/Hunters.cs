/*
 * Describes the computer's fish as data: sizes, colours, fins, gait and a Finish that decorates
 * the modelled body. FishTemplates goes through Forms and uses the position in the array as the
 * level, and the names as keys in the pack. The helpers below serve the Finish functions; they
 * take a Shape and give back the decorated one, so they can be nested, and the innermost works
 * first.
 */
using static Studio.Clay;
using static Studio.FishForm;

namespace Studio.FishEatFish;

/// <summary>The five fish that the computer steers, the smallest first. The larger, the longer the teeth.</summary>
static class Hunters
{
    /// <summary>A blade that sits further back.</summary>
    static readonly Vector2[] backBlade = [.. Blade.Select(static point => point - new Vector2(0.4f, 0))];

    /// <summary>
    /// The order is a rule: touches and sights in FishTemplates are read by the same index. Forms
    /// must also stay below backBlade, since static fields are filled from top to bottom and the
    /// Pike would otherwise get a null for its fin.
    /// </summary>
    public static readonly FishForm[] Forms =
    [
        new("Fry", 0xfff4dc, 0xffffff, 0x3f6fc4)
        {
            Gait = new() { Beat = 0.4f, Tail = 26, Body = At(0, 10, 0) },
            Size = At(0.42f, 0.5f, 0.66f), Eye = 0.21f, Waterline = -0.3f,
            Tail = Paddle, Back = [.. Hump.Select(static point => point * 0.8f)],
        },
        new("Herring", 0x7be0c3, 0xf2fff4, 0x2fb894)
        {
            Gait = new() { Beat = 0.5f, Tail = 22, Body = At(0, 8, 0) },
            Size = At(0.3f, 0.42f, 1), Tail = Fork, Back = Blade, Waterline = -0.1f, Eye = 0.17f,
            Finish = static fish => Stripes(fish, 0x3fc9a6, 0.3f, 0, -0.3f, -0.6f),
        },
        new("Grouper", 0xe0a45e, 0xfff0d0, 0xb8703a)
        {
            Gait = new() { Beat = 0.9f, Tail = 20, Body = At(0, 7, 3) },
            Size = At(0.56f, 0.66f, 0.88f), Tail = Paddle, Back = Ridge, Wings = 0.38f, Eye = 0.17f, Waterline = -0.3f,
            Finish = static fish => Spots(Teeth(fish, 0.16f, 2, -0.22f), 0xb8703a),
        },
        new("Pike", 0x56b0e8, 0xe4f7ff, 0x2f7fc4)
        {
            Gait = new() { Beat = 0.8f, Tail = 24, Body = At(0, 11, 3), Fins = 10 },
            Size = At(0.4f, 0.45f, 1.4f), Tail = Fork, Back = backBlade, Keel = Under(backBlade),
            Wings = 0.36f, Eye = 0.15f, Waterline = -0.15f,
            Finish = static fish => Teeth(Stripes(fish, 0x3d8fd0, 0.5f, 0.1f, -0.3f, -0.7f), 0.11f, 2, -0.2f),
        },
        new("Giant", 0x7a4fd0, 0xffdcf0, 0xd0458f)
        {
            Gait = new() { Beat = 1.4f, Pace = 1.3f, Tail = 20, Body = At(0, 9, 4), Fins = 12 },
            Size = At(0.72f, 0.74f, 1.12f), Wings = 0.5f, Eye = 0.17f, Waterline = -0.1f,
            Tail = Moon, Back = [.. Blade.Select(static point => point * 1.3f)],
            Finish = static fish => Teeth(fish, 0.27f, 3, -0.26f),
        },
    ];

    static Shape Stripes(Shape fish, int color, params float[] places)
    {
        // Each stripe runs down from the back at y = 0.9 to the belly at -0.02 and bows forward by
        // 0.06 halfway. No places leave the fish unchanged.
        foreach (float z in places)
            fish = fish.Tint(new Through(Rope(0, Bead(0, 0.9f, z, 0.05f), Bead(0, 0.3f, z + 0.06f, 0.05f), Bead(0, -0.02f, z, 0.02f))), color);
        return fish;
    }

    static Shape Spots(Shape fish, int color)
    {
        // The balls lie in the middle plane, x = 0, and are wrapped in Through rather than set on
        // a flank. Their own colour is 0, as the tint brings the colour.
        foreach (var (z, y) in ((float, float)[])[(0.1f, 0.36f), (-0.2f, 0.2f), (-0.1f, 0.5f), (-0.45f, 0.34f), (-0.62f, 0.06f)])
            fish = fish.Tint(new Through(Ball(At(0, y, z), 0.085f, 0)), color);
        return fish;
    }

    /// <summary>Blunt ones that look over the lower lip: more silly than terrible.</summary>
    static Shape Teeth(Shape fish, float size, int count, float lipHeight)
    {
        for (int i = 0; i < count; i++)
        {
            // Counts from the middle outwards, starting half a step off it, so that a tooth and
            // its twin keep the usual distance. For the Giant's 0.27 that gives about 0.14, 0.43
            // and 0.71.
            float x = (i + 0.5f) * size * 1.05f;
            // Feels for the face from far in front, so the teeth follow the curve of the lip.
            var lip = fish.Touch(At(x, lipHeight, 5), -Vector3.UnitZ);
            // Asked this way round, the test also skips a lip that is not a number.
            if (!(lip.Z > 0.2f)) continue; // past the cheek
            // The root starts a little below and behind the lip, so that no gap opens between
            // tooth and skin.
            var tooth = Stick(lip - At(0, 0.02f, 0.05f), lip + At(0, size * 0.95f, 0.015f), size * 0.5f, size * 0.3f, Paint.White);
            fish = fish.Add(tooth.On("Body").Twin(), 0.015f);
        }
        return fish;
    }
}
