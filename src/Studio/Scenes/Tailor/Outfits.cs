using DressingHouse;
using static Studio.Clay;

namespace Studio.Tailor;

/// <summary>What is worn below the head, around the finch's body.</summary>
static class Outfits
{
    static readonly int[] rainbow = [Paint.Red, Paint.Orange, Paint.Yellow, Paint.Green, Paint.Blue, Paint.Violet];

    public static readonly Garment[] All =
    [
        new("RainbowScarf", Cut.Neck, Scarf(), Trick.Wobble, "effects/whoosh") { Moving = ("ScarfEnd", At(0.24f, 0.94f, 0.5f)) },
        new("BowTie", Cut.Neck, BowTie(), Trick.Spin, "effects/boing") { Moving = ("Bow", At(0, 0.97f, 0.6f)) },
        new("Bell", Cut.Neck, Bell(), Trick.Wobble, "dressing/bell") { Moving = ("Clapper", At(0, 0.92f, 0.58f)) },
        new("RainCoat", Cut.Chest, Coat(), Trick.Bounce, "dressing/rustle"),
        new("Tutu", Cut.Chest, Tutu(), Trick.Twirl, "effects/magic"),
        new("Apron", Cut.Chest, Apron(), Trick.Bounce, "effects/page"),
        new("ButterflyWings", Cut.Back, Wings(), Trick.Flap, "dressing/flutter") { Moving = ("WingR", At(0.08f, 0.8f, -0.55f)) },
        new("Cape", Cut.Back, Cape(), Trick.Wobble, "dressing/flutter") { Moving = ("CapeEnd", At(0, 1, -0.42f)) },
        new("RocketPack", Cut.Back, RocketPack(), Trick.Fly, "dressing/rocket"),
        new("RainBoots", Cut.Feet, Boots(), Trick.Stamp, "dressing/squelch"),
        new("ClownShoes", Cut.Feet, ClownShoes(), Trick.Stamp, "dressing/honk"),
        new("BunnySlippers", Cut.Feet, Slippers(), Trick.Stamp, "dressing/squeak"),
    ];

    static Shape Scarf()
    {
        var scarf = Ring(default, 0.45f, 0.145f, Paint.Red).Move(0, 0.99f, 0);
        for (int i = 0; i < 12; i++)
        {
            float angle = i * 30;
            scarf = scarf.Tint(Box(At(0, 1, 0.45f), At(0.12f, 0.3f, 0.3f), 0.01f, 0).Turn(default, 0, angle, 0), rainbow[i % 6]);
        }
        var end = Rope(Paint.Blue, Bead(0.24f, 0.94f, 0.5f, 0.13f), Bead(0.3f, 0.76f, 0.58f, 0.11f), Bead(0.34f, 0.52f, 0.57f, 0.13f));
        for (int i = 0; i < 4; i++) end = end.Tint(Box(At(0.3f, 0.82f - i * 0.12f, 0.5f), At(0.4f, 0.06f, 0.4f), 0.01f, 0), rainbow[i + 1]);
        return scarf.On(Cut.Neck).Add(end.On("ScarfEnd"), 0.02f);
    }

    static Shape BowTie()
    {
        var bow = Ball(At(0.19f, 0.97f, 0.6f), At(0.2f, 0.15f, 0.09f), Paint.Violet).Turn(At(0, 0.97f, 0.6f), 0, 0, 8)
            .Tint(Ball(At(0.16f, 1.02f, 0.68f), 0.035f, 0).Add(Ball(At(0.27f, 0.95f, 0.66f), 0.035f, 0), 0.001f).Add(Ball(At(0.3f, 1.06f, 0.66f), 0.03f, 0), 0.001f), Paint.Yellow).Twin()
            .Add(Ball(At(0, 0.97f, 0.64f), At(0.08f, 0.09f, 0.08f), Paint.Yellow), 0.01f);
        return Ring(At(0, 0.97f, 0), 0.5f, 0.05f, Paint.Violet).On(Cut.Neck).Add(bow.On("Bow"), 0.005f);
    }

