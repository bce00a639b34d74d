/*
 * Fills the pack with the templates that the game's fish are copied from. AddAll stores the shared
 * clay material first, since Model fetches it for the fish it dresses, and then goes through the
 * forms. A School form gives three templates: the swimming fish, one for the choice and one for
 * the result. A Hunters form gives a fish without a collider and, apart from it, a shadow that
 * carries the colliders. In a template the front lies towards negative Z, because Model gives the
 * copied model a half turn, so mouths have a negative Z and wakes a positive one.
 */
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>
/// All fish of the game as templates: the child's, the computer's with what touches on the plane of the child's fish,
/// and those on the screens. Models face the child; a fish's root turns them.
/// </summary>
static class FishTemplates
{
    const int uiLayer = Layers.Ui;

    /// <summary>How much of the child's fish others touch. A brush with a fin or the tail is no touch.</summary>
    const float childTouch = 0.6f;

    /// <summary>
    /// By level, the smallest first: how much of a computer fish the child's fish touches. Small ones are caught in passing, large
    /// ones are as large as they look.
    /// </summary>
    static readonly float[] touches = [3.5f, 2.5f, 0.95f, 0.95f, 0.95f];

    /// <summary>By level: from how far away it sees the child's fish, as a part of its size.</summary>
    static readonly float[] sights = [0.8f, 1, 1.7f, 1.7f, 1.4f];

    /// <summary>
    /// The shader, the looks, the pictures and the models have to be in the pack before this runs,
    /// because the builders fetch them by name at once. Swimming fish of both groups are stored
    /// under "fish/", so a name may not occur in School and in Hunters at the same time.
    /// </summary>
    public static void AddAll(Pack pack)
    {
        var skin = new Material(pack.Get<Shader>("shaders/FishClay")) { MainTexture = pack.Get<Sprite>("looks/Plain").Texture };
        // Has to come before the loops: Model asks for "FishClay" while the templates are being
        // built.
        pack.Add("FishClay", skin);
        for (int i = 0; i < School.Forms.Length; i++)
        {
            string name = School.Forms[i].Name;
            pack.Add("fish/" + name, Player(pack, School.Forms[i]));
            pack.Add("choice/" + name, Choice(pack, name));
            pack.Add("result/" + name, Result(pack, name));
        }
        // The index is the level, and Shadow looks up touches and sights with it. A sixth form
        // without a sixth entry in both arrays would end in an exception here.
        for (int level = 0; level < Hunters.Forms.Length; level++)
        {
            var form = Hunters.Forms[level];
            pack.Add("fish/" + form.Name, Hunter(pack, form));
            pack.Add("shadow/" + form.Name, Shadow(form, level));
        }
    }

    // ---- the child's ----

