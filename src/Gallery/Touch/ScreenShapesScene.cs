/*
 * Shows how a scene and its buttons follow the window's proportions. Build places models before an
 * adaptive camera, then a canvas with a make-believe notch, a frame that holds the buttons and a
 * label with the current shape. The label is rewritten by an event, while the notch checks the
 * shape in every frame.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Zorbly.Carvelo;

namespace Gallery;

/// <summary>What follows the window's shape.</summary>
sealed class ScreenShapesScene : GalleryScene
{
    public override string Title => "Pull the window wider and squarer: everything stays whole, and the buttons keep clear of a notch";

    public override void Build()
    {
        var camera = LookFrom(0, 1.7f, -9);
        camera.FieldOfView = 34;
        camera.Transform.LookAt(new(0, 1.1f, 0));
        camera.Object.Add<AdaptiveSquare3DCamera>();
        Put("Lawn", default, 0, 10);
        string[] friends = ["Hedgehog", "Finch", "Rabbit"];
        // The three stand at x = -2, 0 and 2, turned by half a circle.
        for (int i = 0; i < friends.Length; i++) Put(friends[i], new((i - 1) * 2, 0, 0), 180, 1);

        var canvas = new SceneObject("Screen").Add<Canvas>().Transform;
        canvas.Object.Add<CanvasScaler>();
        Flat.Panel(canvas, new(0, 0.5f), default, new(90, 420), 0x2b2b33, "Notch").Object.Add<Notch>();
        // The buttons hang below this frame and not directly on the canvas, so that
        // UIScreenBoundary can move them together; notch and label stay outside it.
        var frame = new SceneObject("Frame", canvas);
        frame.Add<UIScreenBoundary>();
        Button(frame.Transform, "Back", new(0, 1), new(110, -110));
        Button(frame.Transform, "Pause", new(1, 1), new(-110, -110));
        var label = Flat.Label(Flat.Panel(canvas, new(0.5f, 0), new(0, 90), new(420, 110), 0xfff3dc).Transform, "", 50);
        ScreenChanged.Ins.OnValueChanged += Tell;
        // Called once by hand, so that the label has its text before any change is reported. A
        // shape of 16 to 9 reads "1.78 : 1".
        Tell();

        void Tell() => label.Text = $"{Screen.Shape:0.00} : 1";
    }

    static void Put(string model, Vector3 place, float turn, float size)
    {
        var thing = Resources.Load<SceneObject>("models/" + model)!.Copy().Transform;
        thing.Position = place;
        thing.Euler = new(0, turn, 0);
        thing.LocalScale = new(size);
    }

    /// <summary>
    /// The offset counts from the corner, so it has to point inwards: its x is positive at the left
    /// and negative at the right.
    /// </summary>
    static void Button(Transform frame, string picture, Vector2 corner, Vector2 place)
    {
        var face = new SceneObject(picture, frame).Add<Image>();
        face.Sprite = Resources.Load<Sprite>("pictures/" + picture);
        face.Box.Place(corner, place, new(150));
        CommonUtility.AddUIButtonListener(face.Object.Add<Button>(), null);
    }

    /// <summary>Only very wide screens have one.</summary>
    sealed class Notch : Component
    {
        /// <summary>
        /// Switches the image only, not the object, since this component sits on that object and
        /// has to go on checking. A shape of exactly 2 has no notch.
        /// </summary>
        protected override void OnFrame() => Object.Get<Image>()!.Enabled = Screen.Shape > 2;
    }
}
