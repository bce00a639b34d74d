/*
 * Splits the window into four quarters, each with its own camera and its own blur. Quarter makes
 * the cameras; Build gives three of them a radial blur, a blur masked by Ring and an even one.
 * BuildStill changes the fourth, which sees only layer 9: a sharp figure and a square that carries
 * the blurred picture of a further camera.
 */
using LumettoPostProcessing;

namespace Gallery;

sealed class BlursScene : GalleryScene
{
    const int layer = 9; // of who stands before the still picture

    static readonly int[] colors = [0xff5a4d, 0xffc93c, 0x60d080, 0x3aa0ff, 0x9a60ff];

    public override string Title => "Four ways to blur: rushing towards it, from the middle on, all of it, and a still picture behind somebody sharp";

    public override void Build()
    {
        for (int i = 0; i < 5; i++)
        {
            var ball = new SceneObject("Ball").Add<MeshRenderer>();
            ball.Mesh = Shapes.Ball(new(0.8f), colors[i], 0xffffff);
            ball.Transform.Position = new(i * 1.3f - 2.6f, i % 2 * 1.6f - 0.8f, i % 3);
        }
        var rush = Quarter(0, 0.5f).Object.Add<RadialBlurEffect>();
        rush.shader = Shader.Find("Lumetto/ScreenEffects/RadialBlurEffect");
        rush.blurFactor = 0.03f;
        rush.iteration = 10;

        Quarter(0.5f, 0.5f).Object.Add<RapidBlurEffect>().MaskTex = Ring();

        var soft = Quarter(0, 0).Object.Add<Blur>();
        soft.blurShader = Shader.Find("Lumetto/ScreenEffects/BlurEffectConeTap");
        soft.iterations = 4;

        BuildStill(Quarter(0.5f, 0));
    }

    static Camera Quarter(float x, float y)
    {
        var camera = LookFrom(0, 0, -9);
        camera.View = new(x, y, 0.495f, 0.495f);
        camera.Background = Color.Hex(0xfff0d0);
        // Every layer but the one of the still picture, which would otherwise show up in the other
        // quarters.
        camera.CullingMask = ~(1 << layer);
        return camera;
    }

    /// <summary>What the first camera sees hangs, blurred, behind what the other one sees.</summary>
    static void BuildStill(Camera front)
    {
        var back = LookFrom(0, 0, -9);
        back.Background = front.Background;
        // Has to be copied before the next line narrows the front camera to layer 9, or the back
        // one would miss the balls.
        back.CullingMask = front.CullingMask;
        front.CullingMask = 1 << layer;
        front.Far = 30;
        var friend = new SceneObject("Friend") { Layer = layer }.Add<MeshRenderer>();
        friend.Mesh = Shapes.Ball(new(0.9f, 1.3f, 0.9f), 0xff8a2a, 0xffe06a);
        // Stays inactive until the effect's fields are set, so that it doesn't start without them.
        var still = new SceneObject("Still") { Layer = layer, Active = false };
        var square = still.Add<MeshRenderer>();
        square.Mesh = MeshShapes.Quad();
        square.SharedMaterial = new("Unlit/Texture");
        var frame = still.Add<FrameBlurEffect>();
        frame.FrameBlurMaterial = square.SharedMaterial;
        frame.BlurIterations = 3;
        frame.TargetCam = front;
        frame.BlurCameras = [back];
        still.Active = true;
    }

    /// <summary>Dark in the middle, which stays sharp.</summary>
    static Texture2D Ring()
    {
        var mask = new Texture2D(64, 64);
        for (int y = 0; y < 64; y++)
            for (int x = 0; x < 64; x++)
            {
                // Black up to 12 pixels from the centre, white from 24 on; at 18 it is 18 / 12 - 1
                // = 0.5.
                float light = Math.Clamp(new Vector2(x - 31.5f, y - 31.5f).Length() / 12 - 1, 0, 1);
                mask[x, y] = new Color(light, light, light);
            }
        return mask;
    }
}
