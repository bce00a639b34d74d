/*
 * Lets small meshes rise as particles over a hill lit by a painted light map. Build gives the
 * hill's mesh a second set of texture coordinates, by which the texture from Lanterns is laid over
 * it from above, and then sets up the particle system.
 */
namespace Gallery;

sealed class LanternScene : GalleryScene
{
    public override string Title => "Small models fly as particles over a hill on which light was painted beforehand";
    public override float PictureAt => 2;

    public override void Build()
    {
        var camera = LookFrom(0, 2.5f, -9);
        camera.Background = Color.Hex(0x39407a);
        var hill = new SceneObject("Hill").Add<MeshRenderer>();
        hill.Mesh = Shapes.Ball(new(4, 1, 4), 0x7cc86a, 0xa8e07e);
        // The hill reaches from -4 to 4 in x and z, so x / 8 + 0.5 just fills 0 to 1.
        hill.Mesh.Uvs2 = Array.ConvertAll(hill.Mesh.Positions, static place => new Vector2(place.X / 8 + 0.5f, place.Z / 8 + 0.5f));
        hill.Transform.Position = new(0, -1.6f, 0);
        hill.LightMap = Lanterns();

        var flowers = new SceneObject("Flowers").Add<ParticleSystem>();
        flowers.Mesh = Shapes.Ball(new(0.5f, 0.12f, 0.5f), 0xffffff, 0xffffff, 8);
        flowers.Shape = ParticleShape.Box;
        flowers.ShapeSize = new(3, 0.1f, 1);
        // Particles start at rest; Pull sets them moving.
        flowers.Speed = 0;
        flowers.Pull = new(0.2f, 1.2f, 0);
        flowers.Rate = 16;
        flowers.Life = 3;
        flowers.Size = new(0.25f, 0.6f);
        flowers.Spin = new(60, 240);
        flowers.StartColor = new(new Color(1, 0.55f, 0.7f), new Color(1, 0.85f, 0.4f));
        flowers.Transform.Position = new(0, -0.6f, 0);
    }

    /// <summary>Three warm pools of light in the evening.</summary>
    static Texture2D Lanterns()
    {
        var light = new Texture2D(128, 128);
        for (int y = 0; y < 128; y++)
            for (int x = 0; x < 128; x++)
            {
                float glow = 0;
                // Lamps stand at (34, 40), (64, 26) and (94, 40) with a reach of 22. The brightest
                // wins, so pools that overlap don't add up.
                for (int lamp = 0; lamp < 3; lamp++) glow = MathF.Max(glow, 1 - new Vector2(x - 34 - lamp * 30, y - 40 + lamp % 2 * 14).Length() / 22);
                light[x, y] = Color.Mix(new(0.35f, 0.4f, 0.7f), new(1, 0.95f, 0.7f), glow);
            }
        return light;
    }
}
