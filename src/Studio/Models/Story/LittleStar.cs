/*
 * Builds a five-pointed star with eyes, a mouth and five motions, either clean or speckled with
 * dust. Create shapes the star around zero, tints the specks onto it if isDusty, lifts it to its
 * standing height and sets the face on the lifted shape. Dust changes only the colour, so both
 * kinds have the same form, face and motions.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A star that fell out of the sky, with a face, and at first with a lot of dust.</summary>
static class LittleStar
{
    /// <summary>
    /// X and Y are measured from the star's middle, so the specks have to be tinted on before the
    /// star is lifted.
    /// </summary>
    static readonly Speck[] specks =
    [
        new(0.3f, 0.26f, 0.2f), new(-0.36f, 0.12f, 0.17f), new(-0.3f, -0.4f, 0.2f), new(0.1f, 0.52f, 0.13f),
        new(0.4f, -0.36f, 0.16f), new(0.02f, -0.34f, 0.1f), new(0.55f, 0.14f, 0.1f),
    ];

    public static ModelDesign Create(string name, bool isDusty)
    {
        const int gold = 0xffd62e, dust = 0xa88a6a;
        var body = Cookie(Outline.Soft(Outline.Star(5, 0.66f, 0.41f)), 0.2f, gold)
            .Add(Ball(At(0, -0.02f, 0), At(0.44f, 0.43f, 0.33f), gold), 0.12f)
            .Blush(0.3f, -0.1f, 0.085f, 0xff9a5c);
        // A speck of 0.2 becomes an oval of 0.2 by 0.16 that reaches 1 along z, right through the
        // star, so both sides are dusty.
        if (isDusty)
            foreach (var (x, y, size) in specks)
                body = body.Tint(Ball(At(x, y, 0), At(size, size * 0.8f, 1), 0), dust, 0.03f);
        // The pivot height and the lift are the same 0.56 and belong together; the heights of eyes
        // and mouth below count from the ground and so include it.
        var model = new ModelDesign(name, pivotHeight: 0.56f) { BestSide = 0 }
            .Part("Body", "Root", At(0, 0, 0), body.Move(0, 0.56f, 0), 1500);
        var face = body.Move(0, 0.56f, 0);
        model.AddEyes("Body", face, 0.155f, 0.63f, 0.078f).AddMouth("Body", face, 0.44f, 0.085f);

        model.Motion("idle", 2).Blink(0.7f)
            .Sway("Root", Channel.Rotation, default, At(0, 0, 4))
            .Sway("Root", Channel.Scale, Vector3.One, At(0.015f, -0.02f, 0.015f), 0.2f, 2);
        model.Motion("talk", 2).Blink(1.5f).Chatter()
            .Sway("Root", Channel.Rotation, default, At(4, 8, 6))
            .Sway("Root", Channel.Scale, Vector3.One, At(-0.03f, 0.04f, -0.03f), 0.1f, 4);
        // First and last keys agree, so the loop closes without a jump. The squash at 0.9 follows
        // the landing at 0.86.
        model.Motion("happy", 1.2f).Laugh()
            .Move("Root", (0, 0, 0, 0), (0.22f, 0, -0.04f, 0), (0.55f, 0, 0.45f, 0), (0.86f, 0, 0, 0), (1.2f, 0, 0, 0))
            .Turn("Root", (0, 0, 0, 0), (0.3f, 0, 0, -14), (0.6f, 0, 0, 14), (0.9f, 0, 0, 0), (1.2f, 0, 0, 0))
            .Scale("Root",
                (0, 1, 1, 1), (0.18f, 1.16f, 0.8f, 1.16f), (0.4f, 0.9f, 1.14f, 0.9f),
                (0.75f, 1, 1, 1), (0.9f, 1.14f, 0.84f, 1.14f), (1.2f, 1, 1, 1));
        model.Motion("sad", 3).Pout()
            .Sway("Root", Channel.Rotation, At(10, 0, 0), At(2, 6, 3))
            .Scale("Root", (0, 1.03f, 0.95f, 1), (1.5f, 1.05f, 0.92f, 1), (3, 1.03f, 0.95f, 1));
        // Drawn in, drawn in, and out with it.
        model.Motion("sneeze", 1.6f, loops: false).Shut((0.25f, 0.95f))
            .Turn("Root",
                (0, 0, 0, 0), (0.3f, -12, 0, 0), (0.45f, -9, 0, 0), (0.72f, -24, 0, 0),
                (0.84f, 30, 0, 0), (1.1f, -6, 0, 0), (1.35f, 0, 0, 0), (1.6f, 0, 0, 0))
            .Scale("Root",
                (0, 1, 1, 1), (0.3f, 0.95f, 1.08f, 0.95f), (0.72f, 0.9f, 1.16f, 0.9f),
                (0.84f, 1.22f, 0.76f, 1.22f), (1.05f, 0.96f, 1.06f, 0.96f), (1.3f, 1, 1, 1), (1.6f, 1, 1, 1))
            .Open((0, 0.5f), (0.3f, 1.2f), (0.72f, 1.7f), (0.84f, 0.4f), (1.2f, 1), (1.6f, 1));
        return model;
    }
}
