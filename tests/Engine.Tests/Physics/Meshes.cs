/*
 * Builds test meshes from formulas, so that tests know where each surface lies. Vertices are laid
 * out row by row, and the index of a cell's first corner, a, plus one row's length gives b, the
 * corner in the next row. The corner order decides which side is the front: upwards for the grid,
 * outwards for the ball.
 */
namespace Engine.Tests;

static class Meshes
{
    /// <summary>A square of triangles around the origin, by its height at each point.</summary>
    public static Mesh Grid(int cells, float reach, Func<float, float, float> height) => new()
    {
        Positions = [.. from row in Enumerable.Range(0, cells + 1) from column in Enumerable.Range(0, cells + 1)
            let x = (column * 2f / cells - 1) * reach let z = (row * 2f / cells - 1) * reach select new Vector3(x, height(x, z), z)],
        Triangles = [.. from row in Enumerable.Range(0, cells) from column in Enumerable.Range(0, cells)
            let a = row * (cells + 1) + column let b = a + cells + 1 from corner in new[] { a, b, a + 1, a + 1, b, b + 1 } select corner],
    };

    /// <summary>A ball stretched to these radii, with twice as many sides as rings.</summary>
    public static Mesh Ball(Vector3 radii, int rings)
    {
        int sides = rings * 2;
        return new()
        {
            Positions = [.. from ring in Enumerable.Range(0, rings + 1) from side in Enumerable.Range(0, sides + 1) select OnBall(ring, side, rings) * radii],
            Triangles = [.. from ring in Enumerable.Range(0, rings) from side in Enumerable.Range(0, sides)
                let a = ring * (sides + 1) + side let b = a + sides + 1 from corner in new[] { a, a + 1, b, b, a + 1, b + 1 } select corner],
        };
    }

    /// <summary>
    /// A point of the unit ball, with ring 0 at the bottom and side 0 towards +Z. Fractions give
    /// points between the vertices, which the ray tests use to aim at seams.
    /// </summary>
    public static Vector3 OnBall(float ring, float side, int rings)
    {
        var (sin, cos) = MathF.SinCos(MathF.PI * ring / rings);
        var (x, z) = MathF.SinCos(MathF.PI * side / rings);
        return new(x * sin, -cos, z * sin);
    }
}
