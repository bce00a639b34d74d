/*
 * Computes where a model's vertices and normals are at one moment. Pose starts from the joints'
 * rest values, lets the motion overwrite some, chains them into world matrices, then moves each
 * part's mesh by them. It is an iterator, so the work and any exception wait until the result is
 * enumerated.
 */
namespace Studio;

/// <summary>Where a model's parts are at one moment of a motion.</summary>
public static class Posing
{
    /// <summary>Meshes in the model's space. Without a motion it stands at rest.</summary>
    public static IEnumerable<PosedMesh> Pose(ModelDesign model, Motion? motion = null, float time = 0, bool coarse = false)
    {
        var local = model.Joints.ToDictionary(joint => joint.Name, joint => new Vector3[] { joint.Place, default, Vector3.One });
        // The channel's number is the index into the array above, so both must keep the order
        // position, rotation, scale. A joint the model lacks throws here.
        motion?.Sample(time, (joint, channel, value) => local[joint][(int)channel] = value);
        var worlds = new Dictionary<string, Matrix4x4>();
        foreach (var joint in model.Joints)
        {
            Vector3 place = local[joint.Name][0], angles = local[joint.Name][1], scale = local[joint.Name][2];
            var turn = ShapeVerbs.Angles(angles.X, angles.Y, angles.Z);
            var own = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(place);
            // Vectors multiply from the left, so a joint's own matrix comes before its parent's.
            // Parents must precede children in Joints, or this lookup fails.
            worlds[joint.Name] = joint.Parent == null ? own : own * worlds[joint.Parent];
        }

        foreach (var joint in model.Joints)
        {
            if (joint.Part == null) continue;
            var mesh = coarse ? joint.Part.Coarse : joint.Part.Mesh;
            // The bind pose first takes a vertex into the bone's space, then the bone's world
            // matrix places it.
            Matrix4x4[] bones = mesh.IsSkinned ? [.. mesh.BoneNames.Select((name, i) => mesh.BindPoses[i] * worlds[name])] : [worlds[joint.Name]];
            var positions = new Vector3[mesh.Positions.Length];
            var normals = new Vector3[positions.Length];
            for (int i = 0; i < positions.Length; i++)
            {
                var matrix = bones[0];
                if (mesh.IsSkinned)
                {
                    matrix = default;
                    for (int k = 0; k < 4; k++) matrix += bones[mesh.BoneIndices[i * 4 + k]] * mesh.BoneWeights[i][k];
                }
                positions[i] = Vector3.Transform(mesh.Positions[i], matrix);
                // Squashed clay keeps its shine only if normals lean the other way.
                var normal = Matrix4x4.Invert(matrix, out var inverse)
                    ? Vector3.TransformNormal(mesh.Normals[i], Matrix4x4.Transpose(inverse)) : mesh.Normals[i];
                // The inverse changes the normal's length, so it is set back to one. A joint
                // scaled to zero has no inverse and keeps the mesh's normal.
                normals[i] = Vector3.Normalize(normal);
            }
            yield return new(positions, normals, mesh);
        }
    }
}
