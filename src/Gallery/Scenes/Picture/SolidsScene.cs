/*
 * Shows four meshes at depth 0, each with its own material around one shared chequered texture,
 * and turns the solids at height 0 while the flat plane below stays straight.
 */
namespace Gallery;

sealed class SolidsScene : GalleryScene
{
    public override string Title => "Shapes made by code, with a picture wrapped around them";

    public override void Build()
    {
        LookFrom(0, 3, -9).Clear = CameraClear.Sky;
        var squares = new Texture2D(128, 128);
        // Whole division makes squares 16 pixels wide: pixel (20, 5) lies in cells 1 and 0, an odd
        // sum, and gets the pale colour.
        for (int y = 0; y < 128; y++)
            for (int x = 0; x < 128; x++) squares[x, y] = (x / 16 + y / 16) % 2 == 0 ? new(255, 138, 42) : new(255, 240, 192);
        Show(MeshShapes.Box(new(1.4f)), -2.5f, 0);
        Show(MeshShapes.Ball(0.9f), 0, 0);
        Show(MeshShapes.Capsule(0.6f, 2), 2.5f, 0);
        Show(MeshShapes.Plane(9, 4), 0, -1.2f);

        void Show(Mesh mesh, float x, float y)
        {
            var solid = new SceneObject("Solid").Add(new MeshRenderer
            {
                Mesh = mesh, SharedMaterial = new("ClayPicture") { MainTexture = squares },
            });
            solid.Transform.Position = new(x, y, 0);
            if (y == 0) solid.Transform.LocalEuler = new(0, 30, 0);
        }
    }
}
