/*
 * Checks Mesh.Cut by measuring what comes out. Volume tells whether the pieces are closed and
 * complete, and RedArea measures the cut faces alone, as they get a colour of their own. Both go
 * through Triangles, which turns the index list into corner positions and keeps the first corner's
 * index for looking up its colour.
 */
namespace Engine.Tests;

public class MeshCuttingTests
{
    /// <summary>Every piece is closed, whatever was cut before: then their volumes add up to the whole.</summary>
    [Theory]
    [InlineData(1)] // a ball
    [InlineData(0.35f)] // a ring, whose cuts have holes, corners and several parts
    public void NothingIsLostInThirtyCuts(float thickness)
    {
        var random = new Random(3);
        float Any() => random.NextSingle() * 2 - 1;
        var whole = thickness == 1 ? MeshShapes.Ball(1) : Ring(1, thickness);
        var pieces = new List<Mesh> { whole };
        for (int cut = 0; cut < 30; cut++)
        {
            // Cutting the largest piece keeps the pieces from shrinking to slivers, whose volume
            // would drown in rounding.
            var piece = pieces.MaxBy(Volume)!;
            // The first cut is level and the others lie at random, though repeatably, as the seed
            // is fixed. A cut that yields nothing leaves the list as it was.
            if (piece.Cut((piece.Low + piece.High) / 2, cut == 0 ? Vector3.UnitY : new(Any(), Any(), Any()), Color.Red) is not var (above, below)) continue;
            pieces.Remove(piece);
            pieces.AddRange([above, below]);
            Assert.Equal(Volume(piece), Volume(above) + Volume(below), 0.0005f);
        }
        // Each cut that succeeds adds one piece to the first, so 31 means that all did, and up to
        // six may fail.
        Assert.InRange(pieces.Count, 25, 31);
        Assert.All(pieces, static piece => Assert.True(Volume(piece) > 0));
        Assert.Equal(Volume(whole), pieces.Sum(Volume), 0.001f);
        // No face lies over another, so the first cut through the ring is as large as it should be.
        if (thickness < 1) Assert.Equal(4 * MathF.PI * thickness, RedArea(whole.Cut(default, Vector3.UnitY, Color.Red)!.Value.Above), 0.1f);
    }

    [Fact]
    public void AKnifeThatMissesCutsNothing() => Assert.Null(MeshShapes.Ball(1).Cut(new(0, 1.2f, 0), Vector3.UnitY, Color.Red));

    [Fact]
    public void AnOpenBowlCanBeCutAndTheCutShowsItsPartOfTheTexture()
    {
        var bowl = MeshShapes.Ball(1).Cut(default, Vector3.UnitY, Color.White, isFilled: false)!.Value.Below;
        var half = bowl.Cut(default, Vector3.UnitX, Color.Red, new(0.5f, 0, 0.5f, 0.5f))!.Value.Above;
        // The bowl is half a ball of radius 1, so an upright cut through its middle is half a
        // disc, with an area of π / 2. It has to be filled although the bowl is open at the top.
        Assert.Equal(MathF.PI / 2, RedArea(half), 0.05f);
        var uvs = half.Uvs.Where((_, i) => half.Colors[i] == (Vector4)Color.Red).ToArray();
        Assert.Equal((0.5f, 1, 0, 0.5f), (uvs.Min(static uv => uv.X), uvs.Max(static uv => uv.X), uvs.Min(static uv => uv.Y), uvs.Max(static uv => uv.Y)));
    }

    /// <summary>
    /// u leads round the y axis and v round the tube. At a thickness of 0.35 the ring reaches from
    /// 0.65 to 1.35 at y = 0, so a level cut has the area π(1.35² − 0.65²) = 1.4π, which is 4π
    /// times the thickness.
    /// </summary>
    static Mesh Ring(float radius, float thickness) => new MeshBuilder().AddGrid(32, 16, (u, v) =>
    {
        var (z, x) = MathF.SinCos(u * MathF.Tau);
        var (sin, cos) = MathF.SinCos(v * MathF.Tau);
        var normal = new Vector3(x * cos, sin, z * cos);
        return (new Vector3(x, 0, z) * radius + normal * thickness, normal);
    }).ToMesh();

    static IEnumerable<Triangle> Triangles(Mesh mesh) =>
        mesh.Triangles.Chunk(3).Select(corners => new Triangle(mesh.Positions[corners[0]], mesh.Positions[corners[1]], mesh.Positions[corners[2]], corners[0]));

    /// <summary>
    /// Adds up the signed volumes of the tetrahedra between each triangle and the origin. This
    /// gives the true volume only for a closed mesh whose triangles all wind the same way.
    /// </summary>
    static float Volume(Mesh mesh) => Triangles(mesh).Sum(static one => Vector3.Dot(one.A, Vector3.Cross(one.B, one.C)) / 6);

    static float RedArea(Mesh mesh) => Triangles(mesh).Where(one => mesh.Colors[one.First] == (Vector4)Color.Red)
        .Sum(static one => Vector3.Cross(one.B - one.A, one.C - one.A).Length() / 2);

    readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C, int First);
}