    static SceneObject Player(Pack pack, FishForm form)
    {
        var thing = SceneObject.NewTemplate(form.Name);
        thing.Layer = ShadowTrigger.PlayerLayer;
        thing.Add<Body>().IsKinematic = true;
        // With a share of 0.6 the capsule gets a radius of 0.48 times Size.Y and a length of 1.2
        // times Size.Z, while the body is about twice Size.Z long. Nose and tail therefore stick
        // out of it.
        AddTouch(thing, form, childTouch);
        var fish = thing.Add(new PlayerFish { VerticalMaxAngle = 26 }); // its face is always seen

        // Sway and Belly stand between the root and the model, so that turning or scaling one of
        // them leaves the capsule, the mouth and the effects alone, which hang at the root.
        var sway = new SceneObject("Sway", thing.Transform).Transform;
        sway.Object.Add<Foremost>();
        var belly = new SceneObject("Belly", sway);
        belly.Add<PlayerFishDoSize>();
        Model(pack, form.Name, belly.Transform, pack.Add($"animators/{form.Name}/sea", FishMotions.Player(pack, form.Name))).Add<FishAni>();
        // Size counts from the middle outwards, so 0.95 of Size.Z is just short of the tip of the
        // nose: a Size.Z of 1 puts the mouth at -0.95.
        fish.mouth = Point("Mouth", thing.Transform, 0, -0.08f, -form.Size.Z * 0.95f);

        // The bubble around a fish that shows itself hangs at the first child of the first child.
        var effects = new SceneObject("Effects", thing.Transform).Transform;
        effects.Object.Add<Foremost>();
        Point("Middle", Point("Bubble", effects, 0, 0, 0), 0, 0, -0.05f);
        // Made after Bubble, which must remain the first child of Effects because it is found by
        // its position.
        var shine = pack.AddEffect("Shine", effects, "Spark", new()
        {
            Rate = 26, Size = new(0.22f, 0.5f), Life = new(0.4f, 0.9f), SortingOrder = 4,
            StartColor = new(Color.Hex(0xfff2a0), Color.White), Shape = ParticleShape.Circle, ShapeSize = new(1.1f),
            Speed = new(0.3f, 1), Duration = 1.6f, Loop = false, InWorld = false,
        });
        fish.showEffect = shine.Object;
        fish.showEffect.Active = false;
        // Outlasts the effect: sparks come for 1.6 and live for 0.9 at most, which makes 2.5, so a
        // delay of 2.6 cuts none of them off.
        shine.Object.Add<DelayHide>().delayHideDuration = 2.6f;

        fish.evolutionEffect = pack.AddBurst("Evolution", effects, "Spark", 34, new()
        {
            Duration = 0.3f, Size = new(0.25f, 0.6f), Speed = new(2, 4.5f), Life = new(0.4f, 0.9f), SortingOrder = 4,
            StartColor = new(Color.Hex(0xffe14a), Color.Hex(0xff9ad0), Color.White),
        });
        fish.eatFishEffect = pack.AddBurst("Yum", Point("Taste", effects, 0, -0.08f, -form.Size.Z * 0.95f), "Water", 7, new()
        {
            Duration = 0.3f, Size = new(0.1f, 0.24f), Speed = new(0.5f, 1.5f), Life = new(0.4f, 0.9f), SortingOrder = 4,
            StartColor = new(Color.White),
        });

        var stream = pack.AddEffect("Stream", effects, "Water", new()
        {
            Rate = 12, Size = new(0.05f, 0.15f), SortingOrder = 4, StartColor = new(Color.White), ShapeSize = new(0.1f),
            Speed = new(0, 0.2f), Pull = new(0, 0.5f, 0), Life = new(0.5f, 1),
        });
        // At the tail, opposite the mouth, so that the bubbles are left behind by a fish that
        // swims forward.
        stream.Transform.LocalPosition = new(0, 0, form.Size.Z * 0.9f);
        fish.moveEffect = stream.Object.Add<DelayHideMoveEffect>();

        var golden = pack.AddEffect("Gold", effects, "Spark", new()
        {
            Rate = 34, Size = new(0.12f, 0.34f), Life = new(0.4f, 0.9f), SortingOrder = 4,
            StartColor = new(Color.Hex(0xffe14a), Color.Hex(0xffb52e)), ShapeSize = new(0.45f), Speed = new(0.1f, 0.5f),
        });
        // Among golden fish, an orange one would be lost without it.
        var halo = new SceneObject("Halo", golden.Transform).Add(new SpriteRenderer
        {
            Sprite = pack.Get<Sprite>("pictures/Glow"), Color = Color.Hex(0xf2fdff, 0.9f), SortingOrder = 3,
        });
        halo.Object.Add<Upright>();
        halo.Object.Add(new Foremost { Depth = -80 }); // behind the child's fish, and before all others
        halo.Transform.LocalScale = new(4.2f * form.Size.Z);
        fish.goldenMoveEffeft = golden.Object;
        // One switch for both: the halo hangs below the sparks and goes on and off with them.
        golden.Object.Active = false;

        var trail = new SceneObject("Trail", effects).Add<TrailRenderer>();
        // Starts within the body, 0.7 of the way to the tail, so the fish covers the blunt, wide
        // beginning. The other end runs out in width and in alpha, so no edge shows there either.
        trail.Transform.LocalPosition = new(0, 0, form.Size.Z * 0.7f);
        trail.StartWidth = 0.62f;
        trail.EndWidth = 0.05f;
        trail.Seconds = 0.45f;
        trail.Step = 0.05f;
        trail.Color = new(Color.White.WithAlpha(0.28f), Color.White.WithAlpha(0));
        fish.trailRenderer = trail;
        return thing;
    }

    // ---- the computer's ----

    static SceneObject Hunter(Pack pack, FishForm form)
    {
        // Gets no collider and no Body here. What touches and senses for this fish is in the
        // template "shadow/" plus the same name, so changes to its reach belong in Shadow.
        var thing = SceneObject.NewTemplate(form.Name);
        var fish = thing.Add<AIFish>();
        thing.Add<Vehicle>();
        thing.Add<MoveWithPath>();
        thing.Add<Escape>();
        thing.Add<GoldenMove>();
        thing.Add<HideMove>();
        thing.Add<RushPursueMove>();
        thing.Add<AlarmMove>();
        thing.Add<GuideMove>();
        thing.Add<BehaviourTree>().Root = FishMind.Make();

        var belly = new SceneObject("Belly", thing.Transform);
        belly.Add<AIFishDoSize>();
        var motions = pack.Add($"animators/{form.Name}/sea", FishMotions.Hunter(pack, form.Name));
        // Among the present forms the limit of 0.8 gives the coarse model to the Fry alone, with
        // its 0.66; the next shortest, the Grouper, has 0.88.
        var model = Model(pack, form.Name, belly.Transform, motions, isFar: form.Size.Z < 0.8f);
        model.Add<FishAni>();
        model.Add<Flat>();
        fish.fishRedLight = model.Add<FishRedLight>();
        fish.skin = model.Get<SkinnedMeshRenderer>();
        fish.mouth = Point("Mouth", thing.Transform, 0, -0.1f, -form.Size.Z * 0.95f);

        // Above its head, and upright however the fish turns.
        var bigger = new SceneObject("Bigger", thing.Transform);
        bigger.Add<Upright>();
        // Size.Y reaches from the middle to the back, so the sign floats 0.62 above the body: for
        // the Giant at 0.74 + 0.62 = 1.36.
        bigger.Transform.LocalPosition = new(0, form.Size.Y + 0.62f, 0);
        var shout = new SceneObject("Shout", bigger.Transform).Add(new SpriteRenderer
        {
            Sprite = pack.Get<Sprite>("pictures/Shout"), SortingOrder = 3,
        });
        shout.Transform.LocalScale = new(0.62f);
        fish.biggerEffect = bigger;
        return thing;
    }

