/*
 * Asks the shape which bones move each vertex and stores up to four of them with weights that sum
 * to one, along with the bones' names and bind poses.
 */
namespace Studio;

/// <summary>Ties a mesh's vertices to the joints that carry their clay.</summary>
static class SkinWeights
{
    public static void Give(Mesh mesh, Shape shape, Vector3[] positions, Vector3 origin, IReadOnlyList<(string Name, Vector3 Place)> bones)
    {
        var places = new Dictionary<string, byte>();
        // Indices are bytes, so the list can hold at most 256 bones; names that Weigh hands out
        // must be in it.
        for (int i = 0; i < bones.Count; i++) places[bones[i].Name] = (byte)i;

        var indices = new byte[positions.Length * 4];
        var weights = new Vector4[positions.Length];
        Parallel.For(0, positions.Length, i =>
        {
            var shares = new Dictionary<string, float>();
            shape.Weigh(positions[i], 1, bones[0].Name, shares);
            // Equal shares are settled by bone order, which keeps the result repeatable.
            var strongest = shares.OrderByDescending(share => share.Value).ThenBy(share => places[share.Key]).Take(4).ToArray();
            float sum = strongest.Sum(share => share.Value);
            for (int k = 0; k < strongest.Length; k++)
            {
                indices[i * 4 + k] = places[strongest[k].Key];
                weights[i][k] = strongest[k].Value / sum;
            }
        });
        mesh.BoneIndices = indices;
        mesh.BoneWeights = weights;
        mesh.BoneNames = [.. bones.Select(bone => bone.Name)];
        // Finish moves vertices by -origin, so adding origin - Place leaves them relative to the
        // joint.
        mesh.BindPoses = [.. bones.Select(bone => Matrix4x4.CreateTranslation(origin - bone.Place))];
    }
}
