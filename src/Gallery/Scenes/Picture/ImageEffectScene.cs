/*
 * Points several cameras at one ball: the main one, one in a corner that coarsens its picture with
 * Squeeze, one that draws nothing itself and coarsens what is already there, and one that films
 * the ball for a television. Depth orders the corner and the glass after the main camera.
 */
namespace Gallery;

sealed class ImageEffectScene : GalleryScene
{
    public override string Title => "A second camera in a corner with an image effect, one that changes only what is below it, and a television that shows a third one's picture";

    public override void Build()
    {
        LookFrom(0, 0, -8);
        var ball = new SceneObject("Ball").Add(new MeshRenderer { Mesh = Shapes.Ball(new(1.2f, 1, 1.2f), 0xff8a2a, 0xffc93c) });
        ball.Transform.Position = new(-1.8f, 0, 0);

        var corner = LookFrom(3, 3, -6);
        corner.Depth = 1;
        corner.View = new(0.7f, 0.65f, 0.28f, 0.32f);
        corner.Background = Color.Hex(0xffe2b0);
        corner.Add<Squeeze>();
        var glass = LookFrom(0, 0, -8);
        // With nothing to draw and only the depth cleared, the colours beneath remain and become
        // the input of Squeeze.
        glass.CullingMask = 0;
        glass.Clear = CameraClear.Depth;
        glass.View = new(0.35f, 0.15f, 0.4f, 0.7f);
        glass.Depth = 2;
        glass.Add<Squeeze>();

        var studio = LookFrom(0, 5, -4);
        studio.Target = new(256, 256);
        studio.Background = Color.Hex(0xff9a9a);
        studio.Transform.LookAt(ball.Transform.Position);
        var screen = new SceneObject("Television").Add<SpriteRenderer>();
        screen.Object.Layer = 8;
        studio.CullingMask = ~(1 << 8); // else it would see itself
        screen.Sprite = new(studio.Target);
        screen.Transform.Position = new(1.8f, -0.5f, 0);
        screen.Transform.LocalEuler = new(0, 30, 0);
    }

    /// <summary>Copies the picture over a smaller one, which leaves large pixels.</summary>
    sealed class Squeeze : Component
    {
        protected override void OnImage(RenderTexture from, RenderTexture? to)
        {
            var small = RenderTexture.Borrow(32, 20);
            // Has to be set before the second copy, which enlarges this texture; smooth filtering
            // would blur the blocks.
            small.Filter = TextureFilter.Point;
            Picture.Copy(from, small);
            Picture.Copy(small, to);
            small.Return();
        }
    }
}
