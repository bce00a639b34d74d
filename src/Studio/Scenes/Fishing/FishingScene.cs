/*
 * Gives the game's scenes their common building blocks. Child makes objects below a parent, and
 * Mark makes them at the top of the scene. View is a Mark turned towards a point, and Camera is a
 * View with a camera on it. The others add colliders, animators, sparks, hints and pictures, and
 * those that use pictures or models expect them in the content already.
 */
namespace Studio.Fishing;

/// <summary>What both scenes of the game are built with.</summary>
abstract class FishingScene : SceneDesign
{
    /// <summary>Only the camera for held things draws these, over everything else.</summary>
    protected const int Held = Gofishing.FishBoardDrag.HeldLayer;

    protected T Asset<T>(string path) where T : EngineObject => Content.Get<T>(path);

    /// <summary>
    /// Place, turn and size are relative to the parent, and the size is the same on all axes.
    /// </summary>
    protected static SceneObject Child(string name, Transform parent, Vector3 place = default, Vector3 turn = default, float size = 1)
    {
        var thing = new SceneObject(name, parent);
        thing.Transform.LocalPosition = place;
        thing.Transform.LocalEuler = turn;
        thing.Transform.LocalScale = new(size);
        return thing;
    }

    /// <summary>A place that the game asks for by its name.</summary>
    protected Transform Mark(string name, Vector3 place, Vector3 turn = default, float size = 1)
    {
        var mark = Root(name).Transform;
        mark.LocalPosition = place;
        mark.LocalEuler = turn;
        mark.LocalScale = new(size);
        return mark;
    }

    /// <summary>A camera's place, as a mark.</summary>
    protected Transform View(string name, Vector3 from, Vector3 to)
    {
        // Mark's own turn is replaced by the look towards the target, so from and to must not be
        // the same point.
        var mark = Mark(name, from);
        mark.LocalRotation = Quaternion.Looking(to - from, Vector3.UnitY);
        return mark;
    }

    /// <summary>
    /// Pass isMain as false for a further camera, so that only one bears the main tag.
    /// </summary>
    protected Camera Camera(string name, Vector3 from, Vector3 to, float fieldOfView, bool isMain = true)
    {
        var camera = View(name, from, to).Object.Add(new Camera
        {
            FieldOfView = fieldOfView, Near = 0.05f, Far = 80, Clear = CameraClear.Sky,
        });
        if (isMain) camera.Object.Tag = Engine.Camera.MainTag;
        return camera;
    }

    /// <summary>
    /// Size and center are in the thing's own space, so its scale acts on them too.
    /// </summary>
    protected static BoxCollider Block(SceneObject thing, Vector3 size, Vector3 center = default, bool isTrigger = false)
    {
        var box = thing.Add(new BoxCollider { Size = size, Center = center, IsTrigger = isTrigger });
        return box;
    }

    protected SceneObject Animated(
        string model, Transform parent, RuntimeAnimatorController controller,
        Vector3 place = default, float size = 1, float turn = 0, bool isFar = false)
    {
        var thing = Put(model, parent, place, size, turn, isFar);
        // An animator that the model already has is used again, so there is never a second one
        // beside it.
        thing.GetOrAdd<Animator>().Controller = controller;
        return thing;
    }

    /// <summary>Small pictures that fly about.</summary>
    protected ParticleSystem Sparks(
        string name, Transform parent, string picture, Vector3 place, float size, float speed, Vector3 pull, int burst = 0, float rate = 0) =>
        Content.AddEffect(name, parent, picture, new()
        {
            Rate = rate, Loop = rate > 0, Bursts = burst > 0 ? [new(0, burst)] : [], Duration = 1,
            Shape = ParticleShape.Cone, ConeAngle = 40, ShapeSize = new(size * 1.5f), Life = new(0.5f, 0.9f), Speed = new(speed * 0.6f, speed),
            Size = new(size * 0.6f, size), Angle = new(0, 360), Spin = new(-180, 180), Pull = pull,
        }, place);

    /// <summary>Whatever is touched giggles and wobbles.</summary>
    protected static void AddTickle(SceneObject thing, SceneObject shape, Vector3 middle, float radius, float height = 0.7f)
    {
        // The collider sits on the thing and the wobble moves the shape, so with two separate
        // objects the touch area stays steady. As a trigger it blocks nothing.
        thing.Add(new CapsuleCollider { Center = middle, Radius = radius, Height = height, IsTrigger = true });
        thing.Add(new Zorbly.Fishing.Wobbling { Shape = shape.Transform, Giggle = Zorbly.Fishing.Sounds.Giggle });
    }

    /// <summary>A finger that points at its zero.</summary>
    protected SceneObject Finger(string name, bool isTapping)
    {
        // Three objects deep: the outer one is placed by the caller, Held carries HintHand, and
        // Hand carries the picture and the tapping.
        var finger = Root(name);
        var held = Child("Held", finger.Transform);
        held.Add<Zorbly.Fishing.HintHand>();
        // The picture hangs 1.5 lower, which brings the fingertip, and not the picture's middle,
        // to zero.
        var hand = Child("Hand", held.Transform, new(0, -1.5f, 0)).Add(new SpriteRenderer
        {
            Sprite = Asset<Sprite>("pictures/Hand"), SortingOrder = 50,
        });
        if (isTapping)
        {
            // Shrinks towards 0.8 in 0.35 seconds and back again, over and over.
            hand.Object.Add(new TweenAnimation
            {
                PlaysAtStart = true,
                Steps = [new() { Kind = TweenKind.Scale, End = new(0.8f), Seconds = 0.35f, Times = -1, IsYoyo = true, Ease = Ease.InOutSine }],
            });
        }
        // Starts hidden; the caller has to switch it on.
        finger.Active = false;
        return finger;
    }

    /// <summary>A picture of its own shape on a screen, so many units high.</summary>
    protected Image Picture(string name, string picture, Transform parent, Vector2 anchor, Vector2 position, float height)
    {
        // Calls the overload without a name, then names the object, so that it can be found by
        // that name.
        var image = Picture(picture, parent, anchor, position, height);
        image.Object.Name = name;
        return image;
    }
}
