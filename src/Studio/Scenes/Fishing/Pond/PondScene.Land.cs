using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

// The water, what grows around it, and who swims there.
sealed partial class PondScene
{
    MeshRenderer water = null!;
    Transform sun = null!;

    void BuildLand()
    {
        var land = Child("Land", Root("Scenery").Transform, new(middle, 0, 0)).Transform;
        water = Child("Water", land).Add(new MeshRenderer
        {
            Mesh = Asset<Mesh>("meshes/WaterSheet"), SharedMaterial = Asset<Material>("materials/PondWater"),
        });
        water.Transform.LocalScale = new(0.5f, 1, 0.25f);
        // What a tap on the water meets.
        Child("可点击区域", land).Add(new MeshCollider { Mesh = Content.Add("meshes/PondTouch", PondLand.Water(farEnd, nearEnd, eye)) });

        // The ground fills half of the picture: its clay is the kind that costs little.
        var beach = Child("Beach", land);
        beach.Add<MeshRenderer>().Mesh = Content.Add("meshes/PondBeach", PondLand.Beach());
        foreach (var ground in (SceneObject[])[beach, Put("PondMeadow", land, default, PondLand.Size), Put("PondHills", land, default, PondLand.Size)])
            ground.Get<Renderer>()!.SharedMaterial = Asset<Material>("materials/DistantClay");
        Put("Jetty", land, new(0.8f, 0.1f, 8.1f), 0.74f);

        Thing[] things =
        [
            new("Tree", 6.4f, -7.4f, 0.85f), new("Pine", 9.4f, -8, 0.9f), new("Pine", -3.4f, -9, 0.75f), new("Pine", -4.6f, -8.2f, 0.95f),
            new("Tree", -11.6f, -6.4f, 0.95f), new("Pine", 15.4f, -7, 1), new("Bush", 3.9f, -6.2f, 0.8f), new("Bush", -6.8f, -5.9f, 0.75f),
            new("Bush", 11.4f, -4.6f, 0.8f), new("Flower", -2, -5.4f, 0.5f), new("Flower", 7.6f, -4.9f, 0.5f), new("Mushroom", 0.9f, -5.6f, 0.5f),
            new("Mushroom", -3.7f, 7.7f, 0.3f), new("Flower", -4.9f, 6.6f, 0.35f), new("Flower", 4.9f, 5.9f, 0.35f), new("Bush", 8.2f, 2.2f, 0.7f),
            new("Bush", -8, 1.6f, 0.75f), new("Flower", -6.9f, 3.4f, 0.4f), new("Mushroom", 7, 4.2f, 0.4f),
        ];
        foreach (var (model, x, z, size) in things)
            Put(model, land, PondLand.Ground(x, z), size, x * 4, isFar: true);
        Spot[] reeds = [new(5.1f, -1.1f, 0.55f), new(5.6f, -0.3f, 0.5f), new(-4.9f, -1.6f, 0.6f), new(-5.7f, -0.2f, 0.5f), new(2.9f, -3.4f, 0.5f), new(-1, -4, 0.5f), new(-5.6f, 3.9f, 0.5f)];
        foreach (var (x, z, size) in reeds) Put("Reeds", land, PondLand.Ground(x, z), size, x * 40, isFar: true);
        Spot[] lilies = [new(-2.4f, -2.1f, 0.7f), new(1.4f, -2.5f, 0.75f), new(-4.1f, 0.1f, 0.5f), new(4, -0.4f, 0.55f), new(3.8f, 4.4f, 0.45f)];
        foreach (var (x, z, size) in lilies) Put("Lily", land, new(x, 0, z), size, x * 50, isFar: true);
        for (int i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.26f);
            float far = i == 5 ? 0 : 0.62f;
            Put("Lily", land, new(PondLand.Lilies.X + sin * far, 0, PondLand.Lilies.Y + cos * far), 0.5f, i * 100, isFar: true);
        }
        sun = Put("Sun", land, new(-2, 1.6f, -50), 2.6f, 180, isFar: true).Transform;
        (Vector3, float)[] clouds = [(new(-17, 2.2f, -50), 2.4f), (new(9, 2.4f, -50), 2.2f), (new(27, 2, -50), 2.6f)];
        foreach (var (place, size) in clouds)
            Put("Cloud", land, place, size, 180, isFar: true);