    /// <summary>
    /// Three triggers around one fish: the capsule for touching on the root, and two spheres below
    /// it for danger and for sight. The level must be the index of the form in Hunters.Forms.
    /// </summary>
    static SceneObject Shadow(FishForm form, int level)
    {
        var thing = SceneObject.NewTemplate(form.Name + "Shadow");
        thing.Add<Body>().IsKinematic = true;
        // The Fry, with a share of 3.5, gets a radius of 0.5 * 3.5 * 0.8 = 1.4 around a body only
        // 0.5 high from its middle. The Giant, with 0.95, gets about 0.56 and stays within its
        // outline.
        AddTouch(thing, form, touches[level]);
        thing.Add<ShadowTrigger>();
        // Grows with the length of the fish, from 1.76 for the Fry to 2.22 for the Giant, so the
        // margin before the nose is the same 1.1 for all. The sphere for sight takes its radius
        // straight from the table instead.
        Sphere("Danger", form.Size.Z + 1.1f).Add<DangerTrigger>();
        Sphere("Sense", sights[level]).Add<AISense>();
        return thing;

        SceneObject Sphere(string name, float radius)
        {
            var sphere = new SceneObject(name, thing.Transform);
            sphere.Add<Body>().IsKinematic = true; // its own, so that it isn't taken for the fish itself
            sphere.Add<SphereCollider>().Radius = radius;
            sphere.Get<SphereCollider>()!.IsTrigger = true;
            return sphere;
        }
    }

    // ---- on the screens ----

    static SceneObject Choice(Pack pack, string name)
    {
        var thing = SceneObject.NewTemplate(name);
        thing.Add<FishModle>();
        Model(pack, name, thing.Transform, pack.Add($"animators/{name}/choice", FishMotions.Choice(pack, name)));
        // Comes after Model, because the layer is set on the parts that exist by then; a part
        // added later would keep its own layer.
        return OnScreen(thing);
    }

    static SceneObject Result(Pack pack, string name)
    {
        var thing = SceneObject.NewTemplate(name);
        thing.Add<GameOverFish>();
        Model(pack, name, thing.Transform, pack.Add($"animators/{name}/result", FishMotions.Result(pack, name)));
        // The heights of the crown in ReefScene.BuildResult are worked out with the same 135, so
        // both have to change together.
        thing.Transform.LocalScale = new(135);
        return OnScreen(thing);
    }

    /// <summary>
    /// Changes the given object itself and hands it back, which lets the builders end with it.
    /// </summary>
    public static SceneObject OnScreen(SceneObject thing)
    {
        foreach (var part in thing.WithAllBelow()) part.Layer = uiLayer;
        return thing;
    }

    // ---- parts ----

    static SceneObject Model(Pack pack, string name, Transform parent, RuntimeAnimatorController controller, bool isFar = false)
    {
        // A copy, so that the turn, the material and the controller set below don't reach the
        // model in the pack. The model must bring a skinned renderer and an animator, or the lines
        // below throw.
        var model = pack.Get<SceneObject>((isFar ? "models/coarse/" : "models/") + name).Copy(parent);
        model.Transform.LocalEuler = new(0, 180, 0);
        // The fish share this one material; a change to it, rather than to a renderer, would show
        // on all of them.
        model.Get<SkinnedMeshRenderer>()!.SharedMaterial = pack.Get<Material>("FishClay");
        model.Get<Animator>()!.Controller = controller;
        return model;
    }

    static void AddTouch(SceneObject thing, FishForm form, float share)
    {
        // The capsule lies along Z, from nose to tail. Its height is a full length and therefore
        // doubles Size.Z, while the radius is measured from the middle like Size.Y and does not.
        thing.Add(new CapsuleCollider
        {
            IsTrigger = true, Direction = 2, Radius = form.Size.Y * share * 0.8f, Height = form.Size.Z * 2 * share,
        });
    }

    static Transform Point(string name, Transform parent, float x, float y, float z)
    {
        var point = new SceneObject(name, parent).Transform;
        point.LocalPosition = new(x, y, z);
        return point;
    }
}
