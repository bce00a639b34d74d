/*
 * Shows a closed star-shaped line and a ball with a fading trail. The star is fixed in Build; the
 * trail comes from Comet, which moves its object along a circle every frame.
 */
namespace Gallery;

sealed class RibbonsScene : GalleryScene
{
    public override string Title => "A closed line with colours along it, and a trail behind a moving ball";
    public override float PictureAt => 1;

    public override void Build()
    {
        LookFrom(0, 0, -10);
        var line = new SceneObject("Star").Add<LineRenderer>();
        line.StartWidth = line.EndWidth = 0.25f;
        line.IsClosed = true;
        // Ends in the colour it starts with, so that the closed line shows no seam.
        line.Color = new(Color.Hex(0xff5a4d), Color.Hex(0xffd23a), Color.Hex(0xff5a4d));
        for (int i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 10);
            // Radii of 2 and 1 by turns make a star with five points around (-3, 0).
            line.Positions.Add(new Vector3(sin, cos, 0) * (i % 2 == 0 ? 2 : 1) + new Vector3(-3, 0, 0));
        }

        var comet = new SceneObject("Comet").Add<Comet>();
        comet.Add(new MeshRenderer { Mesh = Shapes.Ball(new(0.3f), 0xff8a2a, 0xffc93c) });
        comet.Add(new TrailRenderer
        {
            StartWidth = 0.5f, EndWidth = 0, WidthAlong = new(new(0, 0.2f), new(0.2f, 1), new(1, 1)),
            Color = new(Color.White, Color.White.WithAlpha(0)),
        });
    }

    sealed class Comet : Component
    {
        protected override void OnFrame()
        {
            // One round takes about 1.05 seconds.
            var (sin, cos) = MathF.SinCos(Time.Now * 6);
            Transform.Position = new(3 + cos * 1.8f, sin * 1.8f, 0);
        }
    }
}
