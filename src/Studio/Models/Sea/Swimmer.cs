/*
 * Gives a model the motions of sea life, shaped by a Gait. AddSwimming makes the everyday ones,
 * calls AddGame for bite, flee and dizzy, and finally slows some of them down; the crab calls
 * AddGame alone. Wag and Flap do the work on tail and side fins, and check first whether the
 * animal has them. Cycles are whole numbers throughout, so a looping motion ends where it began.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>Motions for all who live in the water. Joints that an animal doesn't have are left out.</summary>
static class Swimmer
{
    /// <summary>Idle, happy, sad, talk, swim, and what happens in a game: bite, flee and dizzy.</summary>
    public static ModelDesign AddSwimming(this ModelDesign model, Gait? gait = null)
    {
        gait ??= new();
        // Turning around x lifts and lowers the tail, around y it swings sideways.
        var wag = gait.UpAndDown ? Vector3.UnitX : Vector3.UnitY;
        // Idle uses less than half of the swimming swing: a Tail of 20 gives 9 degrees here, and a
        // Body of (0, 7, 0) gives (2, 3.5, 0).
        model.Motion("idle", 3.2f).Blink(1.1f, 2.5f)
            .Sway("Root", Channel.Position, default, At(0, gait.Float, 0))
            .Sway("Body", Channel.Rotation, default, At(2, 0, 0) + gait.Body * 0.5f, 0.1f)
            .Wag(wag * (gait.Tail * 0.45f), 2)
            .Flap(gait.Fins * 0.45f, 18, 2 * gait.FinBeats);

        // The motion lasts one Beat and holds one wag, so Beat is the time of a tail stroke. Fins
        // may beat several times in it, as the Puffer's do with 3.
        model.Motion("swim", gait.Beat)
            .Sway("Root", Channel.Position, default, At(0, gait.Float * 0.5f, 0))
            .Sway("Body", Channel.Rotation, default, gait.Body)
            .Sway("Body", Channel.Scale, At(1, 1, 1), At(0.015f, 0.015f, -0.025f), 0, 2)
            .Wag(wag * gait.Tail, 1)
            .Flap(gait.Fins, 16, gait.FinBeats);

        // A somersault with a run-up.
        model.Motion("happy", 1.6f)
            .Turn("Root",
                (0, 0, 0, 0), (0.2f, 14, 0, 0), (0.55f, -120, 0, 0), (0.85f, -285, 0, 0),
                (1.1f, -372, 0, 0), (1.35f, -356, 0, 0), (1.6f, -360, 0, 0))
            .Move("Root", (0, 0, 0, 0), (0.2f, 0, -0.08f, -0.12f), (0.65f, 0, 0.4f, 0.1f), (1.1f, 0, 0, 0), (1.6f, 0, 0, 0))
            .Scale("Body",
                (0, 1, 1, 1), (0.2f, 1.08f, 1.1f, 0.86f), (0.5f, 0.95f, 0.95f, 1.1f), (0.95f, 0.97f, 0.97f, 1.05f),
                (1.15f, 1.07f, 1.08f, 0.9f), (1.35f, 0.98f, 0.98f, 1.03f), (1.6f, 1, 1, 1))
            .Wag(wag * 24, 4)
            .Flap(35, 25, 4)
            .Laugh(0.2f, 1.3f);

        model.Motion("sad", 3.2f)
            .Sway("Root", Channel.Position, At(0, -0.08f, 0), At(0, 0.03f, 0))
            .Sway("Body", Channel.Rotation, At(15, 0, 5), At(2, 2, 2))
            .Wag(wag * 4, 1)
            .Flap(4, -20, 1)
            .Pout(turnMouth: false);

        model.Motion("talk", 2).Blink(1.5f)
            .Sway("Root", Channel.Position, default, At(0, 0.04f, 0), 0, 2)
            .Sway("Body", Channel.Rotation, default, At(5, 4, 3))
            .Wag(wag * 10, 2)
            .Flap(22, 22, 2)
            .Chatter();

        // Must precede the loop below, which looks up "dizzy".
        model.AddGame(wag);
        // Swim keeps its length because Beat already sets it, and bite and flee stay quick for
        // heavy animals too. With the Shark's Pace of 1.2, idle grows from 3.2 to 3.84 seconds.
        foreach (string slow in (string[])["idle", "happy", "sad", "talk", "dizzy"]) model[slow].Stretch(gait.Pace);
        return model;
    }

    /// <summary>Bite, flee and dizzy, for all who live in the sea.</summary>
    public static ModelDesign AddGame(this ModelDesign model, Vector3 wag)
    {
        // Doesn't loop, so the keys bring everything back to rest by 0.5. The mouth is widest at
        // 0.22, the lunge furthest at 0.26, and the jaws snap shut at 0.3.
        model.Motion("bite", 0.5f, loops: false)
            .Move("Root", (0, 0, 0, 0), (0.12f, 0, 0, -0.15f), (0.26f, 0, 0, 0.3f), (0.5f, 0, 0, 0))
            .Scale("Body", (0, 1, 1, 1), (0.12f, 1.06f, 1.1f, 0.88f), (0.24f, 0.95f, 0.97f, 1.1f), (0.34f, 1.1f, 1.08f, 0.9f), (0.5f, 1, 1, 1))
            .Scale("Mouth",
                (0, 1, 1, 1), (0.12f, 1.25f, 1.9f, 1.2f), (0.22f, 1.4f, 2.7f, 1.3f),
                (0.3f, 1, 0.2f, 1), (0.4f, 1, 1.2f, 1), (0.5f, 1, 1, 1))
            .Wag(wag * 18, 1);

        // Long and thin with fright, eyes wide open.
        model.Motion("flee", 0.36f)
            .Sway("Root", Channel.Position, default, At(0, 0.02f, 0), 0, 2)
            .Sway("Body", Channel.Rotation, At(-4, 0, 0), At(0, 9, 3))
            .Sway("Body", Channel.Scale, At(0.95f, 0.95f, 1.08f), At(0.01f, 0.01f, -0.03f), 0, 2)
            .ScaleBoth("Eye", (0, 1.18f, 1.22f, 1.1f)).Scale("Mouth", (0, 0.8f, 1.5f, 1))
            .Wag(wag * 27, 1)
            .Flap(38, -20, 1);

        // One eye large, the other small, in turns, while the world goes round.
        model.Motion("dizzy", 1.6f)
            .Sway("Root", Channel.Position, default, At(0, 0.06f, 0), 0.25f)
            .Sway("Root", Channel.Rotation, default, At(0, 14, 17))
            .Sway("Body", Channel.Rotation, default, At(9, 0, 0), 0.25f)
            .Sway("EyeR", Channel.Scale, At(0.95f, 0.95f, 1), At(0.25f, 0.25f, 0), 0, 2)
            .Sway("EyeL", Channel.Scale, At(0.95f, 0.95f, 1), At(0.25f, 0.25f, 0), 0.5f, 2)
            .Sway("Mouth", Channel.Scale, At(0.85f, 0.6f, 1), At(0.1f, 0.25f, 0), 0, 2)
            .Wag(wag * 8, 1)
            .Flap(12, -14, 1);
        return model;
    }

    /// <summary>A wave that runs back through the tail.</summary>
    static Motion Wag(this Motion motion, Vector3 degrees, int cycles)
    {
        // The fin starts later than the tail, 0.32 against 0.15, and swings half as far again,
        // which makes the wave travel backwards and grow.
        if (motion.Has("Tail")) motion.Sway("Tail", Channel.Rotation, default, degrees, 0.15f, cycles);
        return motion.Has("TailFin") ? motion.Sway("TailFin", Channel.Rotation, default, degrees * 1.5f, 0.32f, cycles) : motion;
    }

    static Motion Flap(this Motion motion, float degrees, float spread, int cycles)
    {
        // Asks for the right fin only, so an animal that has "FinR" must have "FinL" too.
        if (!motion.Has("FinR")) return motion;
        // The left fin mirrors the right: x keeps its sign, y and z change theirs. With 24 degrees
        // and a spread of 16 the right rests at (0, -4.8, 8) and swings by (12, -14.4, 24).
        return motion.Sway("FinR", Channel.Rotation, At(0, -spread * 0.3f, spread * 0.5f), At(degrees * 0.5f, -degrees * 0.6f, degrees), 0, cycles)
            .Sway("FinL", Channel.Rotation, At(0, spread * 0.3f, -spread * 0.5f), At(degrees * 0.5f, degrees * 0.6f, -degrees), 0, cycles);
    }
}
