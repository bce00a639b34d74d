/*
 * Models the ground and the rocks of the reef out of rounded solids that are melted together and
 * then tinted. All holds functions, so a shape is built when its entry is called and not before.
 * ReefScene puts the results into the picture by the names given here, turned by 180 degrees, so
 * the side towards positive Z is the one that is seen.
 */
using static Studio.Clay;

namespace Studio.FishEatFish;

/// <summary>Sand and rocks. From far away they are only seen as shapes in the blue.</summary>
static class ReefRocks
{
    const int stone = 0x8aa2ea, moss = 0x63cfa8, sand = 0xffe2a6;

    /// <summary>
    /// Tower and arch lose everything behind z = 0 through Relief; the dune keeps its back.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        () => Props.Prop("ReefTower", Tower().Relief(), 1800),
        () => Props.Prop("ReefArch", Arch().Relief(), 1800),
        () => Props.Prop("Dune", Dune(), 500),
    ];

    /// <summary>Without a back, which is never seen: its outline gets the triangles instead.</summary>
    static Shape Relief(this Shape rock) => rock.Cut(Box(At(0, 0, -5), At(50, 50, 5), 0.01f, 0), 0.05f);

    static Shape Tower()
    {
        Shape tower = Ball(At(0, 0.1f, 0), At(0.95f, 0.8f, 0.6f), stone);
        // Each stone of the pile overlaps the one below: the first ends at 0.85 + 0.62 = 1.47, and
        // the second begins at 1.5 - 0.55 = 0.95. The last one leans at the side.
        Stone[] stones =
            [new(-0.18f, 0.85f, 0.7f, 0.62f), new(0.2f, 1.5f, 0.56f, 0.55f),
             new(-0.05f, 2.1f, 0.46f, 0.5f), new(0.75f, 0.55f, 0.42f, 0.7f)];
        foreach (var (x, y, width, height) in stones) tower = tower.Add(Ball(At(x, y, 0), At(width, height, 0.5f), stone), 0.12f);
        var cushions = Together(
            Ball(At(0, 2.55f, 0), At(0.9f, 0.36f, 1), 0),
            Ball(At(0.8f, 1.3f, 0), At(0.5f, 0.3f, 1), 0),
            Ball(At(-0.75f, 1.25f, 0), At(0.5f, 0.3f, 1), 0));
        // Tinted after all stones are joined, so the moss runs across the seams.
        return tower.Tint(cushions, moss, 0.06f).Flat(0.1f);
    }

    static Shape Arch()
    {
        // The feet stand at y = 0, and the opening is 1.75 - 0.44 = 1.31 high in the middle.
        Shape arch = Rope(stone,
            Bead(-1.3f, 0, 0, 0.62f), Bead(-1.05f, 1.1f, 0, 0.46f),
            Bead(0, 1.75f, 0, 0.44f), Bead(1.1f, 1.05f, 0, 0.42f), Bead(1.35f, 0, 0, 0.55f))
            .Add(Ball(At(-1.6f, 0.2f, 0), At(0.6f, 0.5f, 0.4f), stone), 0.15f).Add(Ball(At(0.4f, 2.05f, 0), At(0.5f, 0.3f, 0.4f), stone), 0.12f);
        return arch.Tint(Ball(At(0.1f, 2.45f, 0), At(1.3f, 0.42f, 1), 0), moss, 0.06f).Flat(0.1f);
    }

    static Shape Dune() => Ball(At(0, -0.35f, 0), At(2.4f, 0.75f, 0.9f), sand).Add(Ball(At(1.2f, -0.4f, 0.1f), At(1.4f, 0.6f, 0.8f), sand), 0.2f)
        .Tint(Ball(At(-0.7f, 0.32f, -0.6f), At(0.7f, 0.14f, 0.8f), 0), 0xfff0c8, 0.1f);

    /// <summary>
    /// Width and height count from the middle of the stone, as Ball takes them.
    /// </summary>
    readonly record struct Stone(float X, float Y, float Width, float Height);
}
