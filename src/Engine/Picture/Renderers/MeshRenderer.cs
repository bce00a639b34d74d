/*
 * Draws one mesh by its object's world matrix and finds its bounds from the mesh's own box.
 */
namespace Engine;

/// <summary>Shows a mesh at its object's place.</summary>
public sealed class MeshRenderer : Renderer
{
    internal static readonly Material[] Usual = [new("Clay")];

    public Mesh? Mesh;

    public override Bounds Bounds => Mesh == null ? new(Transform.Position, default) : Bounds.Between(Mesh.Low, Mesh.High).Through(Transform.World);

    private protected override Material[] UsualMaterials => Usual;

    internal override void Draw(View view)
    {
        // A negative determinant means the scale mirrors the mesh, as (-1, 1, 1) does.
        if (Mesh != null) view.DrawMesh(Mesh.Uploaded(), SharedMaterials, Transform.World, Transform.World.GetDeterminant() < 0);
    }
}
