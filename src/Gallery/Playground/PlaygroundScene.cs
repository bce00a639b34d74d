/*
 * Builds a small world with an animal and a house, and over it a screen with a shelf, a drawer,
 * windows and a row of buttons. Build makes the parts in order and hands the drawer and the first
 * window to the buttons that open them. The current animal is kept in a field that ShowAnimal
 * replaces, so handlers that read the field when pressed act on the animal now on the lawn. The
 * drawer's buttons rely on the place names that ShowAnimal captures.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.Lib;

namespace Gallery;

/// <summary>What every screen of the app is made with, to be tried with a finger.</summary>
sealed class PlaygroundScene : GalleryScene
{
    static readonly string[] animals = ["Finch", "Rabbit", "Hedgehog", "Hippo"];

    public override string Title => "Put the three things on the shelf, tickle the animal, spin the house, press everything; Escape closes windows";
    /// <summary>
    /// The last button waits 0.4 seconds before it pops up, so an earlier picture could miss some.
    /// </summary>
    public override float PictureAt => 1;

    Transform land = null!;
    Canvas canvas = null!;
    RectTransform screen = null!;
    Animator animal = null!;
    int shown;

    /// <summary>
    /// The canvas and screen fields must be set before the shelf, drawer, windows and buttons are
    /// built, as these hang under them.
    /// </summary>
    public override void Build()
    {
        Device.Kind = DeviceKind.Editor; // its toasts are the app's own
        BuildLand();
        ShowAnimal(0);

        canvas = new SceneObject("Screen").Add<Canvas>();
        canvas.Object.Add<CanvasScaler>();
        canvas.Object.Add<BackKey>();
        screen = (RectTransform)canvas.Transform;
        BuildShelf();
        var drawer = BuildDrawer();
        var window = BuildWindow();
        Resources.Load<SceneObject>("windows/AlertDialog")?.Copy();

        AddButton("Circle", "Play", -2, NextAnimal);
        AddButton("Ask", "ButtonRound", -1, Ask, "?");
        AddButton("Toast", "ButtonRound", 0, () => Toast.Show("Hello! I am gone in two seconds.", 2), "Hi");
        AddButton("Windows", "Pause", 1, () => window.OpenOnTop());
        AddButton("Drawer", "Skip", 2, () => drawer.Slide());
    }

    void BuildLand()
    {
        var camera = LookFrom(0, 2.7f, -12);
        camera.FieldOfView = 30;
        // LookFrom has aimed at the origin; this aims again, a little higher.
        camera.Transform.LookAt(new(0, 0.75f, 0));
        land = new SceneObject("Land").Transform;
        var sky = new SceneObject("Sky", land).Add(new SpriteRenderer { Sprite = Picture("Sky"), SortingOrder = -10 });
        sky.Transform.LocalPosition = new(0, 6.5f, 40);
        sky.Transform.LocalScale = new(2200, 20, 1);
        foreach (string ground in (string[])["Lawn", "Hills", "FarHills"]) Put(ground, default).Transform.LocalScale = new(10); // modelled so much smaller
        // OnLawn finds the height for x and z: here about -0.43, as the ground falls away from its
        // top at x 0, z 1.
        Put("Tree", OnLawn(-4.6f, 3.6f), 180);
        var house = Put("House", OnLawn(4.6f, 3.4f), 195);
        // The centre is at half the height of 2.8, so the box begins at the house's own zero
        // level.
        house.Add<BoxCollider>().Center = new(0, 1.4f, 0);
        house.Get<BoxCollider>()!.Size = new(2.4f, 2.8f, 2.4f);
        house.OnRotate360();
    }

    // ---- the animal: clicks, animation events, captured places, effects ----

    void ShowAnimal(int number)
    {
        shown = number;
        var thing = Put(animals[number], OnLawn(0, 0), 180);
        var shadow = new SceneObject("Shadow", thing.Transform).Add(new SpriteRenderer { Sprite = Picture("Shadow") });
        // Lifted slightly and turned flat, so that the shadow lies just above the ground instead
        // of in it.
        shadow.Transform.LocalPosition = new(0, 0.04f, 0);
        shadow.Transform.LocalEuler = new(90, 0, 0);
        shadow.Transform.LocalScale = new(3.6f, 2.6f, 1);
        animal = thing.Get<Animator>()!;
        thing.Add(new CapsuleCollider { Center = new(0, 0.8f, 0), Radius = 0.8f, Height = 2.3f });
        var places = thing.Add<LocalTransformInfo>();
        // Capture really moves the animal to each place. Middle must stay last, because it puts
        // the animal back where it began, at scale 1.
        Capture(places, "Left", OnLawn(-2, 0.5f), 1);
        Capture(places, "Big", OnLawn(0, -1), 1.3f);
        Capture(places, "Right", OnLawn(2, 0.5f), 1);
        Capture(places, "Middle", OnLawn(0, 0), 1);

        var hearts = new SceneObject("Hearts", thing.Transform).Add<ParticleSystem>();
        hearts.Transform.LocalPosition = new(0, 1.9f, 0);
        hearts.Sprite = Picture("SmallHeart");
        hearts.SortingOrder = 5;
        hearts.PlayOnStart = false;
        // One burst of 0.6 seconds at 15 a second, about 9 hearts, and not before it is asked for.
        hearts.Loop = false;
        hearts.Duration = 0.6f;
        hearts.Rate = 15;
        hearts.Shape = ParticleShape.Cone;
        hearts.ConeAngle = 40;
        hearts.Size = new(0.2f, 0.4f);
        hearts.Speed = new(1.2f, 2.2f);
        hearts.SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0);
        thing.OnClick(Tickle);
    }

    /// <summary>
    /// Poses the object, adds an entry for that pose and names the newest entry, by which the
    /// drawer's buttons find it. The object stays in the pose.
    /// </summary>
    static void Capture(LocalTransformInfo places, string name, Vector3 place, float scale)
    {
        places.Transform.LocalPosition = place;
        places.Transform.LocalScale = new(scale);
        places.Add();
        places._list[^1].desc = name;
    }

    /// <summary>It is happy once; at the end of that motion it goes back to what it did.</summary>
    void Tickle()
    {
        // Held in a local, because the field may name another animal by the time the motion ends.
        var who = animal;
        who.Object.PlayEffect();
        who.GotoAndPlay("happy", 0);
        // Limited to one time, so that handlers don't pile up with every tickle.
        who.AddAnimationEndEvent("happy", () => who.CrossFade("idle", 0.3f), times: 1);
    }

    /// <summary>
    /// The swap happens in the callback of the shrinking transition, which closes on the screen
    /// point of (0, 1, 0), wherever the animal has been moved to.
    /// </summary>
    void NextAnimal()
    {
        var face = Camera.Main!.WorldToScreen(new(0, 1, 0)).AsVector2();
        SceneTrans.Shrink(() =>
        {
            animal.Object.Destroy();
            // Goes round: after number 3, (3 + 1) % 4 gives 0 again.
            ShowAnimal((shown + 1) % animals.Length);
        }, options: new() { shrinkScreenPosition = face, shrinkEase = Ease.OutQuad });
    }

    static void Ask() => AlertDialog.Instance.Show("Stars?", "Shall it rain stars for a moment?", AlertDialog.Buttons.YesNo, RainStars);

    static void RainStars()
    {
        var stars = new SceneObject("Stars").Add<ParticleSystem>();
        stars.Transform.Position = new(0, 5, 0);
        stars.Sprite = Picture("SmallStar");
        stars.SortingOrder = 6;
        stars.Rate = 30;
        stars.Duration = 1.5f;
        stars.Loop = false;
        stars.Shape = ParticleShape.Ball;
        stars.ShapeSize = new(5, 0.3f, 1);
        stars.Speed = new(0.2f, 1);
        stars.Pull = new(0, -3, 0);
        stars.Life = new(1.8f, 2.4f);
        stars.Size = new(0.25f, 0.5f);
        stars.Spin = new(-200, 200);
        // The last star is born by 1.5 seconds and lives 2.4 at most, so all are gone after 3.9,
        // before the object is.
        stars.Object.Destroy(5);
    }

    // ---- the user interface ----

    void BuildShelf()
    {
        var board = Panel("Shelf", screen, new(0.5f, 1), new(0, -135), new(620, 220));
        var ok = Clay("Done", screen, "Ok", new(0.5f, 1), new(440, 300), 170).Object.Add<Button>();
        // Hidden from the start; the shelf shows it when it is full.
        ok.Object.Active = false;
        var shelf = board.Object.Add(new Shelf { Canvas = canvas, Ok = ok });
        string[] things = ["SmallStar", "SmallHeart", "SmallBubble"];
        // The things hang under the screen, not the board, at heights 190, 20 and -150. The list
        // must be filled before the shelf's OnStarted, which goes through it once.
        for (int i = 0; i < things.Length; i++)
            shelf.Things.Add(Clay(things[i], screen, things[i], new(0, 0.5f), new(130, 190 - i * 170), 140).Box);
    }

    Drawer BuildDrawer()
    {
        var panel = Panel("Places", screen, new(1, 0.5f), new(-150, 30), new(270, 520));
        string[] places = ["Left", "Middle", "Right", "Big"];
        for (int i = 0; i < places.Length; i++)
        {
            // A variable of its own for each pass; a handler that captured i would see its final
            // value, 4.
            string place = places[i];
            var button = Clay(place, panel.Transform, "ButtonWide", new(0.5f, 1), new(0, -90 - i * 112), 100);
            Label(button.Transform, place, 34, 0xffffff);
            CommonUtility.AddUIButtonListener(button.Object.Add<Button>(), () =>
            {
                // Position and scale are moved apart from each other. The name must be one
                // captured in ShowAnimal, or the lookup has no scale to give.
                animal.Transform.LocalMove(place);
                animal.Transform.ScaleTo(animal.Transform.GetLocalTransformInformation(place)!.localScale, 0.3f);
            });
        }
        // Added after the panel is placed, since the drawer takes its present place as the one in
        // view.
        return panel.Object.Add<Drawer>();
    }

    /// <summary>
    /// Builds the windows from the top one down, so that the lower one's button has something to
    /// open. The first pass makes Second, shifted and without a button; the next makes First,
    /// centred, with a button that opens Second. First is returned.
    /// </summary>
    PlayWindow BuildWindow()
    {
        PlayWindow? upper = null;
        foreach (var (name, text) in new[] { ("Second", "And another one on top.\nEscape closes the top one first."), ("First", "A window.\nEscape closes it.") })
        {
            var panel = Panel(name, screen, new(0.5f), upper == null ? new(60, -40) : default, new(760, 520));
            // Placing it replaces the fill that Flat.Label has set, which leaves room below for
            // the button.
            Label(panel.Transform, text, 46).Box.Place(new(0.5f), new(0, 70), new(640, 260));
            var window = panel.Object.Add<PlayWindow>();
            if (upper is { } next)
            {
                var more = Clay("More", panel.Transform, "Play", new(0.5f, 0), new(0, 120), 150);
                CommonUtility.AddUIButtonListener(more.Object.Add<Button>(), next.OpenOnTop);
            }
            panel.Object.Active = false;
            upper = window;
        }
        return upper!;
    }

    /// <summary>
    /// The place runs from -2 to 2 and sets both position and delay: -2 stands at x -400 and pops
    /// up at once, 2 stands at 400 and waits 0.4 seconds.
    /// </summary>
    void AddButton(string name, string picture, int place, Action action, string text = "")
    {
        var face = Clay(name, screen, picture, new(0.5f, 0), new(place * 200, 125), 170);
        if (text != "") Label(face.Transform, text, 64, 0xffffff);
        CommonUtility.AddUIButtonListener(face.Object.Add<Button>(), action);
        CommonUtility.TweenBigShow(face.Transform, 0.4f, Ease.OutBack, delay: 0.1f * (place + 2));
    }

    // ---- pieces ----

    /// <summary>The lawn is the top of a wide, flat ball.</summary>
    static Vector3 OnLawn(float x, float z) => new(x, 6 * MathF.Sqrt(1 - x * x / 484 - (z - 1) * (z - 1) / 72) - 6, z);

    /// <summary>
    /// Copies a model under the land; place and turn are local to it. A model that can't be loaded
    /// ends in an exception here.
    /// </summary>
    SceneObject Put(string model, Vector3 place, float turn = 0)
    {
        var thing = Resources.Load<SceneObject>("models/" + model)!.Copy(land);
        thing.Transform.LocalPosition = place;
        thing.Transform.LocalEuler = new(0, turn, 0);
        return thing;
    }

    static Sprite? Picture(string name) => Resources.Load<Sprite>("pictures/" + name);

    /// <summary>
    /// Keeps the picture's proportions: one of 200 by 100 at height 170 becomes 340 wide. The 1
    /// guards the division against a picture of no height.
    /// </summary>
    static Image Clay(string name, Transform parent, string picture, Vector2 anchor, Vector2 position, float height)
    {
        var image = new SceneObject(name, parent).Add(new Image { Sprite = Picture(picture) });
        var shape = image.NativeSize;
        image.IsRound = shape.X == shape.Y; // all buttons but the wide ones
        image.Box.Place(anchor, position, new(height * shape.X / MathF.Max(1, shape.Y), height));
        return image;
    }

    static Image Panel(string name, Transform parent, Vector2 anchor, Vector2 position, Vector2 size)
    {
        var panel = Clay(name, parent, "Panel", anchor, position, size.Y);
        panel.Kind = ImageKind.Sliced;
        // Replaces the width that Clay took from the picture's proportions.
        panel.Box.SizeDelta = size;
        return panel;
    }

    static RichTextLabel Label(Transform parent, string text, float size, int color = 0x6b4226)
    {
        var label = Flat.Label(parent, text, size, color);
        label.Bold = true;
        return label;
    }
}
