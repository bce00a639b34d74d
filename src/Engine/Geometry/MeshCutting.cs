namespace Engine;

/// <summary>Cuts meshes in two and closes the cut. Colours and normals stay as they were on both sides of it.</summary>
public static class MeshCutting
{
    /// <param name="point">A point of the cut, in the mesh's space.</param>
    /// <param name="normal">Across the cut.</param>
    /// <param name="inside">The colour of what the cut lays open.</param>
    /// <param name="picture">The part of the texture that lies on the cut, in texture coordinates. Without it, the texture's corner.</param>
    /// <param name="isFilled">Else both parts stay open.</param>
    /// <returns>The part that the normal points to, and the other; null if everything lies on one side.</returns>
    public static (Mesh Above, Mesh Below)? Cut(this Mesh mesh, Vector3 point, Vector3 normal, Color inside, Rect picture = default, bool isFilled = true)
    {
        normal = Vector3.Normalize(normal);
        var heights = Array.ConvertAll(mesh.Positions, position => Vector3.Dot(position - point, normal));
        // A corner that lies in the cut would leave triangles without an area. All go to one side, as some are there twice.
        float least = (mesh.High - mesh.Low).Length() * 1e-5f;
        for (int i = 0; i < heights.Length; i++)
            if (MathF.Abs(heights[i]) < least) heights[i] = least;
        if (!Array.Exists(heights, static height => height > 0) || !Array.Exists(heights, static height => height < 0)) return null;

        MeshHalf above = new(mesh), below = new(mesh);
        var face = new CutFace(normal, least);
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            int a = mesh.Triangles[i], b = mesh.Triangles[i + 1], c = mesh.Triangles[i + 2];
            bool isA = heights[a] > 0, isB = heights[b] > 0, isC = heights[c] > 0;
            if (isA == isB && isB == isC)
            {
                (isA ? above : below).Keep(a, b, c);
                continue;
            }
            // Turned until the corner that stands alone comes first.
            if (isA == isC) (a, b, c, isA) = (b, c, a, isB);
            else if (isA == isB) (a, b, c, isA) = (c, a, b, isC);
            var (alone, pair) = isA ? (above, below) : (below, above);
            var (toB, toC) = (Crossing(a, b), Crossing(a, c));
            alone.Add(alone.Copy(a), alone.Between(toB), alone.Between(toC));
            int first = pair.Between(toB), second = pair.Between(toC), last = pair.Copy(c);
            pair.Add(first, pair.Copy(b), last);
            pair.Add(first, last, second);
            Vector3 from = above.PlaceOf(toB), to = above.PlaceOf(toC);
            if (isA) face.Add(from, to);
            else face.Add(to, from);
        }
        if (isFilled) face.Close(above, below, inside, picture);
        return (above.ToMesh(), below.ToMesh());

        // Always from above, so that neighbours find the very same point on the edge that they share.
        EdgePoint Crossing(int a, int b)
        {
            if (heights[a] < 0) (a, b) = (b, a);
            return new(a, b, heights[a] / (heights[a] - heights[b]));
        }
    }
}
