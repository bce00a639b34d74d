/*
 * Builds the crab's joints, clay and motions, and leaves the sea's shared game motions to AddGame.
 * Create models the right half of most limbs and gets the left by Twin or Mirror, then hands the
 * finished model to AddScuttling. The two meet only through joint names: "Leg0R" to "Leg2L" and
 * "FinR" and "FinL" must read the same where joints are made and where motions turn them.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A crab that greets with both claws.</summary>
static class Crab
{
    public static ModelDesign Create()
    {
        const int shell = 0xff4f45, light = 0xffd9a0;
        var model = new ModelDesign("Crab").Joint("Body", "Root", 0, 0.3f, 0);

        var body = Ball(At(0, 0.42f, 0), At(0.62f, 0.36f, 0.42f), shell);
        // Body and eye stalks without legs: eyes and mouth are set on this shape, the eyes at
        // (0.26, 0.98), just over the stalks' ends at (0.26, 0.96).
        var head = body.Add(Stick(At(0.22f, 0.6f, 0.14f), At(0.26f, 0.96f, 0.18f), 0.1f, 0.17f, shell).Twin(), 0.06f);
        var skin = head
            .Tint(Ball(At(0, 0.12f, 0.2f), At(0.56f, 0.22f, 0.5f), 0), light)
            .Tint(Ball(At(0.36f, 0.66f, -0.1f), 0.07f, 0).Twin().Add(Ball(At(0, 0.76f, -0.1f), 0.09f, 0), 0.001f), 0xff8a6a)
            .Blush(0.4f, 0.42f, 0.09f).On("Body");
        for (int i = 0; i < 3; i++)
        {
            // From front to back z runs 0.14, -0.04, -0.22 and reach 0.86, 0.81, 0.76, so the hind
            // legs are shorter. The factors on z below spread the feet like a fan.
            float z = 0.14f - i * 0.18f, reach = 0.86f - i * 0.05f;
            string leg = "Leg" + i;
            // The joint lies exactly where the shin's first bead does, so a leg turns at its root
            // and doesn't tear off the body.
            model.Joint(leg + "R", "Root", 0.45f, 0.3f, z).Joint(leg + "L", "Root", -0.45f, 0.3f, z);
            var shin = Rope(shell, Bead(0.45f, 0.3f, z, 0.09f), Bead(reach, 0.36f, z * 1.6f, 0.08f), Bead(reach + 0.12f, 0.06f, z * 2, 0.055f));
            skin = skin.Add(shin.On(leg + "R").Twin(), 0.06f);
        }
        // The claws are named "FinR" and "FinL" below, so Flap moves them in bite-free game
        // motions such as flee and dizzy, as it does a fish's fins.
        var claw = Rope(shell, Bead(0.5f, 0.42f, 0.2f, 0.09f), Bead(0.8f, 0.52f, 0.34f, 0.09f), Bead(0.88f, 0.68f, 0.38f, 0.1f))
            .Add(Ball(At(0.9f, 0.93f, 0.4f), At(0.24f, 0.29f, 0.15f), shell), 0.05f)
            .Cut(Ball(At(0.82f, 1.17f, 0.4f), At(0.07f, 0.25f, 0.4f), 0).Turn(At(0.84f, 1.1f, 0.4f), 0, 0, 12), 0.03f);

        return model.Skin(skin, 2400)
            .AddEyes("Body", head, 0.26f, 0.98f, 0.1f)
            .AddMouth("Body", head, 0.4f, 0.14f)
            .Part("FinR", "Body", At(0.5f, 0.42f, 0.2f), claw, 420, body)
            .Part("FinL", "Body", At(-0.5f, 0.42f, 0.2f), claw.Mirror(), 420, body)
            .AddScuttling();
    }

    /// <summary>A crab walks sideways and never somersaults.</summary>
    static ModelDesign AddScuttling(this ModelDesign model)
    {
        model.Motion("idle", 3.2f).Blink(1.2f, 2.6f)
            .Sway("Body", Channel.Scale, At(1, 1, 1), At(-0.02f, 0.03f, -0.02f), 0, 2)
            .Sway("FinR", Channel.Rotation, default, At(0, 0, 8), 0, 2).Sway("FinL", Channel.Rotation, default, At(0, 0, 8), 0.2f, 2);
        foreach (string name in (string[])["walk", "swim"])
        {
            model.Motion(name, 0.6f).Run()
                .Sway("Body", Channel.Position, At(0, 0.03f, 0), At(0, 0.03f, 0), 0, 2)
                .Sway("Body", Channel.Rotation, default, At(0, 3, 5))
                .Sway("FinR", Channel.Rotation, default, At(0, 0, 14), 0.25f).Sway("FinL", Channel.Rotation, default, At(0, 0, 14), 0.25f);
        }
        // First and last keys are equal in all three tracks and end at 1.2, the motion's length,
        // so the loop closes without a jump.
        model.Motion("happy", 1.2f)
            .Move("Root", (0, 0, 0, 0), (0.2f, 0, 0, 0), (0.5f, 0, 0.4f, 0), (0.8f, 0, 0, 0), (1.2f, 0, 0, 0))
            .Scale("Body",
                (0, 1, 1, 1), (0.18f, 1.12f, 0.78f, 1.1f), (0.45f, 0.93f, 1.14f, 0.95f),
                (0.82f, 1.14f, 0.8f, 1.1f), (1, 0.97f, 1.05f, 0.98f), (1.2f, 1, 1, 1))
            .TurnBoth("Fin",
                (0, 0, 0, 0), (0.2f, 0, 0, -20), (0.42f, 0, 0, 34), (0.55f, 0, 0, 10),
                (0.7f, 0, 0, 36), (0.9f, 0, 0, -6), (1.2f, 0, 0, 0))
            .Laugh();
        model.Motion("sad", 3)
            .Sway("Body", Channel.Scale, At(1.03f, 0.88f, 1.03f), At(0.01f, 0.02f, 0.01f))
            .Sway("Body", Channel.Rotation, At(8, 0, 0), At(0, 5, 0))
            .TurnBoth("Fin", (0, 62, -12, -6), (1.5f, 68, -12, -9), (3, 62, -12, -6))
            .Pout();
        model.Motion("talk", 2).Blink(1.5f)
            .Sway("Body", Channel.Rotation, default, At(3, 5, 4))
            .Sway("FinR", Channel.Rotation, At(0, 0, 8), At(0, 0, 16), 0, 2).Sway("FinL", Channel.Rotation, At(0, 0, -8), At(0, 0, 16), 0.3f, 2)
            .Chatter();
        // A crab has no tail to wag, hence no axis. This must come before the next line, which
        // looks up the "flee" made here and adds running legs to it.
        model.AddGame(default);
        model["flee"].Run();
        return model;
    }

    /// <summary>Six legs to its right, never two neighbours at once.</summary>
    static Motion Run(this Motion motion)
    {
        // Right legs start at 0, 0.37 and 0.74, left ones half a cycle later at 0.5, 0.87 and
        // 1.24. Both sides step along the same +x, which carries the crab sideways.
        for (int i = 0; i < 3; i++)
            motion.Step($"Leg{i}R", At(0.26f, 0, 0), 0.16f, i * 0.37f).Step($"Leg{i}L", At(0.26f, 0, 0), 0.16f, i * 0.37f + 0.5f);
        return motion;
    }
}
