/*
 * Furnishes the land around home and offers the same tools to scenes that add to it. Build lays
 * sky, ground, hills, house and plants below a given transform, and scenes then find them by name.
 * Stand puts a thing on the lawn at the height of the ground, makes known plants touchable and
 * gives it a shadow. Hidden friends and flags are separate calls, so a scene can do without them.
 * Nothing is remembered between calls: all that is made belongs to the scene and parent passed in.
 */
namespace Studio;

/// <summary>The land around home, for all scenes that play there.</summary>
static class HomeWorld
{
    /// <summary>How plants answer a touch: the ball around them, their sound, and how far they lean.</summary>
    static readonly Dictionary<string, Sway> sways = new()
    {
        ["Tree"] = new(1.4f, 0.8f, "pop", 8),
        ["Pine"] = new(1, 0.8f, "footstep", 7),
        ["Bush"] = new(0.4f, 0.6f, "footstep", 5),
        ["Mushroom"] = new(0.5f, 0.5f, "boing", 10),
        ["Fence"] = new(0.4f, 0.7f, "click", 3),
    };

    /// <summary>Above home, the first two before the title.</summary>
    public static readonly Cloud[] Clouds =
    [
        new("Cloud", new(-6.9f, 3.9f, 14), 1.25f), new("CloudSmall", new(7, 4.3f, 13), 1.5f),
        new("Cloud", new(14, 5, 18), 1.3f), new("CloudSmall", new(-15, 5.2f, 17), 1.6f),
    ];

    /// <summary>From the tree to the house, on holidays.</summary>
    public static SceneObject HangFlags(SceneDesign scene, Transform land)
    {
        var flags = scene.Put("LooseFlags", land, new(-0.4f, 2.55f, 3.2f), 1.17f, 180);
        flags.Add<HolidayDress>();
        return flags;
    }

    /// <summary>
    /// Call it once for each land, before anything is looked up there. Object names such as Sky,
    /// Sun, Pond and House serve as paths for the scenes, so renaming a model here breaks those
    /// searches.
    /// </summary>
    public static void Build(SceneDesign scene, Transform land)
    {
        var sky = new SceneObject("Sky", land).Add(new SpriteRenderer
        {
            Sprite = scene.Content.Get<Sprite>("pictures/Sky"), SortingOrder = -10,
        });
        sky.Transform.LocalPosition = new(0, 7, 60);
        sky.Transform.LocalScale = new(3000, 27, 1);
        Answer(scene, scene.Put("Sun", land, new(-11.6f, 4.9f, 26), 1.6f, 180, isFar: true), 1, "sparkle").Turn = new(0, 0, 108);
        // The lawn and the hills are stretched by HomeLand.Size, while road and pond keep their
        // own scale.
        foreach (string ground in (string[])["Lawn", "Hills", "FarHills"]) scene.Put(ground, land, default, HomeLand.Size);
        foreach (string ground in (string[])["Road", "Pond"]) scene.Put(ground, land, default);

        foreach (var (x, z) in ((float, float)[])[(-12.8f, 13), (-5.6f, 11.6f), (-4.6f, 10.8f)])
        {
            // Stand isn't used on the hills: it asks for the height of the lawn and would lay a
            // shadow. So the answer to a touch is added by hand. The turn of x * 40 gives each
            // pine another side, such as 136 degrees for x = -5.6.
            var pine = scene.Put("Pine", land, HomeLand.Ground(x, z, HomeLand.LeftHill).Place, 0.8f, x * 40, isFar: true);
            Answer(scene, pine, 1.1f, "footstep", new(0, 1, 0)).Turn = new(0, 0, 7);
        }
        foreach (var (x, z) in ((float, float)[])[(11.6f, 13), (13, 14)])
        {
            var tree = scene.Put("Tree", land, HomeLand.Ground(x, z, HomeLand.RightHill).Place, 0.7f, 180, isFar: true);
            Answer(scene, tree, 1.1f, "pop", new(0, 1.4f, 0)).Turn = new(0, 0, 8);
        }

        var house = Stand(scene, "House", land, 4.3f, 3.4f, 1.25f, 195);
        // House isn't in the table of plants, so Stand gives it only a shadow and the toy is added
        // here. For a Tree or a Bush this would make a second collider and a second toy.
        Answer(scene, house, 1, "boing", new(0, 1, 0)).Swell = 0.04f;
        var hinge = house.Transform.Find("Root/Door")!.Object;
        // The object turns about its hinge, so the ball is moved 0.28 sideways onto the door
        // itself.
        var door = Answer(scene, hinge, 0.4f, "click", new(0.28f, 0, 0));
        door.Turn = new(0, 100, 0);
        // The door should only swing, so the swelling is switched off.
        door.Swell = 0;
        door.Rest = 1;
        Stand(scene, "Tree", land, -4.6f, 3.6f, 1.25f, 180);
        Stand(scene, "Pine", land, -6.6f, 4.4f, 1.4f, 180);
        Stand(scene, "Pine", land, 7, 4.6f, 1.5f, 180);
        Stand(scene, "Pine", land, -9.4f, 4, 1.2f, 150);
        Stand(scene, "Tree", land, 9.6f, 4.4f, 1.2f, 150);
        Stand(scene, "Bush", land, -2.7f, 3.3f, 1, 180);
        Stand(scene, "Bush", land, 6.1f, 2.9f, 0.8f, 150);
        Stand(scene, "Fence", land, 2.1f, 3.5f, 1, 180);
        Stand(scene, "Flower", land, 1.9f, -0.4f, 0.8f, 170);
        Stand(scene, "Flower", land, 2.55f, 0, 0.65f, 200);
        Stand(scene, "Flower", land, -1.75f, 0.3f, 0.6f, 190);
        Stand(scene, "Mushroom", land, 4.5f, -0.3f, 0.8f, 180);
    }

