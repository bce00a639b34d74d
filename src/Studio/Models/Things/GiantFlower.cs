/*
 * Builds the clay model of a flower at its full height and names its leaves. Create lays the stalk
 * along the curve that Bend gives, then asks the same curve for the leaf feet and the tip, so all
 * of them stay on the stalk when the curve changes. Leaf and Leaves give the part names that
 * Create uses, so code that moves the leaves need not spell them out.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A flower that grows while something is fetched. The game stretches its stalk, and unfolds leaves and blossom.</summary>
static class GiantFlower
{
    public const float Height = 4.1f;
    const int leaves = 7;

    public static string Leaf(int index) => "Leaf" + index;
    public static IEnumerable<string> Leaves => Enumerable.Range(0, leaves).Select(Leaf);

    public static ModelDesign Create()
    {
        var stalk = Rope(Paint.Leaf, [.. Enumerable.Range(0, 9).Select(static i => Bead(Bend(i / 8f), Height * i / 8, 0, 0.15f - 0.006f * i))]);
        var flower = new ModelDesign("GiantFlower") { BestSide = 0 }.Part("Stalk", stalk, 500);
        for (int i = 0; i < leaves; i++)
        {
            // Dividing by more than the leaf count keeps the last leaf below the blossom: 1 / 8.2
            // = 0.12 for the first, 7 / 8.2 = 0.85 for the last.
            float up = (i + 1) / (leaves + 1.2f);
            var foot = At(Bend(up), Height * up, 0.05f);
            float size = 1.12f - 0.07f * i;
            // The leaf is built from zero along X and turned there, so it swings about its own
            // foot: 26 degrees points right and up, 154 left and up. Moved first, it would swing
            // about the model's zero.
            var leaf = Ball(At(0.5f * size, 0, 0), At(0.52f * size, 0.24f * size, 0.09f), Paint.Green)
                .Tint(Ball(At(0.5f * size, 0, 0.1f), At(0.45f * size, 0.03f, 0.1f), 0), 0xa5e87f)
                .Turn(default, 0, 0, i % 2 == 0 ? 26 : 154).Move(foot);
            flower.Part(Leaf(i), "Root", foot, leaf, 220);
        }
        var tip = At(Bend(1), Height, 0);
        Shape bud = Ball(tip + At(0, 0.45f, 0), At(0.45f, 0.6f, 0.42f), 0xff7fb8);
        Shape blossom = Ball(default, At(0.46f, 0.46f, 0.2f), Paint.Yellow).Blush(0.27f, -0.1f, 0.1f);
        Shape petals = Ball(At(0, 0, -0.08f), At(0.5f, 0.5f, 0.08f), Paint.Orange);
        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9);
            petals = petals.Add(Ball(At(sin * 0.74f, cos * 0.74f, -0.08f), At(0.32f, 0.32f, 0.1f), i % 3 == 0 ? 0xff9ac8 : 0xff7fb8), 0.02f);
            if (i < 5) bud = bud.Add(Ball(tip + At(sin * 0.3f, 0.16f, cos * 0.3f), At(0.22f, 0.34f, 0.2f), Paint.Green), 0.03f);
        }
        var middle = tip + At(0, 0.55f, 0.1f);
        var head = blossom.Move(middle);
        return flower.Part("Bud", "Root", tip, bud, 500)
            .Joint("Blossom", "Root", tip.X, tip.Y, tip.Z)
            .Part("Petals", "Blossom", middle, petals.Move(middle), 900)
            .Part("Head", "Blossom", middle, head, 400)
            .AddEyes("Blossom", head, 0.16f, middle.Y + 0.1f, 0.075f)
            .AddMouth("Blossom", head, middle.Y - 0.12f, 0.13f);
    }

    /// <summary>How far the stalk leans to the side at a share of its height.</summary>
    static float Bend(float up) => 0.16f * MathF.Sin(up * 7);
}
