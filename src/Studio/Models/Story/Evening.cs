/*
 * Builds three models for the night, and a call makes its model afresh. The firefly has wings of
 * their own on its body and an idle motion that beats them; the moon and the lantern are a single
 * part without motions. In the firefly and the lantern, what comes more than once is shaped once
 * and then twinned, mirrored or set round in a loop.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>What is about at night: fireflies, and a lantern for their light.</summary>
static class Evening
{
    public static ModelDesign Firefly()
    {
        var feeler = Rope(0x4a3d70, Bead(0.07f, 0.18f, 0.24f, 0.035f), Bead(0.13f, 0.34f, 0.3f, 0.032f), Bead(0.14f, 0.37f, 0.32f, 0.055f));
        var body = Ball(At(0, 0, -0.12f), At(0.2f, 0.19f, 0.27f), 0xd9ff5c)
            .Add(Ball(At(0, 0.03f, 0.2f), At(0.21f, 0.2f, 0.2f), 0x6b5a9c), 0.05f)
            .Add(feeler.Twin(), 0.01f);
        var wing = Ball(At(0.27f, 0.13f, -0.02f), At(0.24f, 0.035f, 0.14f), 0xe9f6ff);
        var model = new ModelDesign("Firefly") { BestSide = -30 }
            .Part("Body", body, 700)
            .Part("WingR", "Body", At(0.08f, 0.12f, 0), wing, 60).Part("WingL", "Body", At(-0.08f, 0.12f, 0), wing.Mirror(), 60)
            .AddEyes("Body", body, 0.085f, 0.06f, 0.05f);
        // The left wing has the signs of the right one reversed, so both rise and fall together,
        // six beats to a loop of 0.6.
        model.Motion("idle", 0.6f)
            .Sway("WingR", Channel.Rotation, At(0, 0, 12), At(0, 0, 38), 0, 6).Sway("WingL", Channel.Rotation, At(0, 0, -12), At(0, 0, -38), 0, 6)
            .Sway("Root", Channel.Position, default, At(0, 0.05f, 0));
        return model;
    }

    /// <summary>A sickle that sleeps.</summary>
    public static ModelDesign Moon() => new ModelDesign("Moon").Part("Body",
        Ball(default, At(1, 1, 0.45f), 0xfff0b8).Cut(Ball(At(0.62f, 0.28f, 0), At(0.86f, 0.86f, 2), 0), 0.1f)
            .Tint(Rope(0, Bead(-0.66f, 0.06f, 0.3f, 0.045f), Bead(-0.56f, -0.02f, 0.3f, 0.045f), Bead(-0.45f, 0.03f, 0.3f, 0.045f)), 0x8a6a4a), 1200);

    public static ModelDesign Lantern()
    {
        var frame = Ball(At(0, 0.08f, 0), At(0.42f, 0.09f, 0.42f), 0xc98445)
            .Add(Ball(At(0, 1, 0), At(0.4f, 0.13f, 0.4f), 0xc98445), 0.01f)
            .Add(Ring(At(0, 1.22f, 0), 0.16f, 0.035f, 0x9c6536).Turn(At(0, 1.22f, 0), 90, 0, 0), 0.02f);
        for (int i = 0; i < 4; i++)
        {
            // The added half puts the posts at 45, 135, 225 and 315 degrees; the first stands at x
            // and z 0.24 below and leans in to 0.23 above.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.PI / 2);
            frame = frame.Add(Stick(At(sin * 0.34f, 0.1f, cos * 0.34f), At(sin * 0.32f, 0.98f, cos * 0.32f), 0.035f, 0.035f, 0xc98445), 0.02f);
        }
        return new ModelDesign("Lantern").Part("Frame", frame, 700);
    }
}