    static Shape Bell() => Ring(At(0, 0.99f, 0), 0.49f, 0.065f, Paint.Red).On(Cut.Neck)
        .Add(Ball(At(0, 0.82f, 0.64f), At(0.17f, 0.17f, 0.15f), Paint.Gold).Tint(Box(At(0, 0.8f, 0.7f), At(0.2f, 0.018f, 0.3f), 0.01f, 0), 0x8a5a1c).Tint(Ball(At(0, 0.75f, 0.78f), 0.04f, 0), 0x8a5a1c).On("Clapper"), 0.005f);

    /// <summary>Wide at the hem, so that short legs can run in it.</summary>
    static Shape Coat()
    {
        var coat = Ball(At(0, 0.6f, 0), At(0.62f, 0.44f, 0.58f), Paint.Blue).Add(Stick(At(0, 0.6f, 0), At(0, 0.24f, 0), 0.56f, 0.64f, Paint.Blue), 0.1f)
            .Cut(Box(At(0, -0.84f, 0), At(2, 1, 2), 0.02f, 0), 0.06f).Tint(Box(At(0, 0.2f, 0), At(1, 0.045f, 1), 0.01f, 0), Paint.White);
        coat = coat.Add(Ball(At(0.5f, 0.82f, 0), At(0.2f, 0.16f, 0.22f), Paint.Blue).Twin(), 0.06f).Tint(Box(At(0, 0.5f, 1), At(0.018f, 1, 1), 0.01f, 0), 0x2a78cc)
            .Add(Ring(At(0, 0.98f, 0), 0.44f, 0.1f, Paint.Yellow), 0.02f);
        foreach (float y in (float[])[0.74f, 0.54f, 0.34f]) coat = coat.Add(Ball(coat.Touch(At(0, y, 4), -Vector3.UnitZ), 0.065f, Paint.Yellow), 0.01f);
        return coat.Add(Ball(coat.Touch(At(0.3f, 0.38f, 4), -Vector3.UnitZ), At(0.13f, 0.09f, 0.05f), 0x7fc0ff).Twin(), 0.01f).On(Cut.Chest);
    }

    static Shape Tutu()
    {
        var skirt = Ball(At(0, 0.43f, 0), At(0.8f, 0.1f, 0.78f), 0xffa8cf).Add(Ball(At(0, 0.52f, 0), At(0.6f, 0.09f, 0.57f), Paint.Berry), 0.03f);
        for (int i = 0; i < 14; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            skirt = skirt.Add(Ball(At(sin * 0.78f, 0.41f, cos * 0.76f), At(0.16f, 0.09f, 0.16f), i % 2 == 0 ? 0xffc4df : 0xff8fc0), 0.03f);
        }
        return skirt.On(Cut.Chest);
    }

