/*
 * Shows two boards, each wearing the texture that its own painter draws into. When a board starts,
 * it sets up the painter, puts the painter's texture on its renderer and plays a ready-made
 * example through screen positions from At. From then on OnFrame hands the pointer to the same
 * painter calls, and OnDestroyed gives the painter up.
 */
using Lumetto.CodingTools;

namespace Gallery;

sealed class StickersScene : GalleryScene
{
    public override string Title => "Two boards: on the left one draws in chalk, on the right one sticks flowers";

    public override void Build()
    {
        var camera = LookFrom(0, 0, -8);
        camera.FieldOfView = 30;
        camera.Background = Color.Hex(0xf3d9b0);
        Board("Chalk", -1.9f).Add<Chalk>();
        Board("Flowers", 1.9f).Add<Flowers>();
    }

    static SceneObject Board(string name, float x)
    {
        var board = new SceneObject(name).Add<MeshRenderer>();
        board.Mesh = MeshShapes.Quad();
        board.Transform.Position = new(x, 0, 0);
        board.Transform.LocalScale = new(3.4f);
        board.Object.Add<MeshCollider>().Mesh = board.Mesh;
        return board.Object;
    }

    /// <summary>
    /// Takes a place on the board, with its centre at 0, to screen pixels through the main camera,
    /// which must exist. On the left board x = -0.3 lies at -1.9 - 0.3 * 3.4 = -2.92 in the world.
    /// </summary>
    static Vector2 At(Component board, float x, float y) => Camera.Main!.WorldToScreen(board.Transform.ToWorld(new(x, y, 0))).AsVector2();

    sealed class Chalk : Component
    {
        readonly PaintManager painter = PaintManager.Instance;

        protected override void OnStarted()
        {
            painter.Init("Chalk", Shapes.Dot(), Color.White, 512, Camera.Main);
            painter.InitRenderTexture(Color.Hex(0x2f6b5a));
            painter.SetBrushScale(0.3f);
            // Comes after the Init calls, since the material needs the texture they prepare.
            Get<MeshRenderer>()!.SharedMaterial = new("Unlit/Texture") { MainTexture = painter.GetRenderTexture() };
            // A house in one line.
            var from = At(this, -0.3f, -0.3f);
            // Arguments are evaluated from left to right: Draw gets the old point first, then the
            // assignment moves on to the new one, where the next stroke begins.
            foreach (var (x, y) in ((float, float)[])[(0.3f, -0.3f), (0.3f, 0.1f), (0, 0.36f), (-0.3f, 0.1f), (0.3f, 0.1f), (-0.3f, -0.3f), (-0.3f, 0.1f), (0.3f, -0.3f)])
                Draw(from, from = At(this, x, y));
        }

        protected override void OnFrame()
        {
            // In the frame of the press the mouse delta is left out, or a line would run in from
            // where the pointer was before.
            if (Input.IsDown()) Draw(Input.MousePosition - (Input.WentDown() ? default : Input.MouseDelta), Input.MousePosition);
        }

        /// <summary>The painter sets single marks: so close to each other they make a line.</summary>
        void Draw(Vector2 from, Vector2 to)
        {
            // Keeps marks less than 8 pixels apart: 20 pixels give 3 marks, at 1/3, 2/3 and the
            // end. No distance still gives one mark, so a plain click shows.
            int marks = 1 + (int)(Vector2.Distance(from, to) / 8);
            for (int i = 1; i <= marks; i++) painter.OldPainting(Vector2.Lerp(from, to, (float)i / marks));
        }

        protected override void OnDestroyed() => painter.Destroy();
    }

    sealed class Flowers : Component
    {
        readonly PaintManager2 painter = PaintManager2.Instance;

        protected override void OnStarted()
        {
            var flower = SceneObject.NewTemplate("Flower");
            flower.Add<SpriteRenderer>().Sprite = new(Flower(), pixelsPerUnit: 64);
            painter.Init("Flowers", flower, 512, Camera.Main);
            painter.SetBrushScale(0.16f);
            Get<MeshRenderer>()!.SharedMaterial = new("Unlit/Texture") { MainTexture = painter.GetRenderTexture(0, 512) };
            int[] colors = [0xff7a9a, 0xffc23a, 0x8a7aff];
            for (int i = 0; i < 9; i++)
            {
                painter.SetBrushColor(Color.Hex(colors[i % 3]));
                // Column is i % 3 and row is i / 3, so flower 5 sits at (0.3, 0); colours go by
                // column.
                painter.Showing(At(this, i % 3 * 0.3f - 0.3f, i / 3 * 0.3f - 0.3f));
                painter.Affix();
            }
        }

        protected override void OnFrame()
        {
            // Affix runs in each frame without a press, not just at the release.
            if (Input.IsDown()) painter.Showing(Input.MousePosition);
            else painter.Affix();
        }

        protected override void OnDestroyed() => painter.Destroy(all: true);

        static Texture2D Flower()
        {
            var picture = new Texture2D(64, 64);
            for (int y = 0; y < 64; y++)
                for (int x = 0; x < 64; x++)
                {
                    var way = new Vector2(x - 31.5f, y - 31.5f);
                    // The cosine of five times the angle makes five petals, with a rim between 14
                    // and 30 pixels from the centre, which stays inside the picture.
                    float petals = 22 + 8 * MathF.Cos(MathF.Atan2(way.Y, way.X) * 5), far = way.Length();
                    // The alpha falls from 1 to 0 over the last pixel before the rim, which
                    // smooths the edge.
                    picture[x, y] = (far < 9 ? Color.Hex(0xfff3c0) : Color.White).WithAlpha(Math.Clamp(petals - far, 0, 1));
                }
            return picture;
        }
    }
}
