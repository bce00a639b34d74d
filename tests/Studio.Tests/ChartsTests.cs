/*
 * Checks how meshes are laid out on a texture and cut into body parts. The models are merged,
 * unfolded by Charts and drawn square by square into a grid of owners, where overlaps and charts
 * that lie too close show up. ChartOfEachVertex works out from the finished mesh which vertices
 * belong together, so the test needs no chart numbers from the unfolding. Other tests paint a ball
 * across its seams and cut the finch into slots.
 */
using static Studio.Clay;

namespace Studio.Tests;

public class ChartsTests
{
    public static TheoryData<string> Models => ["Finch", "Rabbit", "RainHat", "Knot"];

    /// <summary>Each small square of the texture belongs to one triangle at most, and charts keep their distance.</summary>
    [Theory, MemberData(nameof(Models))]
    public void NoPointOfTheTextureBelongsToTwoPlaces(string name)
    {
        var model = name == "Knot" ? Knot() : Cast.Models.Select(static create => create()).First(each => each.Name == name);
        var mesh = Charts.Unfold(MeshMerging.Merge(model, coarse: false));

        const int side = Charts.Side;
        var owners = new int[side * side];
        int twice = 0, covered = 0;
        int[] charts = ChartOfEachVertex(mesh);
        for (int triangle = 0; triangle < mesh.Triangles.Length / 3; triangle++)
        {
            Vector2 Corner(int i) => mesh.Uvs[mesh.Triangles[triangle * 3 + i]] * side;
            foreach (int square in ChartCover.Under(side, side, Corner(0), Corner(1), Corner(2)))
            {
                if (owners[square] != 0) twice++;
                // The chart number is raised by one because 0 means that nobody owns the square;
                // vertex 0 can be a chart's number.
                owners[square] = charts[mesh.Triangles[triangle * 3]] + 1;
                covered++;
            }
        }
        Assert.InRange(covered / (float)owners.Length, 0.25f, 1);
        // A few squares on shared edges may count twice, up to 5 in 10,000.
        Assert.InRange(twice / (float)covered, 0, 0.0005f);
        // Two owned squares this far apart in a row must be of one chart. The limit on x keeps the
        // pair from wrapping into the next row.
        for (int y = 0; y < side; y++)
            for (int x = 0; x + Charts.Gap < side; x++)
                if (owners[y * side + x] is > 0 and var own && owners[y * side + x + Charts.Gap] is > 0 and var other) Assert.Equal(own, other);
    }

    [Fact]
    public void APatternMeetsAtTheSeams()
    {
        var mesh = Charts.Unfold(Mesher.Build(Ball(default, 1, Paint.White), [400])[0]);
        // The colour depends on the place alone, with -1 to 1 mapped to 0 to 1. Vertices on both
        // sides of a seam share a place, so both must find the same colour in the picture.
        var picture = ChartPicture.Paint(mesh, 256, static place => new(place.X / 2 + 0.5f, place.Y / 2 + 0.5f, place.Z / 2 + 0.5f));

        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            Pixel there = picture[(int)(mesh.Uvs[i].X * 256), (int)(mesh.Uvs[i].Y * 256)], wanted = new Color(mesh.Positions[i].X / 2 + 0.5f, mesh.Positions[i].Y / 2 + 0.5f, mesh.Positions[i].Z / 2 + 0.5f);
            Assert.True(Math.Abs(there.R - wanted.R) + Math.Abs(there.G - wanted.G) + Math.Abs(there.B - wanted.B) < 25, $"{there} in place of {wanted}");
        }
    }

    [Fact]
    public void BodyPartsAreSkinsOfTheirOwnWithoutAGapBetweenThem()
    {
        var model = Finch.Create().Slot("头部", "Head").Slot("双脚", "LegR", "LegL");
        var whole = MeshMerging.Merge(model, coarse: true);
        // The part without a slot has a null name, which a dictionary can't take as a key, so it
        // is filed under "".
        var parts = SlotCutting.Cut(whole, model).ToDictionary(static part => part.Slot ?? "", static part => part.Mesh);

        Assert.Equal(["", "双脚", "头部"], parts.Keys.Order(StringComparer.Ordinal));
        Assert.Equal(whole.Triangles.Length, parts.Values.Sum(static part => part.Triangles.Length));
        // The slot names only Head, yet the eye has to go along with it.
        Assert.Contains("EyeR", parts["头部"].BoneNames);
        Assert.DoesNotContain("EyeR", parts[""].BoneNames);
        // The places are compared exactly: the cut parts must share a vertex position, as a
        // rounded copy would open a gap.
        Assert.Contains(parts[""].Positions, place => parts["头部"].Positions.Contains(place));
    }

    /// <summary>A rope that runs across itself.</summary>
    static ModelDesign Knot() => new ModelDesign("Knot").Part("Rope", "Root", default,
        Rope(Paint.Red, Bead(-1, 0, 0, 0.15f), Bead(1, 0, 0.3f, 0.15f), Bead(1, 0.6f, 0.3f, 0.15f), Bead(0, 0.6f, 0.8f, 0.15f), Bead(0, -0.8f, 0.8f, 0.15f)), 900);

    /// <summary>
    /// Joins vertices into groups, each known by the index of one member: first the corners of each
    /// triangle, then vertices with equal texture places.
    /// </summary>
    static int[] ChartOfEachVertex(Mesh mesh)
    {
        int[] chart = [.. Enumerable.Range(0, mesh.Positions.Length)];
        // Follows the links to the group's root and shortens the path on the way back.
        int Find(int at) => chart[at] == at ? at : chart[at] = Find(chart[at]);
        foreach (int[] triangle in mesh.Triangles.Chunk(3))
            foreach (int corner in triangle) chart[Find(corner)] = Find(triangle[0]);
        // At the rims of colours two vertices share a place.
        foreach (var place in Enumerable.Range(0, chart.Length).GroupBy(corner => mesh.Uvs[corner]))
            foreach (int corner in place) chart[Find(corner)] = Find(place.First());
        // Links may still lead through other vertices, so each is resolved to its root; only then
        // do equal numbers mean one chart.
        return [.. Enumerable.Range(0, chart.Length).Select(Find)];
    }
}
