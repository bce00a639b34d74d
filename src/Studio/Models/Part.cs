namespace Studio;

/// <summary>A piece of clay under one joint, and the meshes made from it when first needed.</summary>
public sealed class Part(Shape clay, int triangles, Vector3 origin, Shape? around = null, IReadOnlyList<(string, Vector3)>? bones = null)
{
    /// <summary>With fewer triangles an eye is no eye any more.</summary>
    const int least = 90;

    readonly Lazy<Mesh[]> meshes = new(() =>
        Kiln.Bake(clay, [triangles, Math.Max(triangles / 4, Math.Min(triangles, least))], origin, around, bones));

    public Shape Clay => clay;

    /// <summary>The same with more triangles.</summary>
    public Part Finer(int times) => new(clay, triangles * times, origin, around, bones);

    public Mesh Mesh => meshes.Value[0];

    /// <summary>About a quarter of the triangles, for small and distant things.</summary>
    public Mesh Coarse => meshes.Value[1];
}