    /// <summary>A bib over a wide skirt, with straps over the shoulders to a bow behind: it tells from all sides what it is when nobody wears it.</summary>
    static Shape Apron()
    {
        var front = Ball(At(0, 0.62f, 0), At(0.58f, 0.5f, 0.56f), Paint.White).Add(Stick(At(0, 0.6f, 0), At(0, 0.24f, 0), 0.56f, 0.63f, Paint.White), 0.1f)
            .Cut(Box(At(0, 0.6f, -1.25f), At(2, 2, 1), 0.02f, 0), 0.03f).Cut(Box(At(0, 1.95f, 0), At(2, 1, 2), 0.02f, 0), 0.03f).Cut(Box(At(0, -0.84f, 0), At(2, 1, 2), 0.02f, 0), 0.03f)
            .Cut(Box(At(1.26f, 1.64f, 0), At(1, 1, 2), 0.06f, 0).Twin(), 0.04f);
        front = front.Cut(Ball(At(0, 0.62f, 0), At(0.5f, 0.42f, 0.47f), 0).Add(Stick(At(0, 0.55f, 0), At(0, -0.2f, 0), 0.47f, 0.58f, 0), 0.05f), 0.02f);
        var straps = Rope(Paint.Teal, Bead(0.2f, 0.9f, 0.46f, 0.045f), Bead(0.4f, 1, 0.32f, 0.045f), Bead(0.47f, 1.03f, 0, 0.045f), Bead(0.4f, 0.95f, -0.34f, 0.045f), Bead(0.25f, 0.8f, -0.54f, 0.045f), Bead(0.08f, 0.64f, -0.6f, 0.045f)).Twin();
        var ties = Rope(Paint.Teal, Bead(0.53f, 0.56f, -0.16f, 0.05f), Bead(0.42f, 0.6f, -0.4f, 0.045f), Bead(0, 0.62f, -0.6f, 0.045f))
            .Add(Ball(At(0.15f, 0.63f, -0.64f), At(0.15f, 0.1f, 0.06f), Paint.Teal), 0.02f).Add(Stick(At(0.03f, 0.6f, -0.63f), At(0.13f, 0.36f, -0.66f), 0.04f, 0.05f, Paint.Teal), 0.02f).Twin();
        return front.Tint(Box(At(0, 0.2f, 0), At(1, 0.045f, 1), 0.01f, 0), Paint.Teal).Tint(Box(At(0, 0.62f, 0), At(1, 0.03f, 1), 0.01f, 0), Paint.Teal)
            .Tint(Box(At(0, 0.42f, 0.6f), At(0.22f, 0.11f, 0.5f), 0.06f, 0), 0x7fd8dc).Add(straps, 0.01f).Add(ties, 0.01f).On(Cut.Chest);
    }

    static Shape Wings()
    {
        Shape Wing(float size, int color) => Cookie(Outline.Soft(To(0, 0), To(0.45f, 0.5f), To(0.95f, 0.62f), To(1.02f, 0.15f), To(0.6f, -0.08f), To(0.72f, -0.48f), To(0.36f, -0.56f)), 0.05f, color).Scale(size);
        var wing = Wing(1, 0xff9ad5).Tint(Ball(At(0.7f, 0.32f, 0), At(0.17f, 0.17f, 0.2f), 0), Paint.Yellow).Tint(Ball(At(0.5f, -0.3f, 0), At(0.12f, 0.12f, 0.2f), 0), Paint.Sky)
            .Tint(Ball(At(0.4f, 0.2f, 0), At(0.07f, 0.07f, 0.2f), 0), Paint.White).Turn(default, 0, 12, 0).Move(0.06f, 0.82f, -0.56f);
        return Ball(At(0, 0.78f, -0.54f), At(0.1f, 0.26f, 0.1f), Paint.Violet).On(Cut.Back).Add(wing.On("WingR").Twin(), 0.01f);
    }

    static Shape Cape()
    {
        Vector3 middle = At(0, 0.55f, -0.16f), size = At(0.82f, 0.66f, 0.62f);
        var cloth = Ball(middle, size, Paint.Red);
        for (int fold = -3; fold <= 3; fold++) cloth = cloth.Add(Rope(Paint.Red, Fold(fold, 0.98f, 0.03f), Fold(fold, 0.6f, 0.07f), Fold(fold, 0.16f, 0.12f)), 0.05f);
        cloth = cloth.Cut(Ball(At(0, 0.55f, 0.06f), At(0.76f, 0.8f, 0.68f), 0), 0.05f).Cut(Box(At(0, -0.86f, 0), At(2, 1, 2), 0.02f, 0), 0.05f)
            .Tint(Box(At(0, 0.14f, 0), At(2, 0.07f, 2), 0.01f, 0), Paint.Yellow).Tint(Cookie(Outline.Star(5, 0.27f, 0.13f), 0.07f, 0).Move(0, 0.64f, -0.8f), Paint.Yellow);
        return Ring(At(0, 1, 0), 0.46f, 0.07f, Paint.Yellow).On(Cut.Back).Add(cloth.On("CapeEnd"), 0.03f);

        Vector4 Fold(int number, float y, float thick)
        {
            float around = MathF.Sqrt(1 - (y - middle.Y) * (y - middle.Y) / (size.Y * size.Y));
            var (sin, cos) = MathF.SinCos(number * 0.3f);
            return Bead(middle.X + size.X * around * sin, y, middle.Z - size.Z * around * cos, thick);
        }
    }