    /// <summary>Puts a model on the lawn, with its shadow.</summary>
    public static SceneObject Stand(SceneDesign scene, string model, Transform land, float x, float z, float scale = 1, float turn = 0)
    {
        // Height and slope come from the ground, so callers give only x and z.
        var (place, up) = HomeLand.Ground(x, z);
        var thing = scene.Put(model, land, place, scale, turn);
        // No two of a kind sway in step.
        if (model == "Flower")
        {
            // Smaller flowers sway faster: scale 0.8 gives 0.7 and scale 0.6 gives 0.9. The scale
            // must stay below 1.5, or the speed drops to zero and then below it.
            thing.Get<Animator>()!.Speed = 1.5f - scale;
            Answer(scene, thing, 0.45f, "heart", new(0, 0.7f, 0)).Turn = new(0, 0, 14);
        }
        else if (sways.TryGetValue(model, out var sway))
        {
            // A tree, for example, gets a ball of radius 0.8 around a point 1.4 above its foot and
            // leans by 8. Models that are neither flowers nor in the table get no toy.
            var toy = Answer(scene, thing, sway.Radius, sway.Sound, new(0, sway.Height, 0));
            toy.Turn = new(0, 0, sway.Turn);
        }
        // A model with a walking motion gets a shadow that follows it, of one size whatever its
        // scale. Without an animator the comparison with null is false, so it gets a fixed shadow
        // that grows with it: the house at 1.25 has one of 4.5 by 3.25.
        if (thing.Get<Animator>()?.LengthOf("walk") > 0) AddShadow(scene, thing.Transform, land, 3.2f, 2.3f);
        else Lay(scene, land, place, up, new Vector2(3.6f, 2.6f) * scale);
        return thing;
    }

    /// <summary>The rabbit behind the bush and the hedgehog behind the fence.</summary>
    public static Neighbour[] HideFriends(SceneDesign scene, Transform land) =>
        [Hide(scene, "Rabbit", land, -2.75f, 4.1f, 0.2f, "boing"), Hide(scene, "Hedgehog", land, 1.85f, 4.1f, 0.2f, "sparkle")];

    /// <summary>Below the ground, until it comes up to have a look: high enough to see over what stands before it.</summary>
    public static Neighbour Hide(SceneDesign scene, string model, Transform land, float x, float z, float above, string giggle)
    {
        // The depth is used twice, to sink the friend and to work out its rise, so the two always
        // match. With 0.2 above, the height is 2.4 and the feet end 0.2 over the ground.
        const float size = 0.82f, depth = 2.2f;
        var neighbour = scene.Put(model, land, HomeLand.Ground(x, z).Place - new Vector3(0, depth, 0), size, 180).Add(new Neighbour
        {
            Height = depth + above, Giggle = scene.Content.Get<AudioClip>("sound/effects/" + giggle),
        });
        neighbour.Object.Active = false;
        // Its top is at 2.2 in the model's own space, about 1.8 after scaling, so at a depth of
        // 2.2 it starts wholly below the ground.
        neighbour.Add(new CapsuleCollider { Center = new(0, 1.1f, 0), Radius = 0.7f, Height = 2.2f });
        return neighbour;
    }

    /// <summary>Lets a thing answer the finger that touches a ball around it.</summary>
    static HomeToy Answer(SceneDesign scene, SceneObject thing, float radius, string sound, Vector3 center = default)
    {
        // Collider and toy go on the same object. The toy is returned so that the caller can set
        // how it turns or swells.
        thing.Add(new SphereCollider { Center = center, Radius = radius });
        var toy = thing.Add(new HomeToy { Sound = scene.Content.Get<AudioClip>("sound/effects/" + sound) });
        return toy;
    }

    /// <summary>A shadow that follows a walking character.</summary>
    public static void AddShadow(SceneDesign scene, Transform of, Transform parent, float width, float depth)
    {
        // The local position is read as a place on the land, so the character's parent must share
        // the land's origin and scale. This is only where the shadow starts; GroundShadow gets the
        // character to follow.
        var (place, up) = HomeLand.Ground(of.LocalPosition.X, of.LocalPosition.Z);
        Lay(scene, parent, place, up, new(width, depth)).Object.Add<GroundShadow>().Of = of;
    }

    /// <summary>A shadow that stays.</summary>
    public static SpriteRenderer Lay(SceneDesign scene, Transform parent, Vector3 place, Vector3 up, Vector2 size)
    {
        var shadow = new SceneObject("Shadow", parent).Add(new SpriteRenderer
        {
            Sprite = scene.Content.Get<Sprite>("pictures/Shadow"),
        });
        // Lifted a little along the slope, or shadow and ground would lie in one plane and
        // flicker.
        shadow.Transform.LocalPosition = place + up * 0.05f;
        // Looks straight into the ground, so the picture lies flat even on a slope, with its upper
        // edge towards z. That makes the size's first number the width and its second the depth.
        shadow.Transform.LocalRotation = Quaternion.Looking(-up, Vector3.UnitZ);
        shadow.Transform.LocalScale = new(size, 1);
        return shadow;
    }

    /// <summary>
    /// Public because scenes read the list and build the clouds themselves; Build doesn't place
    /// them.
    /// </summary>
    public readonly record struct Cloud(string Model, Vector3 Place, float Size);

    readonly record struct Sway(float Height, float Radius, string Sound, float Turn);
}
