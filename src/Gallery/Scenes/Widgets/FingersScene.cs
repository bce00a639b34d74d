/*
 * Gives four fingers a pen each, with a ball and a fading trail. In each frame a pen looks through
 * Input.Touches for its own finger number and shows itself only if it finds it. Ghost feeds
 * fingers 2 and 3 through InputFeed, so the last two pens draw without anyone touching the screen.
 */
namespace Gallery;

sealed class FingersScene : GalleryScene
{
    public override string Title => "Each finger draws; the last two play by themselves. With the control key, the mouse is two fingers";
    public override float PictureAt => 1.2f;

    public override void Build()
    {
        var camera = LookFrom(0, 0, -10);
        int[] colors = [0xff5a4d, 0x3fb56a, 0x7a4fd0, 0xfff07a];
        // The index is also the finger number, so a fifth colour would serve finger 4.
        for (int i = 0; i < colors.Length; i++)
        {
            var pen = new SceneObject($"Pen {i}").Add(new Pen { Finger = i, Camera = camera });
            pen.Add<MeshRenderer>().Mesh = Shapes.Ball(new(0.3f), colors[i], colors[i]);
            pen.Add(new TrailRenderer
            {
                StartWidth = 0.5f, EndWidth = 0.05f, Seconds = 0.8f,
                Color = new(Color.Hex(colors[i]), Color.Hex(colors[i]).WithAlpha(0)),
            });
        }
        new SceneObject("Ghost").Add<Ghost>();
    }

    /// <summary>Follows one finger and leaves its trail.</summary>
    sealed class Pen : Component
    {
        public int Finger;
        public Camera? Camera;

        protected override void OnFrame()
        {
            var trail = Get<TrailRenderer>()!;
            // Both are off until the finger is found below, which hides the pen once its touch is
            // gone.
            trail.IsDrawing = Get<MeshRenderer>()!.Enabled = false;
            foreach (var touch in Input.Touches)
            {
                if (touch.Finger != Finger) continue;
                // Otherwise the trail would join the end of the last touch to the start of this
                // one.
                if (touch.Phase == TouchPhase.Began) trail.Clear();
                // The camera stands at z = -10, so a depth of 10 puts the pen on z = 0.
                Transform.Position = Camera!.ScreenToWorld(new(touch.Position, 10));
                trail.IsDrawing = Get<MeshRenderer>()!.Enabled = true;
            }
        }
    }

    /// <summary>Moves the third and fourth finger as if they were there.</summary>
    sealed class Ghost : Component
    {
        protected override void OnStarted() => Play(TouchPhase.Began);
        protected override void OnFrame() => Play(TouchPhase.Moved);
        protected override void OnDestroyed() => Play(TouchPhase.Ended);

        static void Play(TouchPhase phase)
        {
            for (int i = 0; i < 2; i++)
            {
                // The second finger runs half a turn behind the first.
                var (sin, cos) = MathF.SinCos(Time.Now * 3 + i * MathF.PI);
                // Draws a lying figure eight around 0.3 or 0.7 of the width: 230 pixels to each
                // side, and 200 up and down, because sin * cos reaches at most 0.5.
                InputFeed.Touch(i + 2, phase, new(Screen.Width * (0.3f + 0.4f * i) + cos * 230, Screen.Height / 2 + sin * cos * 400));
            }
        }
    }
}
