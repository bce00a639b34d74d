/*
 * Shows three waving models behind a blur that a finger wipes away. Build places them and adds
 * Mist to the camera's object, where it sets up a clear full-screen pane, a paint manager and a
 * mask blur. Strokes are recorded in the manager's progress texture, which the blur takes as its
 * mask; some are painted at the start, the rest follow the pointer.
 */
using Lumetto.CodingTools;
using LumettoPostProcessing;

namespace Gallery;

sealed class MistyWindowScene : GalleryScene
{
    static readonly string[] friends = ["Hedgehog", "Hippo", "Rabbit"];

    public override string Title => "A misty window to be wiped with the finger: somebody waits behind it";

    public override void Build()
    {
        var camera = LookFrom(0, 1.4f, -8);
        camera.FieldOfView = 24;
        camera.Transform.LookAt(new(0, 1.35f, 0));
        camera.Background = Color.Hex(0x9fdcff);
        for (int i = 0; i < friends.Length; i++)
        {
            var friend = Resources.Load<SceneObject>("models/" + friends[i])!.Copy();
            friend.Transform.Position = new(i * 1.7f - 1.7f, 0, i % 2);
            friend.Transform.Euler = new(0, 180, 0);
            friend.Get<Animator>()!.Play("wave");
        }
        camera.Object.Add<Mist>();
    }

    /// <summary>The record of what was wiped is the mask of the blur.</summary>
    sealed class Mist : Component
    {
        readonly UIPaintManager painter = UIPaintManager.Instance;

        protected override void OnStarted()
        {
            var canvas = new SceneObject("Canvas").Add<Canvas>();
            var pane = new SceneObject("Pane", canvas.Transform).Add<Image>();
            pane.Color = Color.White.WithAlpha(0);
            pane.Box.Fill();
            painter.progressAntiColor = true;
            painter.PaintMaxDistance = 0.05f;
            painter.Init("Pane", Shapes.Dot(), null, null, 2.4f, null, 1024);
            var blur = Object.Add<MaskBlurEffect>();
            blur.BlurShader = Shader.Find(blur.ShaderName);
            blur.DownSampleNum = 3;
            blur.BlurSpreadSize = 12;
            blur.BlurIterations = 3;
            blur.isMask = true;
            // Taken after Init has set the manager up. The strokes below pass recordProgress
            // because this texture is what clears the blur.
            blur.MaskTex = painter.GetProgressTexture();
            // A zigzag from 16 to 82 percent of the width, between 32.5 and 67.5 percent of the
            // height.
            for (int i = 0; i < 12; i++)
                painter.Painting(new(Screen.Width * (0.16f + i * 0.06f), Screen.Height * (0.5f + (i % 2 - 0.5f) * 0.35f)), recordProgress: true, lerp: true);
            painter.EndPaint();
        }

        protected override void OnFrame()
        {
            if (Input.IsDown()) painter.Painting(Input.MousePosition, recordProgress: true, lerp: true);
            else painter.EndPaint();
        }

        protected override void OnDestroyed() => painter.Destroy();
    }
}
