namespace Engine;

/// <summary>
/// Shows a mesh whose points follow bones and blend shapes. The processor moves them, and only when something changed:
/// on a software renderer that is quicker than a shader, and on a real card it costs little.
/// </summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    public Mesh? Mesh;

    /// <summary>One for each of the mesh's bones, in their order. A missing one leaves its points where its object is.</summary>
    public Transform?[] Bones = [];

    [Authored] float[] weights = []; // of the blend shapes, 0 to 100
    readonly Skin skin = new();
    GpuMesh? uploaded;
    int uploadedVersion;

    /// <summary>The box of the mesh at rest where its first bone is now, with room for stretched limbs.</summary>
    public override Bounds Bounds
    {
        get
        {
            if (Mesh == null) return new(Transform.Position, default);
            var rest = Bounds.Between(Mesh.Low, Mesh.High);
            if (Mesh.IsSkinned) rest.Size *= 1.4f;
            return rest.Through(RootPose);
        }
    }

    /// <summary>From the mesh at rest to where its first bone has taken it.</summary>
    Matrix4x4 RootPose => Mesh!.IsSkinned && Bones.Length > 0 && Bones[0] is { } root ? Mesh.BindPoses[0] * root.World : Transform.World;
    bool IsMirrored => RootPose.GetDeterminant() < 0;

    private protected override Material[] UsualMaterials => MeshRenderer.Usual;

    public Transform? Bone(string name)
    {
        int place = Mesh == null ? -1 : Array.IndexOf(Mesh.BoneNames, name);
        return place < 0 || place >= Bones.Length ? null : Bones[place];
    }

    /// <summary>Takes the bones of the mesh's names from below another object: clothes then move with who wears them.</summary>
    public void BindTo(Transform skeleton)
    {
        var byName = new Dictionary<string, Transform>();
        foreach (var thing in skeleton.Object.WithAllBelow()) byName.TryAdd(thing.Name, thing.Transform);
        Bones = Array.ConvertAll(Mesh?.BoneNames ?? [], byName.GetValueOrDefault);
    }

    /// <summary>How much of a blend shape is seen, from 0 to 100.</summary>
    public float GetBlendShape(int shape) => shape >= 0 && shape < weights.Length ? weights[shape] : 0;
    public float GetBlendShape(string name) => GetBlendShape(ShapeNumber(name));

    /// <summary>A shape that the mesh doesn't have is left alone.</summary>
    public void SetBlendShape(int shape, float weight)
    {
        int count = Mesh?.BlendShapes.Length ?? 0;
        if (shape < 0 || shape >= count || GetBlendShape(shape) == weight) return;
        if (weights.Length != count) Array.Resize(ref weights, count);
        weights[shape] = weight;
        skin.MarkChanged();
    }

    /// <summary>A name that the mesh doesn't have is logged once.</summary>
    public void SetBlendShape(string name, float weight)
    {
        int shape = ShapeNumber(name);
        if (shape >= 0) SetBlendShape(shape, weight);
        else if (Mesh != null && (missing ??= []).Add(name)) Log.Error($"{Mesh} of {Name} has no blend shape {name}");
    }

    /// <summary>A stiff mesh of its present pose, in the world's space.</summary>
    public Mesh Bake()
    {
        if (Mesh == null) return new();
        if (Pose()) MovePoints();
        return new()
        {
            Positions = Array.ConvertAll(skin.Points, static point => point.Position),
            Normals = Array.ConvertAll(skin.Points, static point => point.Normal),
            Colors = Mesh.Colors, Uvs = Mesh.Uvs, Uvs2 = Mesh.Uvs2, Triangles = Mesh.TrianglesFor(IsMirrored), Parts = Mesh.Parts,
        };
    }

    /// <summary>Looks where the bones are. True if the points have to follow before it is drawn.</summary>
    internal bool Pose() => Mesh != null && skin.Pose(Mesh, Bones, weights, Transform);

    /// <summary>The long part of the work. Any thread may do it.</summary>
    internal void MovePoints() => skin.MovePoints();

    internal override void Draw(View view)
    {
        if (Mesh == null || Mesh.Positions.Length == 0) return;
        if (Pose()) MovePoints();
        var rest = Mesh.Uploaded();
        if (!ReferenceEquals(uploaded?.Rest, rest))
        {
            uploaded?.Dispose();
            uploaded = new(rest, skin.Points);
        }
        else if (uploadedVersion != skin.Version) uploaded!.Move(skin.Points);
        uploadedVersion = skin.Version;
        view.DrawMesh(uploaded!, SharedMaterials, Matrix4x4.Identity, IsMirrored);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        uploaded?.Dispose();
    }

    HashSet<string>? missing;

    int ShapeNumber(string name) => Mesh == null ? -1 : Array.FindIndex(Mesh.BlendShapes, shape => shape.Name == name);
}