        var tub = Root("水桶");
        tub.Transform.LocalPosition = new(0.9f, 0.3f, 8.05f);
        Put("Tub", tub.Transform, default, 0.67f);
        Put("TubWater", tub.Transform, new(0, 0.36f, 0), 0.63f);
        tub.Add(new CapsuleCollider { Radius = 0.37f, Height = 0.74f, IsTrigger = true });
        tub.Add<Fishkeg>();
        pond.fishkegPos = Child("Inside", tub.Transform, new(0, 0.41f, 0)).Transform;
        pond.Tub = tub.Add(new FullTub { Radius = 0.3f, Length = 0.27f });
        pond.Tub.Inside = pond.fishkegPos;
    }

    void BuildFish()
    {
        // Where fish like to be wanders around the pond: so they soon come by, wherever a bait can fall.
        var round = Root("Currents").Transform;
        round.LocalPosition = new(middle, 0, 2.15f);
        round.LocalScale = new(4.45f, 1, 3.9f);
        round.Object.Add<Animator>().Controller = Content.Currents();
        var currents = Child("Round", Child("Root", round).Transform).Transform;
        var spawner = Root("Spawner").Add(new ProduceFishs
        {
            Water = round,
            CreateFishPos = Marks("In", (2.5f, 5.7f), (2.6f, 0.7f), (-1.5f, 0.7f), (3.5f, 1.6f), (3.5f, 4.5f)),
            tagetpos = Around("Play", (0.38f, 91), (0.48f, 66), (1, -81), (0.47f, -104)),
            exitPos = Around("Out", (1, 56), (1, 35), (1, -102), (1, -107), (1, -100)),
        });
        // They turn where they meet these, as they would wait for each other if all went on to their places.
        foreach (int place in (int[])[0, 2])
        {
            spawner.tagetpos[place].Object.Tag = "GameController";
            spawner.tagetpos[place].Object.Add(new SphereCollider { Radius = 0.06f, IsTrigger = true });
        }

        // By a share of the way from the middle to the shore, and degrees.
        Transform[] Around(string name, params (float Far, float Angle)[] places) => [.. places.Select((place, i) =>
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(place.Angle));
            return Child($"{name}{i}", currents, new(place.Far * cos, 0, place.Far * sin)).Transform;
        })];

        var visitors = Root("Visitors").Add(new Fishdecorate
        {
            enterAndexitPos = Marks("Side", (-17, -5.4f), (-16, -4.6f), (16, -5.4f), (17, -4.6f)),
        });
        // Over the meadow behind the pond.
        foreach (var (i, model) in ((int, string)[])[(0, "Turtle"), (1, "Crab"), (2, "Whale")])
        {
            var visitor = Root("Visitor" + model);
            var body = Put(model, visitor.Transform, new(0, 0.25f, 0), 0.5f, model == "Crab" ? 90 : 0, isFar: true); // crabs go sideways
            body.Get<Animator>()!.Controller = Content.Plain("Visitor" + model, ("swim", model + "/swim"));
            visitor.Active = false;
            visitors.decoratefishs[i] = visitor;
        }
        for (int i = 0; i < 2; i++)
        {
            var gull = Put("Gull", Root("Seagull").Transform, i == 0 ? new(1.85f, 0.88f, 7.03f) : new(-1.85f, 0.88f, 7.03f), 0.46f, i == 0 ? 40 : -40);
            AddTickle(gull, gull, default, 0.5f);
            gull.Active = i == 1;
            visitors.haiou[i] = gull;
        }

        // While the bait is hung, one sees its side between the finch and the rod's tip.
        var firstFish = firstCast + new Vector3(-0.1f, 0, -2.9f);
        tips.firstTargetFish = Mark("FirstFish", firstFish, new(0, -60, 0));
        Mark("第一次目标鱼点", firstFish);
        var hint = View("敲湖面提示点", firstCast + new Vector3(0, 0.1f, 0), firstCast + new Vector3(0, -0.35f, -1));
        hint.LocalScale = new(0.42f);
        // As large as the bright circle around it, on the narrowest screen.
        Child("中心点", Root("FirstCast").Transform, firstCast).Add(new SphereCollider { Radius = 3, IsTrigger = true });
    }

    /// <summary>Places on the water, seen from the middle of the pond.</summary>
    Transform[] Marks(string name, params (float X, float Z)[] places) =>
        [.. places.Select((place, i) => Mark($"{name}{i}", new(middle + place.X, 0, place.Z)))];

    /// <summary>A place on the water.</summary>
    readonly record struct Spot(float X, float Z, float Size);

    /// <summary>Something that stands on the land.</summary>
    readonly record struct Thing(string Model, float X, float Z, float Size);
}
