/*
 * Loads the engine with many moving meshes and sprites and three canvases of still panels. Build
 * lays everything out in grids by index, and Bobbing swings each lump and sprite about the place
 * Build gave it.
 */
namespace Gallery;

sealed class BusyScene : GalleryScene
{
    public override string Title => "As much as the app ever shows: 30,000 triangles, 300 sprites, three canvases, all moving";

    public override void Build()
    {
        LookFrom(0, 3, -12);
        var ball = Shapes.Ball(new(0.75f, 0.6f, 0.75f), 0xff8a2a, 0xffc93c, rings: 18); // 1,296 triangles
        for (int i = 0; i < 24; i++)
        {
            var lump = new SceneObject($"Lump {i}").Add(new MeshRenderer { Mesh = ball });
            // Eight columns and three rows; the whole-number division comes first. Lump 10 has
            // column 2 and row 1, so it stands at (-2.6, -0.2, 1.5).
            lump.Add<Bobbing>().Transform.Position = new(i % 8 * 1.7f - 6, i / 8 * 1.8f - 2, i / 8 * 1.5f);
            if (i % 3 == 1) lump.Material.Color = Color.Hex(0xff9a9a);
        }
        var dot = new Sprite(Shapes.Dot());
        for (int i = 0; i < 300; i++)
        {
            var sprite = new SceneObject($"Sprite {i}").Add(new SpriteRenderer
            {
                Sprite = dot, Color = Color.Mix(Color.Hex(0xd8f0ff), Color.Hex(0xffd23a), i / 299f).WithAlpha(0.7f),
            });
            // Thirty columns by ten rows, from -7.25 to 7.25 across.
            sprite.Add<Bobbing>().Transform.Position = new(i % 30 * 0.5f - 7.25f, i / 30 * 0.7f - 3, -1);
            sprite.Transform.LocalScale = new(0.4f);
        }
        for (int layer = 0; layer < 3; layer++)
        {
            var canvas = new SceneObject($"Canvas {layer}").Add(new Canvas { SortingOrder = layer });
            for (int i = 0; i < 6; i++)
            {
                // Each canvas holds one row, at height 100, 540 or 980.
                var panel = Flat.Panel(canvas.Transform, new(0, 0), new(200 + i * 300, 100 + layer * 440), new(260, 110), 0xfff3dc);
                Flat.Label(panel.Transform, $"Button {layer * 6 + i}");
            }
        }
    }

    sealed class Bobbing : Component
    {
        Vector3 home;
        /// <summary>
        /// Taken at the start, after Build has set the position.
        /// </summary>
        protected override void OnStarted() => home = Transform.Position;
        /// <summary>
        /// Worked out from home each time, so no error adds up. Home's x shifts the phase, which
        /// makes neighbouring columns swing out of step.
        /// </summary>
        protected override void OnFrame() => Transform.Position = home + Vector3.Up * (MathF.Sin(Time.Now * 3 + home.X) * 0.2f);
    }
}
