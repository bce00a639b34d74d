/*
 * Builds a turtle from a domed shell, a soft underside and limbs, then takes its motions from
 * AddSwimming with a slow gait. The front flippers are separate parts that Flap moves. The hind
 * ones belong to the skin and hang on "Tail", so they swing along when Wag turns it.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>An easy-going turtle under a shell like a cake.</summary>
static class Turtle
{
    public static ModelDesign Create()
    {
        const int hide = 0x8fdc6b, shell = 0x2fa38a, plate = 0xffd25e;
        var model = new ModelDesign("Turtle") { BestSide = -58 }
            .Joint("Body", "Root", 0, 0, 0).Joint("Head", "Body", 0, 0.05f, 0.75f).Joint("Tail", "Body", 0, -0.1f, -0.8f);

        var head = Ball(At(0, 0.2f, 1.18f), At(0.33f, 0.32f, 0.36f), hide);
        var dome = Ball(At(0, 0, 0), At(0.82f, 0.68f, 0.98f), shell);
        // One plate on top and six around it, 60 degrees apart; these shapes serve only as a
        // pattern for colouring the dome.
        Shape plates = Ball(At(0, 0.7f, 0), At(0.24f, 0.3f, 0.24f), 0);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 6);
            plates = plates.Add(Ball(At(sin * 0.58f, 0.42f, cos * 0.66f), At(0.2f, 0.2f, 0.22f), 0), 0.001f);
        }
        // The box's top lies at -1.05 + 1 = -0.05, so the dome is cut flat there, and the rim is
        // laid at the same height to cover the edge.
        var skin = dome.Cut(Box(At(0, -1.05f, 0), At(2, 1, 2), 0.02f, 0), 0.08f).Tint(plates, plate).On("Body")
            .Add(Ring(default, 0.82f, 0.1f, plate).Move(0, -0.05f, 0.02f).On("Body"), 0.05f)
            .Add(Ball(At(0, -0.12f, 0), At(0.74f, 0.22f, 0.88f), Paint.Cream).On("Body"), 0.04f)
            .Add(Stick(At(0, -0.02f, 0.7f), At(0, 0.12f, 1.1f), 0.2f, 0.2f, hide).On("Head"), 0.05f)
            .Add(head.On("Head"), 0.1f)
            .Add(Stick(At(0, -0.1f, -0.8f), At(0, -0.14f, -1.16f), 0.11f, 0.04f, hide).On("Tail"), 0.05f)
            .Add(Ball(At(0.62f, -0.16f, -0.72f), At(0.16f, 0.07f, 0.28f), hide).Turn(At(0.62f, -0.16f, -0.72f), 0, -35, 0).On("Tail").Twin(), 0.03f);
        // Turned around the very point where "FinR" is hung below, so its root stays at the joint.
        var flipper = Ball(At(0.95f, -0.14f, 0.42f), At(0.5f, 0.085f, 0.22f), hide).Turn(At(0.6f, -0.12f, 0.5f), 0, 28, -12)
            .Tint(Dots(Bead(1.15f, -0.1f, 0.2f, 0.09f), Bead(0.95f, -0.1f, 0.35f, 0.07f)), 0x5fbf4f);

        return model.Skin(skin, 2800)
            .AddSideEyes("Head", head, 0.27f, 1.28f, 0.115f)
            .AddMouth("Head", head, 0.09f, 0.12f)
            .Part("FinR", "Body", At(0.6f, -0.12f, 0.5f), flipper, 300, dome)
            .Part("FinL", "Body", At(-0.6f, -0.12f, 0.5f), flipper.Mirror(), 300, dome)
            .AddSwimming(new() { Beat = 1.5f, Pace = 1.3f, Body = At(5, 0, 0), Fins = 32 });
    }
}
