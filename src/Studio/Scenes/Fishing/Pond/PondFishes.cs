/*
 * Turns the game's list of fish into templates stored under "pond/" and hands them on as one
 * table. Make assembles each fish: the root carries movement, collider and agent, a smaller body
 * below it carries the model and the bar, and Child, Rings, Struggle, Splash and Bar supply the
 * pieces. What hangs from the body shares its scale, while what hangs from the root does not, so
 * sizes are worked out differently for the two. The coarse models, motions, effects and pictures
 * must be obtainable from the pack first.
 */
using Gofishing;

namespace Studio.Fishing;

/// <summary>The pond's fish with all that the game asks of them: a body that dives, a mouth for the line, and the water they throw about.</summary>
static class PondFishes
{
    /// <summary>Until it bites, a fish is so much smaller than on the hook, and only its back is out of the water.</summary>
    const float calm = 0.74f, depth = 0.14f;

    /// <summary>How high a fish clears the planks of the jetty, however it wriggles.</summary>
    const float planks = 0.4f;

    /// <summary>
    /// The table keeps the order of FishingGame.Fish.
    /// </summary>
    public static void Add(Pack pack, Action<Pack, SceneObject[]> addTable) =>
        addTable(pack, [.. FishingGame.Fish.Select(fish => Make(pack, fish.Kind, fish.Model, fish.Size))]);

    static SceneObject Make(Pack pack, FishType kind, string model, float size)
    {
        var fish = SceneObject.NewTemplate("Pond" + model);
        var body = Child("身体", fish.Transform, new(0, 0.08f, 0)).Transform;
        // The scale sits on the body and not on the model, whose own scale is its size; a fish of
        // size 1 thus starts at 0.74, and the body can grow without touching that size.
        body.LocalScale = new(calm);
        var shape = pack.Get<SceneObject>("models/coarse/" + model).Copy(body);
        shape.Transform.LocalScale = new(size);
        // This is measured inside the scaled body: at the calm scale the model's origin lies at
        // 0.08 - 0.14 * 0.74, about -0.02.
        shape.Transform.LocalPosition = new(0, -depth, 0);
        shape.Get<Animator>()!.Controller = pack.PondFish(model, motion => pack.Get<AnimationClip>($"motions/{model}/{motion}"));
        shape.Add<FishOutside>();
        Child("感叹号", body, new(0, size * 0.9f, 0));

        var near = Child("反应点", fish.Transform);
        Splash(pack, "Friends", near.Transform, "SmallStar", 0.15f, 10, 0);

        // OverWood undoes the model's sinking and adds the reach of its lowest point. With size 1
        // and a mesh that goes down to -0.5 it is 0.4 + 0.14 + 0.5 = 1.04; a body at that height
        // and at full scale has its lowest point at 0.4.
        var moving = fish.Add(new FishMoving
        {
            fishtype = kind, swimmingEffect = Rings(pack, fish.Transform, size),
            Rise = depth + 0.12f, OverWood = planks + depth - size * shape.GetInChildren<SkinnedMeshRenderer>()!.Mesh!.Low.Y,
            struggleEffect = Struggle(pack, fish.Transform, size),
            feedbackEffect = Splash(pack, "Escape", fish.Transform, "SmallBubble", 0.22f, 16, 0).Object,
            jumpEffect = [Splash(pack, "Leap", fish.Transform, "Drop", 0.14f, 14, 0).Object],
        });
        // These three are made to play on start, so they are switched off here and begin when they
        // are activated.
        foreach (var hidden in (SceneObject[])[moving.struggleEffect!, moving.feedbackEffect!, moving.jumpEffect[0]]) hidden.Active = false;

        // The line goes where its head goes.
        var head = shape.Transform.Find("Root/Body")!;
        // The mouth's place is local to the head, so it fits a new child of the same head. The
        // hook point then follows the head, not any motion of the mouth itself.
        moving.fishMouth = Child("Hooked", head, head.Find("Mouth")!.LocalPosition).Transform;
        var glitter = Splash(pack, "Glitter", moving.fishMouth, "SmallStar", 0.14f, 0, 12);
        // These settings replace what Splash has just set, so they must come after it: no start by
        // itself, a wider source, and no pull, so that the stars do not fall.
        glitter.PlayOnStart = false;
        glitter.ShapeSize = new(0.45f);
        glitter.Pull = default;
        glitter.Transform.LocalPosition = new(0, 0.1f, -0.8f);
        moving.reactionObj = Bar(pack, body, size);

        fish.Add(new CapsuleCollider { Direction = 2, Center = new(0, -0.4f, 0), Radius = 0.3f, Height = 1.2f, IsTrigger = true }); // under water, or it would take taps on what lies behind it
        fish.Add<Body>().IsKinematic = true;
        fish.Add(new GroundAgent { Speed = 1.85f, Acceleration = 10, Radius = 0.2f, TurnSpeed = 130 });
        // Switched off before it is stored, so the template itself does not swim about.
        fish.Active = false;
        return pack.Add("pond/" + model, fish);
    }

