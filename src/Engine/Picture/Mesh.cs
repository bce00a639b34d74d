namespace Engine;

/// <summary>
/// A shape made of triangles, as plain data: the renderer keeps its own copy on the graphics card
/// and takes a new one whenever <see cref="Version"/> has risen.
/// </summary>
/// <remarks>
/// Models look towards +z with y up, in the engine's left-handed space. A triangle's corners run clockwise
/// as seen from outside, so that <c>Cross(b - a, c - a)</c> points out of the surface. That holds on the screen
/// too: front faces are the clockwise ones.
/// </remarks>
public sealed class Mesh : Asset
{
    GpuMesh? uploaded;

    /// <summary>For rays and painting. Null until one of them asks.</summary>
    internal MeshTree? Tree;

    public Vector3[] Positions { get; set { field = value; MarkChanged(); } } = [];
    public Vector3[] Normals { get; set { field = value; Version++; } } = [];

    /// <summary>
    /// Where the first texture coordinate grows along the surface, and in W which side of it the second one grows to;
    /// may be empty. For scripts: the engine's own shaders do without.
    /// </summary>
    public Vector4[] Tangents { get; set; } = [];

    /// <summary>Red, green and blue as on the screen; W tells how open the surface is there: 1 in the open, less in folds.</summary>
    public Vector4[] Colors { get; set { field = value; Version++; } } = [];

    /// <summary>Texture coordinates; may be empty.</summary>
    public Vector2[] Uvs { get; set { field = value; Version++; } } = [];

    /// <summary>A second set of texture coordinates, or none: where to paint on a model whose first set uses parts of the texture twice.</summary>
    public Vector2[] Uvs2 { get; set { field = value; Version++; } } = [];

    /// <summary>Three vertices for each triangle.</summary>
    public int[] Triangles { get; set { field = value; Version++; } } = [];

    /// <summary>Where in <see cref="Triangles"/> the part of each material begins. Empty: all materials cover the whole mesh.</summary>
    public int[] Parts { get; set { field = value; Version++; } } = [];

    /// <summary>Four bones for each vertex, as places in <see cref="BoneNames"/>; empty for a stiff mesh.</summary>
    public byte[] BoneIndices { get; set { field = value; Version++; } } = [];

    /// <summary>How much each of a vertex's four bones moves it; the four sum up to 1.</summary>
    public Vector4[] BoneWeights { get; set { field = value; Version++; } } = [];

    public string[] BoneNames { get; set { field = value; Version++; } } = [];

    /// <summary>For each bone, the matrix from the mesh's space into the bone's, in the pose it was modelled in.</summary>
    public Matrix4x4[] BindPoses { get; set { field = value; Version++; } } = [];

    public BlendShape[] BlendShapes { get; set { field = value; Version++; } } = [];

    /// <summary>The smallest and largest corner of a box around all vertices at rest.</summary>
    public Vector3 Low { get; private set; }
    public Vector3 High { get; private set; }

    /// <summary>Rises with each change of the data.</summary>
    public int Version { get; private set; }

    /// <summary>Its copy on the graphics card, up to date.</summary>
    internal GpuMesh Uploaded()
    {
        if (uploaded?.Version == Version) return uploaded;
        uploaded?.Dispose();
        return uploaded = new(this);
    }

    protected override void OnUnload() => uploaded?.Dispose();

    /// <summary>Its triangles, with their corners the other way round for a mirror image.</summary>
    internal int[] TrianglesFor(bool isMirrored)
    {
        if (!isMirrored) return Triangles;
        int[] turned = [.. Triangles];
        for (int i = 0; i + 2 < turned.Length; i += 3) (turned[i + 1], turned[i + 2]) = (turned[i + 2], turned[i + 1]);
        return turned;
    }

    /// <summary>A mesh with the same data, to be changed without changing this one.</summary>
    public Mesh Copy() => new()
    {
        Name = Name, Positions = [.. Positions], Normals = [.. Normals], Tangents = [.. Tangents], Colors = [.. Colors], Uvs = [.. Uvs], Uvs2 = [.. Uvs2], Triangles = [.. Triangles], Parts = [.. Parts],
        BoneIndices = [.. BoneIndices], BoneWeights = [.. BoneWeights], BoneNames = [.. BoneNames], BindPoses = [.. BindPoses],
        BlendShapes = Array.ConvertAll(BlendShapes, static shape => new BlendShape(shape.Name, [.. shape.Positions], [.. shape.Normals])),
    };

    public bool IsSkinned => BoneWeights.Length > 0;

    /// <summary>To be called after writing into the arrays themselves.</summary>
    public void MarkChanged()
    {
        Version++;
        if (Positions.Length == 0)
        {
            Low = High = default;
            return;
        }
        Vector3 low = Positions[0], high = low;
        foreach (var position in Positions)
        {
            low = Vector3.Min(low, position);
            high = Vector3.Max(high, position);
        }
        (Low, High) = (low, high);
    }
}
