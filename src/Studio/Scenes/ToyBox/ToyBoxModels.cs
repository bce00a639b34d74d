/*
 * Builds the toy box's own models from clay shapes and hands them to a ModelDesign as named parts.
 * All holds the builders themselves, so a model is made only when its entry is called, and anew
 * each time. The mat's rim, rails and sleepers share one ellipse through Oval, so a change to
 * Rails moves them together.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>What the toy box holds beside things from elsewhere.</summary>
static class ToyBoxModels
{
    public static readonly Func<ModelDesign>[] All = [PlayMat, Wagon, BigButton, SurpriseBox];

    /// <summary>The middle of the rails' oval.</summary>
    public static readonly Vector2 Rails = new(4.7f, 2.75f);

    /// <summary>
    /// Half the distance between the rails, which run at -0.24 and +0.24 from the middle line.
    /// </summary>
    const float gauge = 0.24f;
    const int sleepers = 34;

    /// <summary>A thick mat with an oval of rails. Its top is at 0.</summary>
    static ModelDesign PlayMat()
    {
        // Ends at share 39/40, so the outline doesn't repeat its first point.
        Vector2[] rim = [.. Enumerable.Range(0, 40).Select(static i => Oval(i / 40f, 0.95f))];
        var mat = Cookie(rim, 0.45f, 0xffd98a).Turn(default, 90, 0, 0).Move(0, -0.45f, 0)
            .Tint(Ball(default, At(3.3f, 0.4f, 1.5f), 0), 0x9be07a);
        var model = new ModelDesign("PlayMat").Part("Mat", mat, 900);
        foreach (float side in (float[])[-gauge, gauge])
        {
            // Here the last share is 48/48, which lands on the first point again and closes the
            // rail.
            var way = Enumerable.Range(0, 49).Select(i => Oval(i / 48f, side)).Select(static place => Bead(place.X, 0.1f, place.Y, 0.055f));
            model.Part($"Rail{side}", Rope(0xb98cf0, [.. way]), 1100);
        }
        for (int i = 0; i < sleepers; i++)
        {
            // Both ends take the same share, so the sleeper crosses the track and its ends lie
            // 0.16 past the rails. Without the cast, whole-number division would put all of them
            // at share 0. For i = 17 the share is 0.5 and x runs from -5.1 to -4.3.
            Vector2 outer = Oval((float)i / sleepers, gauge + 0.16f), inner = Oval((float)i / sleepers, -gauge - 0.16f);
            model.Part($"Sleeper{i}", Stick(At(outer.X, 0.02f, outer.Y), At(inner.X, 0.02f, inner.Y), 0.08f, 0.08f, 0xe8954a), 50);
        }
        return model;
    }

    /// <summary>A point beside the rails, for a share of the round.</summary>
    static Vector2 Oval(float share, float beside)
    {
        // Adds beside to both half axes, so a negative one goes inwards: 0.95 gives (5.65, 0) at
        // share 0 and (0, 3.7) at 0.25. Callers use the second number as z.
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new(cos * (Rails.X + beside), sin * (Rails.Y + beside));
    }

    /// <summary>An open cart with a load of balls.</summary>
    static ModelDesign Wagon()
    {
        var cart = Box(At(0, 0.95f, 0), At(0.85f, 0.42f, 1.1f), 0.16f, 0x58c96a)
            .Add(Box(At(0, 0.42f, 0), At(0.7f, 0.14f, 1.2f), 0.1f, 0x413a5c), 0.03f)
            .Add(Ball(At(-0.3f, 1.55f, 0.45f), 0.42f, 0xff7f5e), 0.02f)
            .Add(Ball(At(0.32f, 1.5f, -0.1f), 0.4f, 0xffd23a), 0.02f)
            .Add(Ball(At(-0.2f, 1.5f, -0.55f), 0.4f, 0x6ab8ff), 0.02f);
        var model = new ModelDesign("Wagon").Part("Cart", cart, 800);
        foreach (float z in (float[])[-0.65f, 0.65f])
            foreach (int side in (int[])[1, -1])
                model.Part($"Wheel{z}{side}", Ball(At(side * 0.85f, 0.42f, z), At(0.14f, 0.4f, 0.4f), 0xffcf4a), 90);
        return model;
    }

    /// <summary>A red cap that asks to be pressed.</summary>
    static ModelDesign BigButton()
    {
        var foot = Ball(At(0, 0.1f, 0), At(0.95f, 0.32f, 0.95f), 0xfff1c9).Cut(Box(At(0, -1, 0), At(2, 1, 2), 0.01f, 0), 0.04f);
        var cap = Ball(At(0, 0.42f, 0), At(0.68f, 0.4f, 0.68f), 0xff4f4a)
            .Tint(Ball(At(-0.2f, 0.75f, 0.25f), At(0.16f, 0.1f, 0.12f), 0), 0xffb3a8);
        return new ModelDesign("BigButton").Part("Base", foot, 400).Part("Cap", "Root", At(0, 0.3f, 0), cap, 500);
    }

    /// <summary>A box with a lid that opens at its back.</summary>
    static ModelDesign SurpriseBox()
    {
        // With sizes counted from the centre, the cut spans heights 0.15 to 1.65 while the box
        // ends at 1.1, so the top is open and a floor stays.
        var box = Box(At(0, 0.55f, 0), At(0.72f, 0.55f, 0.6f), 0.12f, 0x6a8cff)
            .Cut(Box(At(0, 0.9f, 0), At(0.56f, 0.75f, 0.44f), 0.08f, 0), 0.03f)
            .Tint(Ball(At(0, 0.55f, 0.6f), At(0.3f, 0.3f, 0.2f), 0), 0xffe14d);
        var lid = Box(At(0, 1.14f, 0), At(0.8f, 0.12f, 0.68f), 0.1f, 0xff8ac0).Add(Ball(At(0, 1.3f, 0), 0.14f, 0xffe14d), 0.03f);
        // The lid is a part of its own, placed at the box's back edge (z -0.6), so that turning it
        // swings it open there.
        return new ModelDesign("SurpriseBox").Part("Box", box, 900).Part("Lid", "Root", At(0, 1.08f, -0.6f), lid, 500);
    }
}
