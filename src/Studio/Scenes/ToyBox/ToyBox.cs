/*
 * Builds one template scene in code and adds it to the pack. All objects are put below the scene
 * transform, and what one step returns feeds the next: the camera and the locomotive go to the
 * friends, whose animators go to the surprise, where one timeline moves lid, star, sounds and
 * friends together. The template is added only after the last step, when it is complete. Put,
 * Plant, Shade and Line are the small tools the steps share.
 */
using Lumetto.CodingTools;
using Lumetto.PathCreator;
using Lumetto.Yiro;
using Lumetto.Zorbly.X;

namespace Studio;

/// <summary>
/// A play mat that shows what scenes can be given without a line of script: a train on its way, friends who look, a
/// surprise that waits for a tap, a button pressed by key frames, and a conversation.
/// </summary>
sealed class ToyBox(Pack pack)
{
    /// <summary>How far from a corner to the next a bend reaches, for a quarter of a round.</summary>
    const float bend = 0.5523f;

    readonly Transform scene = SceneObject.NewTemplate("ToyBox").Transform;

    /// <summary>Adds the template toybox/ToyBox.</summary>
    public void Build()
    {
        var camera = AddCamera();
        AddLand();
        // The train has to come before the friends, because the locomotive it returns is what they
        // look at.
        var engine = AddTrain();
        AddSurprise(AddFriend("Rabbit", -1.9f, engine, camera), AddFriend("Hippo", 1.9f, engine, camera));
        AddButton();
        AddFinch();
        pack.Add("toybox/ToyBox", scene.Object);
    }

    Camera AddCamera()
    {
        var camera = new SceneObject("Camera", scene) { Tag = Camera.MainTag }.Add<Camera>();
        camera.Object.Add<AudioListener>();
        camera.FieldOfView = 30;
        camera.Object.Add<FitView>().Aspect = 1.65f;
        camera.Transform.LocalPosition = new(0, 5, -13.4f);
        // Tilted down by 17.2 degrees from a height of 5, the camera looks at the ground about 16
        // units ahead, near z = 2.7, behind the toys.
        camera.Transform.LocalEuler = new(17.2f, 0, 0);
        return camera;
    }

    void AddLand()
    {
        var sky = new SceneObject("Sky", scene).Add<SpriteRenderer>();
        sky.Sprite = pack.Get<Sprite>("pictures/Sky");
        // The low order draws the sky before the other sprites, such as shadows and stars, so that
        // it cannot cover them.
        sky.SortingOrder = -10;
        sky.Transform.LocalPosition = new(0, 7, 60);
        sky.Transform.LocalScale = new(3000, 27, 1);
        // The land is lowered by 0.3 so that the play mat lies above it at 0. Plant takes off the
        // same 0.3, and the two must be changed together.
        foreach (string ground in (string[])["Lawn", "FarHills"]) Put(ground, new(0, -0.3f, 0), HomeLand.Size);
        Plant("Tree", -6.3f, 5, 1.5f);
        Plant("Pine", -3.9f, 6, 1.3f);
        Plant("Flower", -1.7f, 5.2f, 1);
        Plant("Bush", 2.4f, 5.6f, 1);
        Plant("Pine", 4.4f, 6, 1.4f);
        Plant("Tree", 6.1f, 4.8f, 1.4f);
        foreach (var (x, y) in ((float, float)[])[(-5, 5.8f), (6, 6.6f)]) Put("Cloud", new(x, y, 22), 2);
        Put("PlayMat", default);
    }

    /// <summary>It talks with its pet when it is tapped.</summary>
    void AddFinch()
    {
        // Turned 15 degrees short of facing the viewer squarely, towards the middle of the mat.
        var finch = Put("Finch", new(-3.1f, 0, -0.35f), 0.85f, 165);
        Shade(finch, 2.7f);
        finch.Add(new CapsuleCollider { Center = new(0, 0.9f, 0), Radius = 0.7f, Height = 1.9f });
        new SceneObject("Sounds", scene).Add<XSoundControl>();
        pack.AddDialogue(scene, "ToyBox",
            Line(RoleType.芬克, "Hello there!", "voice/en/home_hello"),
            Line(RoleType.宠物, "Hello. I'm Hedgehog.", "fishing/voice/en/DY16056"),
            Line(RoleType.芬克, "What shall we play today?", "voice/en/home_choose"));
    }

    /// <summary>
    /// Copies the model from the pack, so the same one can be put up several times, each with its
    /// own place, size and turn around the upright axis.
    /// </summary>
    SceneObject Put(string model, Vector3 place, float scale = 1, float turn = 0)
    {
        var copy = pack.Get<SceneObject>("models/" + model).Copy(scene);
        copy.Transform.LocalPosition = place;
        copy.Transform.LocalScale = new(scale);
        copy.Transform.LocalEuler = new(0, turn, 0);
        return copy;
    }

