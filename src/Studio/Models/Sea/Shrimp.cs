/*
 * Builds a small shrimp from a head, four shrinking rings, feelers and legs, and lets AddSwimming
 * move it. Its tail wags up and down, because the gait asks for that axis. It has no side fins, so
 * Flap leaves it alone.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>The smallest of the big sea: a curled shrimp with long feelers.</summary>
static class Shrimp
{
    public static ModelDesign Create()
    {
        const int shell = 0xff8f7a, light = 0xffc9a8;
        var model = new ModelDesign("Shrimp") { BestSide = -68 }
            .Joint("Body", "Root", 0, 0, 0).Joint("Tail", "Body", 0, 0.1f, -0.2f).Joint("TailFin", "Tail", 0, -0.18f, -0.42f);

        var head = Ball(At(0, 0.02f, 0.18f), At(0.2f, 0.21f, 0.27f), shell);
        var skin = head.On("Body");
        // The rings drop and shrink from 0.2 to 0.13 towards the tail, which makes the curl. The
        // first stays on the body and the others follow "Tail", whose joint lies between the first
        // two, so the back bends there.
        Ring[] rings =
        [
            new(At(0, 0.09f, -0.08f), 0.2f, "Body"),
            new(At(0, 0.06f, -0.24f), 0.185f, "Tail"),
            new(At(0, -0.04f, -0.37f), 0.16f, "Tail"),
            new(At(0, -0.17f, -0.42f), 0.13f, "Tail"),
        ];
        // Even rings are light and odd ones shell-coloured; the small blend keeps the grooves
        // between them visible.
        for (int i = 0; i < rings.Length; i++)
            skin = skin.Add(Ball(rings[i].Place, rings[i].Radius, i % 2 == 0 ? light : shell).On(rings[i].Bone), 0.02f);
        var feeler = Rope(Paint.Red,
            Bead(0.07f, 0.14f, 0.38f, 0.03f), Bead(0.16f, 0.36f, 0.42f, 0.022f), Bead(0.22f, 0.52f, 0.25f, 0.02f), Bead(0.24f, 0.54f, 0.02f, 0.02f));
        skin = skin
            .Add(Ball(At(0.1f, -0.32f, -0.38f), At(0.12f, 0.05f, 0.13f), Paint.Red).Turn(At(0, -0.27f, -0.4f), 50, 0, 0).On("TailFin").Twin(), 0.03f)
            .Add(feeler.On("Body").Twin(), 0.02f)
            .Add(Stick(At(0, 0.12f, 0.38f), At(0, 0.2f, 0.6f), 0.05f, 0.02f, Paint.Red).On("Body"), 0.03f);
        for (int i = 0; i < 4; i++)
        {
            // Feet stand 0.04 ahead of their hips. The legs have no joints and move only with the
            // body.
            Vector3 hip = At(0.08f, -0.13f, 0.2f - i * 0.11f), foot = At(0.12f, -0.29f, 0.24f - i * 0.11f);
            skin = skin.Add(Stick(hip, foot, 0.035f, 0.03f, Paint.Red).On("Body").Twin(), 0.02f);
        }

        var mouth = Ball(At(0, -0.06f, 0.42f), At(0.05f, 0.035f, 0.03f), Paint.Mouth);
        return model.Skin(skin, 2200).AddSideEyes("Body", head, 0.09f, 0.29f, 0.085f)
            .Part("Mouth", "Body", At(0, -0.06f, 0.42f), mouth, 90, head)
            .AddSwimming(new() { Beat = 0.6f, Body = At(8, 0, 0), UpAndDown = true });
    }

    readonly record struct Ring(Vector3 Place, float Radius, string Bone);
}
