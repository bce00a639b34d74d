/*
 * Shows a white rabbit that can be painted in changing colours and turned. Build sets the camera
 * and adds Plaster, which loads the model, whitens its meshes and gives its parts the paint
 * manager's one texture and colliders of the same shape. Each frame it then chooses: until the
 * first press a scripted brush paints; later a press on the model paints and a drag beside it
 * turns it.
 */
using Lumetto.CodingTools;

namespace Gallery;

sealed class RainbowScene : GalleryScene
{
    public override string Title => "A plaster rabbit to be painted with the finger, all around: drag beside it to turn it";
    public override float PictureAt => 2.2f;

    public override void Build()
    {
        var camera = LookFrom(0, 1.2f, -9);
        camera.FieldOfView = 20;
        camera.Transform.LookAt(new(0, 1.4f, 0));
        camera.Background = Color.Hex(0xffe9c9);
        new SceneObject("Rabbit").Add<Plaster>();
    }

    /// <summary>A white model that keeps what is painted on it. Until the first touch a brush paints by itself.</summary>
    sealed class Plaster : Component
    {
        const int side = 1024;

        readonly NoAlphaCoverPaintManager painter = NoAlphaCoverPaintManager.Instance;
        readonly Texture2D brush = Shapes.Dot();
        Transform model = null!;
        Vector2 last;
        float hue;
        bool isTouched;

        protected override void OnStarted()
        {
            model = Resources.Load<SceneObject>("models/PaintedRabbit")!.Copy(Transform).Transform;
            model.LocalEuler = new(0, 180, 0);
            // Keeps the pose still, as the colliders below take the mesh as it is and wouldn't
            // follow an animation.
            model.Object.Get<Animator>()!.Enabled = false;
            painter.Init("", brush, null, GetWhite(), 1, Camera.Main, side);
            painter.PaintMaxDistance = 0.02f;
            foreach (var part in model.Object.GetAllInChildren<SkinnedMeshRenderer>())
            {
                part.Mesh = InPlaster(part.Mesh!);
                part.SharedMaterial = new("ClayPicture") { MainTexture = painter.GetRenderTexture() };
                part.Object.Add<MeshCollider>().Mesh = part.Mesh;
            }
        }

        protected override void OnFrame()
        {
            isTouched |= Input.IsDown();
            if (!isTouched) Paint(Demonstration());
            else if (!Input.IsDown()) painter.EndPaint();
            else if (painter.ScreenPosToUV(Input.MousePosition).X >= 0) Paint(Input.MousePosition);
            else
            {
                painter.EndPaint();
                // Skipped in the frame of the press, when last is still where the pointer was
                // before and the model would jump. Later, 50 pixels to the left give 50 * 0.4 = 20
                // degrees.
                if (!Input.WentDown()) model.LocalEuler += new Vector3(0, (last.X - Input.MousePosition.X) * 0.4f, 0);
            }
            last = Input.MousePosition;
        }

        protected override void OnDestroyed() => painter.Destroy();

        void Paint(Vector2 finger)
        {
            // One round of colours takes about 83 painted frames.
            hue = (hue + 0.012f) % 1;
            painter.SetPaintColor(brush, Rainbow(hue), true);
            painter.Painting(finger, recordProgress: true, lerp: true);
        }

        /// <summary>
        /// The channels run a third of a round apart, each between 0.36 and 1, which keeps the
        /// colours light; share 0 gives (1, 0.52, 0.52).
        /// </summary>
        static Color Rainbow(float share) => new(Part(share), Part(share - 1 / 3f), Part(share - 2 / 3f));
        static float Part(float share) => 0.68f + 0.32f * MathF.Cos(share * MathF.Tau);

        /// <summary>A wave across the rabbit, quicker than any finger.</summary>
        static Vector2 Demonstration()
        {
            var (sin, cos) = MathF.SinCos(Time.Now * 9);
            return new(Screen.Width / 2 + sin * 380, 150 + Time.Now * 330 + cos * 60);
        }

        /// <summary>White, but for the eyes and the other dark parts.</summary>
        static Mesh InPlaster(Mesh mesh)
        {
            var white = mesh.Copy();
            // Dark means that the channels sum to less than 1; the rest turns white but keeps its
            // alpha.
            white.Colors = Array.ConvertAll(white.Colors, static color => color.X + color.Y + color.Z < 1 ? color : Vector4.One with { W = color.W });
            return white;
        }

        static Texture2D GetWhite() => new(1, 1, [new(255, 255, 255)]);
    }
}
