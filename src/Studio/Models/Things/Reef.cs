/*
 * Builds models of sea-floor life out of clay shapes. All holds functions, so a model is built
 * only when its entry is called. Most entries hand one finished shape to Prop, while Kelp makes
 * its own ModelDesign because it needs joints, a skin and an idle motion. The shape methods start
 * from a body and join further parts to it, often in a loop over angles or a small table. Shapes
 * of colour 0 serve only as regions for Tint or Cut.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio;

/// <summary>What grows on the ground of the sea.</summary>
static class Reef
{
    public static readonly Func<ModelDesign>[] All =
    [
        () => Prop("CoralTree", Branches(0xff6f8f, 0xffb3c2), 1000),
        () => Prop("CoralTubes", Tubes(), 1000),
        () => Prop("CoralBrain", Brain(), 900),
        () => Prop("Anemone", Anemone(), 1000),
        Kelp,
        () => Prop("Shell", Shell(), 800),
        () => Prop("Starfish", Starfish(), 700),
    ];

    /// <summary>
    /// The dots are laid out for the star before it is tilted, so Tint has to come before Turn and
    /// Move.
    /// </summary>
    static Shape Starfish() =>
        Cookie(Outline.Soft(Outline.Star(5, 0.5f, 0.2f)), 0.1f, Paint.Orange)
            .Add(Ball(default, At(0.22f, 0.22f, 0.15f), Paint.Orange), 0.1f)
            .Tint(Dots(), 0xffd48a).Turn(default, -12, 0, 8).Move(0, 0.46f, 0);

    static Shape Dots()
    {
        Shape dots = Ball(At(0, 0, 0.15f), 0.05f, 0);
        for (int i = 0; i < 5; i++)
        {
            // Five steps of 72 degrees, one for each arm of the star in Starfish; the two fives
            // must change together. Step 0 puts its dots straight up, at y 0.19 and 0.34.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 5);
            dots = dots.Add(Ball(At(sin * 0.19f, cos * 0.19f, 0.13f), 0.04f, 0), 0.001f)
                .Add(Ball(At(sin * 0.34f, cos * 0.34f, 0.1f), 0.03f, 0), 0.001f);
        }
        return dots;
    }

    static Shape Branches(int color, int tip)
    {
        Shape coral = Rope(color, Bead(0, -0.1f, 0, 0.2f), Bead(0, 0.4f, 0, 0.14f), Bead(0.05f, 1.25f, 0, 0.11f));
        Shape tips = Ball(At(0.05f, 1.3f, 0), 0.14f, 0);
        Arm[] arms =
        [
            new(0.35f, 0.5f, 0.1f, 0.95f), new(0.42f, -0.5f, 0.08f, 1.08f), new(0.7f, 0.34f, -0.16f, 1.24f),
            new(0.3f, -0.24f, 0.34f, 0.72f), new(0.75f, -0.22f, 0.16f, 1.38f),
        ];
        foreach (var (y, x, z, top) in arms)
        {
            // An arm leaves the trunk at height y, is 80% of the way out only 0.14 higher, then
            // climbs to top. The first runs through (0, 0.35, 0), (0.4, 0.49, 0.1) and (0.5, 0.95,
            // 0.1).
            coral = coral.Add(Rope(color, Bead(0, y, 0, 0.12f), Bead(x * 0.8f, y + 0.14f, z, 0.11f), Bead(x, top, z, 0.1f)), 0.06f);
            tips = tips.Add(Ball(At(x, top + 0.05f, z), 0.13f, 0), 0.001f);
        }
        return coral.Tint(tips, tip).Flat();
    }

    static Shape Tubes()
    {
        Shape coral = Ball(At(0, 0, 0), At(0.5f, 0.2f, 0.4f), Paint.Orange);
        Tube[] tubes =
        [
            new(0, -0.08f, 1.1f, 0.19f, 0xffa63d),
            new(0.34f, 0.06f, 0.74f, 0.17f, 0xffc04a),
            new(-0.34f, 0.04f, 0.86f, 0.18f, 0xff8f3d),
            new(0.1f, 0.3f, 0.46f, 0.15f, 0xffd05e),
            new(-0.2f, 0.32f, 0.32f, 0.13f, 0xffb04a),
        ];
        foreach (var (x, z, top, radius, color) in tubes)
        {
            // The tube leans outward from 0.8 to 1.15 times its place, and the opening lies just
            // over its upper end: for the first tube, at 1.1 + 0.19 * 1.05, about 1.3.
            var opening = At(x * 1.15f, top + radius * 1.05f, z * 1.15f);
            var mouth = Ball(opening, At(radius * 0.66f, radius * 0.8f, radius * 0.66f), 0);
            var lip = Ball(opening, At(radius * 0.72f, radius * 0.87f, radius * 0.72f), 0);
            var tube = Stick(At(x * 0.8f, 0, z * 0.8f), At(x * 1.15f, top, z * 1.15f), radius * 0.8f, radius, color);
            // Each tube is hollowed before it joins the coral, so its mouth takes nothing from its
            // neighbours. The lip is slightly larger than the mouth around the same centre, so its
            // colour reaches the wall left by the cut.
            coral = coral.Add(tube.Cut(mouth, 0.05f).Tint(lip, 0xc24a3a), 0.04f);
        }
        return coral.Flat();
    }

    static Shape Brain()
    {
        var dome = Ball(At(0, 0.1f, 0), At(0.62f, 0.55f, 0.56f), 0xa97bf0);
        for (int i = 0; i < 4; i++)
        {
            // Lines start at x 0.06, 0.22, 0.38 and 0.54, inside the dome's half width of 0.62.
            // They only colour the dome and carve nothing.
            float x = 0.06f + i * 0.16f;
            var groove = Rope(0,
                Bead(x, 0, -0.6f, 0.035f), Bead(x + 0.06f, 0, -0.3f, 0.035f), Bead(x - 0.03f, 0, -0.05f, 0.035f),
                Bead(x + 0.06f, 0, 0.2f, 0.035f), Bead(x - 0.02f, 0, 0.4f, 0.035f), Bead(x, 0, 0.7f, 0.035f));
            dome = dome.Tint(groove.Tall().Twin(), 0xe0c4ff);
        }
        return dome.Flat();
    }

    /// <summary>Lines drawn on the ground, pushed up through all clay.</summary>
    static Shape Tall(this Shape lines) => new Through(lines.Turn(default, 0, 0, 90)).Turn(default, 0, 0, -90);

    static Shape Anemone()
    {
        Shape anemone = Ball(At(0, 0.08f, 0), At(0.42f, 0.3f, 0.42f), 0x2fb8a8);
        for (int i = 0; i < 13; i++)
        {
            // Arms 0 to 4 form a steep inner ring, 72 degrees apart; arms 5 to 12 form a lower
            // outer one, 45 degrees apart. Starting the outer ring at 5 only shifts where it
            // begins, as eight steps still close the circle.
            float ring = i < 5 ? 0.14f : 0.32f, around = i * (i < 5 ? MathF.Tau / 5 : MathF.Tau / 8);
            var (sin, cos) = MathF.SinCos(around);
            float top = i < 5 ? 0.82f : 0.62f;
            var end = At(sin * ring * 2.1f, top, cos * ring * 2.1f);
            var arm = Rope(0x4fdcc0,
                Bead(sin * ring, 0.25f, cos * ring, 0.08f),
                Bead(sin * ring * 1.5f, top * 0.72f, cos * ring * 1.5f, 0.07f), new(end, 0.075f));
            anemone = anemone.Add(arm.Tint(Ball(end + At(0, 0.05f, 0), 0.1f, 0), 0xff9ad0), 0.03f);
        }
        return anemone.Flat();
    }

    /// <summary>Sways with the water: four joints, one above the other.</summary>
    static ModelDesign Kelp()
    {
        const int count = 4;
        const float step = 0.62f;
        var model = new ModelDesign("Kelp") { BestSide = -20 };
        Shape? kelp = null;
        for (int i = 0; i < count; i++)
        {
            string joint = "Stem" + i;
            // The bend changes sign with each piece, so one ends where the next begins: piece 0
            // runs from x -0.07 to 0.07, piece 1 from 0.07 back to -0.07.
            float y = i * step, bend = i % 2 == 0 ? 0.07f : -0.07f;
            model.Joint(joint, i == 0 ? "Root" : "Stem" + (i - 1), 0, y, 0);
            var stem = Rope(Paint.Leaf,
                Bead(-bend, y, 0, 0.085f - i * 0.012f), Bead(0, y + step / 2, 0, 0.08f - i * 0.012f),
                Bead(bend, y + step, 0, 0.07f - i * 0.012f))
                .Add(Ball(At(0.26f, y + 0.42f, 0), At(0.27f, 0.12f, 0.06f), 0x7ed957).Turn(At(0.05f, y + 0.4f, 0), 0, 20, 38), 0.04f)
                .Add(Ball(At(-0.26f, y + 0.2f, 0), At(0.27f, 0.12f, 0.06f), 0x5fc94f).Turn(At(-0.05f, y + 0.18f, 0), 0, 20, -38), 0.04f).On(joint);
            kelp = kelp?.Add(stem, 0.04f) ?? stem;
        }
        // The top leaf hangs on the last joint by its written name, so a new count needs a new
        // name here.
        kelp = kelp!.Add(Ball(At(-0.05f, count * step + 0.14f, 0), At(0.11f, 0.26f, 0.06f), 0x9be86a).On("Stem3"), 0.05f);
        model.Skin(kelp.Flat(), 1500);
        var idle = model.Motion("idle", 4);
        // Each joint lags 0.12 of the four-second cycle, or 0.48 seconds, behind the one below.
        // Joints also inherit the turns of those beneath them, so the sway grows toward the top.
        for (int i = 0; i < count; i++) idle.Sway("Stem" + i, Channel.Rotation, default, At(2, 0, 6), i * 0.12f);
        return model;
    }

    static Shape Shell()
    {
        Shape shell = Ball(At(0, 0.1f, -0.1f), At(0.2f, 0.12f, 0.14f), 0xffb3a0);
        for (int i = -3; i <= 3; i++)
        {
            // The ribs fan out to 1.08 radians, about 62 degrees, on either side of the upright
            // middle one.
            var (sin, cos) = MathF.SinCos(i * 0.36f);
            var rib = Stick(At(sin * 0.1f, 0.14f, -0.04f), At(sin * 0.56f, 0.16f + cos * 0.52f, 0), 0.05f, 0.125f, i % 2 == 0 ? 0xffd0b8 : 0xff9f9a);
            shell = shell.Add(rib, 0.03f);
        }
        return shell;
    }

    /// <summary>
    /// The height comes before x, and all four are floats, so swapped values in the table would
    /// still compile.
    /// </summary>
    readonly record struct Arm(float Y, float X, float Z, float Top);
    readonly record struct Tube(float X, float Z, float Top, float Radius, int Color);
}