    static SceneObject Child(string name, Transform parent, Vector3 place = default)
    {
        var child = new SceneObject(name, parent);
        child.Transform.LocalPosition = place;
        return child;
    }

    /// <summary>Circles on the water around a swimming fish.</summary>
    static SceneObject Rings(Pack pack, Transform fish, float size)
    {
        var rings = pack.Get<SceneObject>("models/Ripple").Copy(fish);
        rings.Transform.LocalPosition = new(0, 0.02f, 0);
        // The rings hang from the root and miss the body's scale, so calm is multiplied in here to
        // fit the fish before it bites.
        rings.Transform.LocalScale = new Vector3(0.85f, 0.25f, 1.6f) * (size * calm);
        return rings;
    }

    /// <summary>Foam all around the fish on the hook.</summary>
    static SceneObject Struggle(Pack pack, Transform fish, float size)
    {
        var spray = Splash(pack, "Struggle", fish, "Drop", 0.13f, 0, 26).Object;
        // The foam is a child of the spray, so switching the spray on or off takes the foam along.
        // Its size leaves calm out, unlike the rings.
        var foam = pack.Get<SceneObject>("models/Rings").Copy(spray.Transform);
        foam.Transform.LocalPosition = new(0, -0.07f, 0);
        foam.Transform.LocalScale = new Vector3(2.4f, 0.6f, 2.4f) * size;
        return spray;
    }

    /// <summary>
    /// A burst with rate 0 fires once and does not loop; a rate with burst 0 streams on. The name
    /// matters too: "Friends" is the one that does not play on start.
    /// </summary>
    static ParticleSystem Splash(Pack pack, string name, Transform parent, string picture, float size, int burst, float rate) =>
        pack.AddEffect(name, parent, picture, new()
        {
            Rate = rate, Loop = rate > 0, Bursts = burst > 0 ? [new(0, burst)] : [], Duration = 1, PlayOnStart = name != "Friends",
            Shape = ParticleShape.Cone, ConeAngle = 38, ShapeSize = new(0.35f), Life = new(0.4f, 0.8f), Speed = new(1.1f, 2.2f),
            Size = new(size * 0.6f, size), Angle = new(0, 360), Pull = new(0, -4.4f, 0), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.2f),
        }, new(0, 0.1f, 0));

    /// <summary>How long it can still be held.</summary>
    static SceneObject Bar(Pack pack, Transform body, float size)
    {
        var bar = Child("反应条", body, new(0, size * 1.2f, 0));
        Strip("Ground", "White", new(0.36f, 0.24f, 0.16f), 190, 38);
        // It is 12 smaller each way than the ground strip, which leaves an edge of 6 all around.
        // Filled lets it be shown in part as the time runs down.
        Strip("Left", "TimeBar", Color.White, 178, 26).Kind = ImageKind.Filled;
        bar.Active = false;
        return bar;

        // The name decides the order of drawing: "Left" gets 2 and lies over the ground strip with
        // 1, so renaming it would lose that.
        Image Strip(string name, string picture, Color color, float width, float height)
        {
            var sheet = SceneObject.NewTemplate(name, isRect: true);
            sheet.Transform.SetParent(bar.Transform, keepWorldPlace: false);
            var canvas = sheet.Add(new Canvas
            {
                Place = CanvasPlace.World, TakesPointers = false, SortingOrder = name == "Left" ? 2 : 1,
            });
            // Brings the canvas from picture units to the scene: 190 wide becomes about 0.89,
            // before the body's scale.
            canvas.Transform.LocalScale = new(0.0047f);
            canvas.Transform.LocalEuler = new(-24, 180, 0);
            ((RectTransform)canvas.Transform).SizeDelta = new(width, height);
            var strip = new SceneObject("Strip", canvas.Transform).Add(new Image
            {
                Sprite = pack.Get<Sprite>("pictures/" + picture), Color = color, TakesPointers = false,
            });
            strip.Box.Fill();
            return strip;
        }
    }
}
