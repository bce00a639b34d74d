/*
 * Shows how canvases and models share one depth. Two canvases hang before the camera at distances
 * 16 and 5, and the ball, about 10 away, comes between them. Beside it stand a canvas placed in
 * the world and a text that needs no canvas.
 */
namespace Gallery;

sealed class CanvasesScene : GalleryScene
{
    public override string Title => "Models between the layers of a canvas, a canvas in the world, a sprite-like text";

    public override void Build()
    {
        var camera = LookFrom(0, 2, -10);
        camera.Background = Color.Hex(0xbfe8ff);

        var back = Layer(camera, distance: 16);
        Flat.Label(Flat.Panel(back, new(0.5f), new(0, 250), new(1300, 300), 0xffffff).Transform, "Behind the ball", 150);
        var ball = new SceneObject("Ball").Add(new MeshRenderer
        {
            Mesh = Shapes.Ball(new(1.6f, 1.4f, 1.6f), 0xff8a2a, 0xffc93c),
        });
        ball.Transform.Position = new(0, 0.6f, 0);
        // Must stay nearer than the ball's front and farther than the camera's near plane, or the
        // layering is lost.
        var front = Layer(camera, distance: 5);
        Flat.Label(Flat.Panel(front, new(0.5f, 0), new(0, 200), new(1000, 160), 0xff6b8a).Transform, "In front of the ball", 80, 0xffffff);

        var sign = new SceneObject("Sign").Add(new Canvas { Place = CanvasPlace.World });
        // The cast needs the canvas to have been added already, as a plain object's transform need
        // not be a RectTransform.
        var box = (RectTransform)sign.Transform;
        box.Size = new(400, 250);
        // Brings canvas units down to world units: 400 by 250 becomes 4 by 2.5.
        box.LocalScale = new(0.01f);
        box.Position = new(-4, 0, 0);
        box.Euler = new(0, -35, 0);
        Flat.Label(Flat.Panel(box, new(0.5f), default, new(400, 250), 0x8b5e3c).Transform, "A sign in the world", 60, 0xffffff);

        var text = new SceneObject("Text").Add(new WorldText
        {
            Text = "你好<color=#ffe14d>!</color>", FontSize = 1, Color = Color.White, Bold = true, Outline = 0.08f,
            OutlineColor = Color.Hex(0x3a7bd5),
        });
        text.Transform.Position = new(4, 0, 0);
        text.Transform.Euler = new(0, 35, 10);
    }

    static Transform Layer(Camera camera, float distance)
    {
        var canvas = new SceneObject("Layer").Add(new Canvas
        {
            Place = CanvasPlace.Camera, Camera = camera, Distance = distance,
        });
        return canvas.Transform;
    }
}
