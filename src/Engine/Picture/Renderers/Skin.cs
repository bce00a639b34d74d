/*
 * Works out on the processor where a mesh's points are in the world. Pose compares the mesh, its
 * version, the places of the bones and the blend shape flag with what it last saw, and on a
 * difference refreshes the matrices and, if needed, the blended points. MovePoints then carries
 * the blended points through those matrices into Points. It relies on what Pose stored, so Pose
 * has to come first.
 */
namespace Engine;

/// <summary>The points of a mesh where its bones and blend shapes have taken them, in the world.</summary>
sealed class Skin
{
    /// <summary>
    /// With all weights at zero these are the mesh's own arrays, so only Blend writes to them,
    /// after copying.
    /// </summary>
    Vector3[] positions = [], normals = []; // with the blend shapes
    Matrix4x4[] pose = [];
    Mesh? mesh;
    int meshVersion;
    long poseVersion;
    bool isShapeStale = true;

    public MeshPoint[] Points { get; private set; } = [];

    /// <summary>The weights of the blend shapes have changed.</summary>
    public void MarkChanged() => isShapeStale = true;

    /// <summary>Rises with each change of the points.</summary>
    public int Version { get; private set; }

    /// <summary>Looks where the bones are. True if the points have to follow: call <see cref="MovePoints"/>, on any thread.</summary>
    public bool Pose(Mesh of, Transform?[] bones, float[] weights, Transform home)
    {
        bool isNew = !ReferenceEquals(mesh, of) || meshVersion != of.Version;
        long version = home.Version;
        // The bone's Id counts as well as its Version, so a different bone in the same slot is
        // noticed even if it has moved equally often.
        foreach (var bone in bones) version = version * 31 + (bone is null ? 0 : bone.Id * 7919L + bone.Version);
        if (!isNew && !isShapeStale && version == poseVersion) return false;
        mesh = of;
        meshVersion = of.Version;
        poseVersion = version;
        if (isNew) Points = new MeshPoint[of.Positions.Length];
        // When only bones moved, the blended points from last time are used again.
        if (isNew || isShapeStale) Blend(of, weights);
        isShapeStale = false;
        // The array only grows. It has at least one entry because a stiff mesh reads pose[0].
        if (pose.Length < Math.Max(1, of.BindPoses.Length)) pose = new Matrix4x4[Math.Max(1, of.BindPoses.Length)];
        pose[0] = home.World;
        // The bind pose is applied first, then the bone's world matrix. A missing or destroyed
        // bone falls back to the object's own matrix.
        if (of.IsSkinned)
            for (int i = 0; i < of.BindPoses.Length; i++)
                pose[i] = i < bones.Length && bones[i] is { IsDestroyed: false } bone ? of.BindPoses[i] * bone.World : home.World;
        // This rises before the points move: until MovePoints has run, Points still holds the
        // earlier pose.
        Version++;
        return true;
    }

    public void MovePoints()
    {
        if (mesh!.IsSkinned) Follow(mesh);
        else MoveStiff(pose[0]);
    }

    void Blend(Mesh of, float[] weights)
    {
        // Without a full set of normals, zeros stand in, so that later loops can index both arrays
        // alike.
        normals = of.Normals.Length == of.Positions.Length ? of.Normals : new Vector3[of.Positions.Length];
        positions = of.Positions;
        if (!Array.Exists(weights, static weight => weight != 0)) return;
        (positions, normals) = ([.. positions], [.. normals]);
        for (int shape = 0; shape < Math.Min(weights.Length, of.BlendShapes.Length); shape++)
        {
            // Shapes hold offsets from the rest position: a weight of 50 adds half of each, and
            // several shapes add up.
            float share = weights[shape] / 100;
            if (share == 0) continue;
            var form = of.BlendShapes[shape];
            for (int i = 0; i < form.Positions.Length; i++) positions[i] += form.Positions[i] * share;
            for (int i = 0; i < form.Normals.Length; i++) normals[i] += form.Normals[i] * share;
        }
    }

    void Follow(Mesh of)
    {
        var points = Points;
        var indices = of.BoneIndices;
        var weights = of.BoneWeights;
        for (int i = 0; i < points.Length; i++)
        {
            var weight = weights[i];
            var place = pose[indices[i * 4]];
            // A first weight of nearly 1 needs no mixing. With 0.7 and 0.3, the matrix becomes 0.7
            // of the first bone's plus 0.3 of the second's.
            if (weight.X < 0.999f)
            {
                place *= weight.X;
                place += pose[indices[i * 4 + 1]] * weight.Y;
                if (weight.Z > 0) place += pose[indices[i * 4 + 2]] * weight.Z;
                if (weight.W > 0) place += pose[indices[i * 4 + 3]] * weight.W;
            }
            points[i].Position = Vector3.Transform(positions[i], place);
            points[i].Normal = Vector3.TransformNormal(normals[i], place);
        }
    }

    void MoveStiff(in Matrix4x4 home)
    {
        for (int i = 0; i < Points.Length; i++)
        {
            Points[i].Position = Vector3.Transform(positions[i], home);
            Points[i].Normal = Vector3.TransformNormal(normals[i], home);
        }
    }
}