    static Shape RocketPack()
    {
        var tube = Stick(At(0.4f, 0.55f, -0.62f), At(0.4f, 1.15f, -0.62f), 0.2f, 0.2f, 0xdfe6ff).Tint(Box(At(0.4f, 0.85f, -0.62f), At(0.3f, 0.06f, 0.3f), 0.01f, 0), Paint.Blue)
            .Add(Stick(At(0.4f, 1.28f, -0.62f), At(0.4f, 1.62f, -0.62f), 0.19f, 0.03f, Paint.Red), 0.02f)
            .Add(Stick(At(0.4f, 0.36f, -0.62f), At(0.4f, 0.1f, -0.62f), 0.15f, 0.03f, Paint.Orange), 0.02f).Add(Ball(At(0.66f, 0.52f, -0.62f), At(0.12f, 0.16f, 0.04f), Paint.Red), 0.02f);
        return tube.Twin().Add(Box(At(0, 0.8f, -0.58f), At(0.3f, 0.2f, 0.1f), 0.05f, 0x8fa3e6), 0.03f).On(Cut.Back);
    }

    static Shape Boots() => Rope(0xff5a52, Bead(0.21f, 0.3f, 0, 0.17f), Bead(0.21f, 0.15f, 0.02f, 0.17f), Bead(0.23f, 0.14f, 0.24f, 0.175f))
        .Cut(Box(At(0.2f, -0.99f, 0.1f), At(1, 1, 1), 0.01f, 0), 0.03f).Tint(Box(At(0.2f, 0.03f, 0.1f), At(1, 0.035f, 1), 0.01f, 0), Paint.White)
        .Add(Ring(default, 0.13f, 0.06f, Paint.White).Move(0.21f, 0.4f, 0), 0.03f).On("FootR").Twin();

    static Shape ClownShoes() => Ball(At(0.25f, 0.16f, 0.34f), At(0.22f, 0.17f, 0.3f), Paint.Blue).Add(Ball(At(0.22f, 0.16f, 0.02f), At(0.18f, 0.18f, 0.2f), Paint.Yellow), 0.04f)
        .Cut(Box(At(0.2f, -0.99f, 0.1f), At(1, 1, 1), 0.01f, 0), 0.03f).Add(Ball(At(0.25f, 0.31f, 0.26f), 0.08f, Paint.Red), 0.01f).On("FootR").Twin();

    static Shape Slippers()
    {
        var slipper = Ball(At(0.23f, 0.13f, 0.16f), At(0.19f, 0.16f, 0.32f), 0xffb9d2).Cut(Box(At(0.2f, -0.99f, 0.1f), At(1, 1, 1), 0.01f, 0), 0.03f)
            .Tint(Ball(At(0.16f, 0.22f, 0.42f), 0.035f, 0).Add(Ball(At(0.3f, 0.22f, 0.42f), 0.035f, 0), 0.001f), Paint.Ink);
        foreach (float x in (float[])[0.16f, 0.3f]) slipper = slipper.Add(Stick(At(x, 0.26f, 0.24f), At(x + (x - 0.23f) * 0.6f, 0.5f, 0.14f), 0.055f, 0.045f, 0xffb9d2), 0.02f);
        return slipper.Add(Ball(At(0.23f, 0.17f, 0.49f), 0.04f, Paint.Berry), 0.01f).On("FootR").Twin();
    }
}