    void Plant(string model, float x, float z, float size) => Put(model, HomeLand.Ground(x, z).Place - new Vector3(0, 0.3f, 0), size, 180);

    /// <summary>
    /// The shadow is a child of the thing, so its size is multiplied by the thing's scale: 2.7
    /// below the finch at 0.85 comes to about 2.3. It lies 0.03 up so as not to sink into the mat.
    /// </summary>
    void Shade(SceneObject thing, float size)
    {
        var shadow = new SceneObject("Shadow", thing.Transform).Add<SpriteRenderer>();
        shadow.Sprite = pack.Get<Sprite>("pictures/Shadow");
        shadow.Transform.LocalPosition = new(0, 0.03f, 0);
        shadow.Transform.LocalEuler = new(90, 0, 0);
        shadow.Transform.LocalScale = new(size, size * 0.75f, 1);
    }

    DialogueContent Line(RoleType who, string text, string voice) => new()
    {
        _roleType = who,
        _textContent = text,
        _audioClip = pack.Get<AudioClip>("sound/" + voice),
        _speakActionName = "talk",
    };

    Transform AddTrain()
    {
        // Four curved quarters make the closed oval. The loop sets five points, the fifth falling
        // on the first, but only four controls of each kind and four curve marks, because the
        // first point has no curve that ends there and the last none that starts.
        var path = new SceneObject("Rails", scene).Add<CurvePath>();
        for (int i = 0; i <= 4; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var size = ToyBoxModels.Rails;
            var here = new Vector3(cos * size.X, 0.06f, sin * size.Y);
            // The direction of travel at this point, shortened by bend, which is the usual factor
            // for drawing a quarter circle as a cubic curve. At i = 0 the point is (X, 0) and the
            // control lies straight ahead in z.
            var along = new Vector3(-sin * size.X, 0, cos * size.Y) * bend;
            path.points.Add(here);
            if (i > 0) path.endControlPoints.Add(here - along);
            if (i == 4) break;
            path.startControlPoints.Add(here + along);
            path.isBezier.Add(true);
        }
        // The locomotive is last because later parts start further along the path, at 0.55, 0.602
        // and 0.654. All have the same speed, so the gaps stay as they are.
        string[] parts = ["Wagon", "Wagon", "Locomotive"];
        Transform last = scene;
        for (int i = 0; i < parts.Length; i++)
        {
            // The first point is only a place to begin with; the animator moves the part along the
            // path. After the loop last is the locomotive, which the method returns.
            last = Put(parts[i], path.points[0], 0.42f).Transform;
            path.Add(new CurvePathAnimator
            {
                animateObject = last,
                animateMode = CurvePathAnimator.AnimateMode.loop,
                orientationMode = CurvePathAnimator.OrientationMode.lookForward,
                animationSpeed = 0.08f,
                percent = 0.55f + i * 0.052f,
                playOnAwake = true,
            });
        }
        return last;
    }

    Animator AddFriend(string name, float x, Transform engine, Camera camera)
    {
        var friend = Put(name, new(x, 0, 0.5f), 0.8f, 180);
        Shade(friend, 2.7f);
        // The head is found by its path in the model, so a model without these names has nothing
        // to turn. The target is the moving locomotive.
        friend.Add(new LookToTarget2
        {
            Pivot = friend.Transform.Find("Root/Body/Head"),
            Root = friend.Transform,
            TargetType = LookToTarget2.TargetMode.Object,
            Target = engine,
            MouseCamera = camera,
            RotateSpeed = 0.12f,
            MaxHorizontalAngle = 150,
            MaxVerticalAngle = 80,
            MaxDistance = 30,
        });
        return friend.Get<Animator>()!;
    }

