/*
 * Sets three lumps with one common mesh in a row, each further back; only the last is tinted,
 * through its own Material, so the others keep their colours.
 */
namespace Gallery;

sealed class ClayScene : GalleryScene
{
    public override string Title => "Meshes with the clay look, one with a material of its own";

    public override void Build()
    {
        LookFrom(0, 2, -8);
        var ball = Shapes.Ball(new(1, 0.8f, 1), 0xff8a2a, 0xffc93c);
        for (int i = 0; i < 3; i++)
        {
            var lump = new SceneObject($"Lump {i}").Add(new MeshRenderer { Mesh = ball });
            lump.Transform.Position = new(i * 2.3f - 2.3f, i == 1 ? 0.6f : 0, i);
            if (i == 2) lump.Material.Color = Color.Hex(0xff9ab0);
        }
    }
}
