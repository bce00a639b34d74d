/*
 * Shows a white egg that is painted with dots and stripes. Build makes the camera and the egg,
 * whose Painted component does the rest: at the start it draws the patterns, sets up the paint
 * manager, puts its result texture on the egg and lays three strokes by script. After that each
 * press takes the next pattern, holding paints, and letting go ends the stroke. The manager is a
 * shared instance and is destroyed along with the component.
 */
using Lumetto.CodingTools;

namespace Gallery;

sealed class EggScene : GalleryScene
{
    public override string Title => "An egg to be painted with patterns, one over the other: each new stroke brings the next one";

    public override void Build()
    {
        var camera = LookFrom(0, 0, -8);
        camera.FieldOfView = 26;
        camera.Background = Color.Hex(0xe4f5d0);
        var egg = new SceneObject("Egg").Add<MeshRenderer>();
        egg.Mesh = Shapes.Ball(new(1.15f, 1.5f, 1.15f), 0xffffff, 0xffffff);
        egg.Object.Add<MeshCollider>().Mesh = egg.Mesh;
        egg.Object.Add<Painted>();
    }

    sealed class Painted : Component
    {
        static readonly (int Ground, int Mark)[] colors = [(0xff9ac1, 0xffffff), (0xffd23a, 0xff7a2a), (0x5cc8ff, 0xffffff), (0x8be06a, 0xffe45c)];

        readonly WithAlphaBlendPaintManager painter = WithAlphaBlendPaintManager.Instance;
        readonly Texture2D brush = Shapes.Dot(128);
        readonly List<Texture2D> patterns = [];
        /// <summary>
        /// Counts strokes: the three from OnStarted take patterns 0, 1 and 2, so the first press
        /// gets 3 and the one after it 0 again.
        /// </summary>
        int next;

        protected override void OnStarted()
        {
            for (int i = 0; i < colors.Length; i++) patterns.Add(Pattern(i));
            painter.Init("Egg", brush, patterns[0], new Texture2D(1, 1, [new(255, 250, 240)]), Color.White, PaintType.Model, 1, Camera.Main, 1024);
            painter.CoverPaintManager.PaintMaxDistance = 0.04f;
            Get<MeshRenderer>()!.SharedMaterial = new("ClayPicture") { MainTexture = painter.GetResultRenderTexture() };
            for (int band = 0; band < 3; band++)
            {
                Begin();
                for (int i = 0; i <= 4; i++) painter.Painting(new(Screen.Width / 2 + (i - 2) * 150, Screen.Height / 2 + (band - 1) * 230 + (i % 2) * 40), lerp: true);
                painter.EndPaint();
            }
        }

        protected override void OnFrame()
        {
            // The pattern has to be chosen before the first point of the stroke is painted below.
            if (Input.WentDown()) Begin();
            if (Input.IsDown()) painter.Painting(Input.MousePosition, lerp: true);
            else painter.EndPaint();
        }

        protected override void OnDestroyed() => painter.Destroy();

        void Begin() => painter.SetBrushTexture(brush, patterns[next++ % patterns.Count], changeBrushSize: false);

        /// <summary>Dots or stripes.</summary>
        static Texture2D Pattern(int number)
        {
            var (ground, mark) = (Color.Hex(colors[number].Ground), Color.Hex(colors[number].Mark));
            var pattern = new Texture2D(512, 512);
            for (int y = 0; y < 512; y++)
                for (int x = 0; x < 512; x++)
                {
                    // Every other row of 32-pixel cells is shifted by half a cell, which staggers
                    // the dots. The 512 pixels hold an even number of rows, so the pattern tiles
                    // without a seam.
                    var dot = new Vector2((x + y / 32 % 2 * 16) % 32 - 16, (y % 32 - 16) * 0.8f);
                    bool isMarked = number % 2 == 0 ? dot.Length() < 6 : (x + y) % 32 < 12;
                    pattern[x, y] = isMarked ? mark : ground;
                }
            return pattern;
        }
    }
}