    void AddSurprise(params Animator[] friends)
    {
        var box = Put("SurpriseBox", new(0, 0, -0.2f), 1, 180);
        Shade(box, 3);
        box.Add(new BoxCollider { Center = new(0, 0.8f, 0), Size = new(1.8f, 1.8f, 1.5f) });
        var star = pack.Get<SceneObject>("models/Star").Copy(box.Transform);
        // Place and scale equal the star's first keys in the timeline, so it lies in the box
        // before and after the show.
        star.Transform.LocalPosition = new(0, 0.5f, 0);
        star.Transform.LocalScale = new(0.6f);
        var stars = Stars(box.Transform);
        // It stays silent at the start, for the timeline below decides when it sounds.
        var voice = box.Add(new AudioSource { PlayOnStart = false });

        // The surprise springs out at pop and all is over at end, in seconds. Most later keys are
        // counted from these two, so a change moves them together.
        const float pop = 2.4f, end = 6.4f;
        // First the box rocks and the lid lifts by 28 degrees for a peep, shut again at 1.7. At
        // 2.4 the lid flies open and the star rises; it is back at 5.8, before the lid closes at
        // 6.1. The box keeps 180 in all its keys because they replace the turn given to Put. Until
        // covers the stretch from 0 to pop, before the surprise.
        var show = new TimelineDesign("ToyBox")
            .Turn(box.Transform.Find("Root/Lid")!, (0.3f, 0, 0, 0), (0.7f, -28, 0, 0), (1.4f, -28, 0, 0), (1.7f, 0, 0, 0),
                (pop, 0, 0, 0), (pop + 0.2f, -115, 0, 0), (end - 0.8f, -115, 0, 0), (end - 0.3f, 0, 0, 0))
            .Turn(box.Transform, (0, 0, 180, 0), (0.15f, 0, 180, 4), (0.3f, 0, 180, -4), (0.45f, 0, 180, 0))
            .Move(star.Transform, (0.3f, 0, 0.5f, 0), (0.7f, 0, 0.78f, 0), (1.4f, 0, 0.78f, 0), (1.7f, 0, 0.5f, 0),
                (pop, 0, 0.5f, 0), (pop + 0.35f, 0, 2.5f, 0), (end - 1.2f, 0, 2.3f, 0), (end - 0.6f, 0, 0.5f, 0))
            .Scale(star.Transform, (pop, 0.6f, 0.6f, 0.6f), (pop + 0.35f, 1, 1, 1), (end - 1.2f, 1, 1, 1), (end - 0.6f, 0.6f, 0.6f, 0.6f))
            .Show(stars, (pop + 0.2f, end - 1))
            .Sound(voice, (pop, pack.Get<AudioClip>("sound/effects/boing")), (pop + 0.5f, pack.Get<AudioClip>("sound/effects/cheer")))
            .Until(box, 0, pop);
        // The friends cheer from 2.7, just after the lid has opened, and are calm again at 5,
        // before the star sinks back.
        foreach (var friend in friends) show.State(friend, (0, "idle"), (pop + 0.3f, "happy"), (end - 1.4f, "idle"));
        show.AddTo(box, pack, TimelineWrap.Loop);
    }

    SceneObject Stars(Transform box)
    {
        var stars = new SceneObject("Stars", box);
        stars.Transform.LocalPosition = new(0, 1.8f, 0);
        // With 26 a second that live 1 to 1.5 seconds, about 26 to 39 stars are in the air at
        // once. They are thrown up and drawn down again by the pull.
        stars.Add(new ParticleSystem
        {
            Sprite = pack.Get<Sprite>("pictures/SmallStar"),
            SortingOrder = 5,
            Rate = 26,
            Shape = ParticleShape.Cone,
            ConeAngle = 50,
            Speed = new(2.5f, 4),
            Pull = new(0, -4, 0),
            Life = new(1, 1.5f),
            Size = new(0.15f, 0.35f),
            Spin = new(-200, 200),
        });
        return stars;
    }

    void AddButton()
    {
        var button = Put("BigButton", new(3.1f, 0, -0.75f), 0.9f, 180);
        Shade(button, 3.4f);
        button.Add(new BoxCollider { Center = new(0, 0.45f, 0), Size = new(2, 1.2f, 2) });
        var press = button.Transform.Find("Root/Cap")!.Object.Add<SimpleAnimation>();
        // The values are text with the three axes between bars, and may reckon with the names in
        // varList. With rest at 0.3 the cap goes down to 0.06, springs up to 0.36 and ends at 0.3.
        press.Data = new()
        {
            name = "press",
            length = 0.5f,
            varList = [new() { key = "rest", value = 0.3f }, new() { key = "@toot", value = 3 }],
            frames =
            [
                new() { Items = [Frame(0, "0|rest|0"), Frame(3, "0|rest-0.24|0"), Frame(7, "0|rest+0.06|0"), Frame(11, "0|rest|0")] },
                new()
                {
                    propName = SimpleAnimationProps.Scale,
                    Items = [Frame(0, "1|1|1"), Frame(3, "1.1|0.8|1.1"), Frame(7, "0.95|1.08|0.95"), Frame(11, "1|1|1")],
                },
            ],
        };
    }

    /// <summary>
    /// Keeps the value as raw text, so that a sum such as rest-0.24 is worked out by the animation
    /// and not here.
    /// </summary>
    static SimpleAnimationFrame Frame(int index, string value) => new() { frameIndex = index, rawValue = value };
}
