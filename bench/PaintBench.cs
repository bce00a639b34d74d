/*
 * Paints on a ball before a camera in two ways and compares the time for one sample. The first
 * sends screen points through Painting, far enough apart that the way between them must be filled;
 * the second stamps single squares through PaintingByUV. Each round ends by reading the progress
 * texture, so that the drawing itself is timed and not just the calls.
 */
using Lumetto.CodingTools;
using Window = Engine.Window;

/// <summary>A finger that crosses a model in a few frames, with everything between its samples filled, beside as many plain squares. Needs the app's content.</summary>
static class PaintBench
{
    const int side = 1024, samples = 60, rounds = 20;

    public static void Run()
    {
        Window.Open("Bench", hidden: true);
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Transform.Position = new(0, 0, -4);
        new SceneObject("Ball").Add<MeshCollider>().Mesh = MeshShapes.Ball(1, 24);
        Game.Step();
        var painter = NoAlphaCoverPaintManager.Instance;
        var brush = painter.GetMiniTexture(Engine.Color.White, 64);
        // The name must be that of the object made above.
        painter.Init("Ball", brush, null, null, 1, camera, side);
        painter.PaintMaxDistance = 0.02f;
        // Lives outside the round, so each round goes on along the curve instead of repeating the
        // same 60 points.
        int sample = 0;
        double ours = Timing.Best(rounds, () =>
        {
            for (int i = 0; i < samples; i++, sample++)
                painter.Painting(new Vector2(Screen.Width / 2, Screen.Height / 2) + new Vector2(MathF.Sin(sample * 0.9f), MathF.Cos(sample * 0.7f)) * 200, true, true);
            painter.GetProgressTextureRValue(default); // waits until all is drawn
        });
        double stamp = Timing.Best(rounds, () =>
        {
            for (int i = 0; i < samples; i++) painter.PaintingByUV(new(0.5f + 0.3f * MathF.Sin(i * 0.9f), 0.5f), true, false);
            painter.GetProgressTextureRValue(default);
        });
        Console.Out.WriteLine($"Paint, {side} x {side}: a sample of a quick finger {ours / samples:f2} ms, a single square {stamp / samples:f2} ms, ratio {ours / stamp:f1}");
        painter.Destroy();
        Frames.Clear();
    }
}
