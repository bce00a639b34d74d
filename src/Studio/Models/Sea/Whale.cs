/*
 * Builds the whale as one skin bent by three joints, Body, Tail and TailFin, with mouth, fins and
 * spout as parts hung on Body. The joints are declared first, and On then ties the clay to them by
 * name. The plain trunk is kept apart from the finished skin, because eyes, mouth and fins are set
 * against it without the blowhole ring and the tail flukes.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>The largest of all, and the friendliest.</summary>
static class Whale
{
    public static ModelDesign Create()
    {
        const int back = 0x3f8ef5, belly = 0xfff8e4;
        var model = new ModelDesign("Whale") { BestSide = -58 }
            .Joint("Body", "Root", 0, 0, 0).Joint("Tail", "Body", 0, 0.1f, -1.1f).Joint("TailFin", "Tail", 0, 0.65f, -2.3f);

        var trunk = Ball(At(0, 0, 0.35f), At(1.35f, 1.2f, 1.75f), back).On("Body")
            .Add(Rope(back, Bead(0, 0, -0.7f, 0.95f), Bead(0, 0.2f, -1.6f, 0.52f), Bead(0, 0.7f, -2.4f, 0.2f)).On("Tail"), 0.5f)
            .Tint(Ball(At(0, -1.25f, 0.9f), At(2, 1.05f, 2.1f), 0), belly);
        var skin = trunk
            .Add(Ball(At(0.5f, 0.82f, -2.62f), At(0.62f, 0.11f, 0.32f), back).Turn(At(0.3f, 0.8f, -2.5f), 0, -28, 10).On("TailFin").Twin(), 0.12f)
            .Add(Ring(At(0, 1.16f, 0.15f), 0.13f, 0.07f, back).On("Body"), 0.05f);
        // Turned about the same point that is its joint below, so it beats from its root.
        var fin = Ball(At(1.55f, -0.65f, 0.35f), At(0.62f, 0.12f, 0.3f), back).Turn(At(1.15f, -0.5f, 0.5f), 0, 30, -22);
        // Water that stands like a little palm over the blowhole.
        var spout = Rope(Paint.Sky, Bead(0, 1.15f, 0.15f, 0.09f), Bead(0, 1.6f, 0.15f, 0.12f))
            .Add(Rope(Paint.Sky,
                Bead(0, 1.6f, 0.15f, 0.11f), Bead(0.2f, 1.82f, 0.15f, 0.1f),
                Bead(0.42f, 1.8f, 0.15f, 0.1f), Bead(0.52f, 1.62f, 0.15f, 0.12f)).Twin(), 0.06f);
        // The mouth is drawn from the side: x runs along the whale, from the corner at 0.95, which
        // curls up to 0.08, to 2.6, beyond the snout. The quarter turn about y then lays that
        // outline along z.
        Vector2[] curve = Outline.Soft(
            To(2.6f, 0.02f), To(1.5f, -0.1f), To(0.95f, 0.08f), To(1.1f, -0.16f), To(1.6f, -0.3f), To(2.6f, -0.22f));
        var smile = new Slab(curve, 0, 3, 0.02f, 0).Turn(default, 0, -90, 0).Move(0, -0.1f, 0);
        var mouth = trunk.Layer(smile, 0.03f, Paint.Mouth).Tint(Box(At(0, -0.42f, 2), At(3, 0.11f, 0.7f), 0.02f, 0), 0xff7f8f);

        return model.Skin(skin, 3200)
            .AddSideEyes("Body", trunk, 0.22f, 1.05f, 0.2f)
            .Part("Mouth", "Body", At(0, -0.25f, 1.5f), mouth, 400, trunk)
            .Part("FinR", "Body", At(1.15f, -0.5f, 0.5f), fin, 240, trunk)
            .Part("FinL", "Body", At(-1.15f, -0.5f, 0.5f), fin.Mirror(), 240, trunk)
            .Part("Spout", "Body", At(0, 1.15f, 0.15f), spout, 400)
            .AddSwimming(new() { Beat = 2, Pace = 1.6f, UpAndDown = true });
    }
}
