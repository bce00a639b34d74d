/*
 * Builds each shape and checks its volume, its upper right extent and the direction of its
 * triangles against the normals.
 */
namespace Engine.Tests.Picture;

public class MeshShapesTests
{
    /// <summary>
    /// The box gives 4 * 6 * 1 = 24; the capsule is a unit ball plus a cylinder of height 4 - 2 =
    /// 2, which adds 2π.
    /// </summary>
    public static TheoryData<string, float, float, float> Shapes => new()
    {
        { "box", 24, 2, 3 },
        { "ball", 4 / 3f * MathF.PI, 1, 1 },
        { "capsule", 4 / 3f * MathF.PI + 2 * MathF.PI, 1, 2 },
    };

    static Mesh Make(string shape) => shape switch
    {
        "box" => MeshShapes.Box(new(4, 6, 1)),
        "ball" => MeshShapes.Ball(1, rings: 40),
        _ => MeshShapes.Capsule(1, 4, rings: 40),
    };

    /// <summary>The volume tells that they are closed and that all triangles look outwards.</summary>
    [Theory, MemberData(nameof(Shapes))]
    public void AreWholeAndLookOutwards(string shape, float volume, float right, float top)
    {
        var mesh = Make(shape);
        float sum = 0;
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            Vector3 a = mesh.Positions[mesh.Triangles[i]], b = mesh.Positions[mesh.Triangles[i + 1]], c = mesh.Positions[mesh.Triangles[i + 2]];
            var across = Vector3.Cross(b - a, c - a);
            // Signed volume of the tetrahedron to the origin; triangles turned inwards would
            // subtract.
            sum += Vector3.Dot(a, across) / 6;
            // Triangles without area have no direction to compare.
            Assert.True(across.Length() < 1e-6f || Vector3.Dot(across, mesh.Normals[mesh.Triangles[i]]) > 0);
        }
        Assert.Equal(volume, sum, volume * 0.01f);
        Assert.Equal((right, top), (MathF.Round(mesh.High.X, 3), MathF.Round(mesh.High.Y, 3)));
    }
}
