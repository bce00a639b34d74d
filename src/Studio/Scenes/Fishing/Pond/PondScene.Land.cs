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
        var land = Root("Land").Transform;
        water = Child("Water", land).Add(new MeshRenderer
        {
            Mesh = Asset<Mesh>("meshes/WaterSheet"), SharedMaterial = Asset<Material>("materials/PondWater"),
        });
        // What a tap on the water meets, however near or far: a wall up to the far shore and down below the jetty, as they are seen from there.
        // So the finch always casts to where fish swim.
        Block(Child("可点击区域", land, new(middle, 0, lane)), new(24, 12, 0.02f), isTrigger: true);

        Put("Jetty", land, new(0, 0, 9.3f), 1);
        Spot[] banks = [new(7.6f, 6.8f, 0.95f, 20), new(-9.2f, 6.4f, 1, 170)];
        foreach (var (x, z, size, turn) in banks)
            Put("Bank", land, new(x, 0, z), size, turn, isFar: true);
        Spot[] farBanks = [new(-9, -13.5f, 1.15f, 0), new(4, -15, 1.3f, 8), new(16, -13, 1.1f, -10), new(-22, -12, 1.2f, 14)];
        foreach (var (x, z, size, turn) in farBanks)
            Put("FarBank", land, new(x, 0, z), size, turn, isFar: true);
        Spot[] reeds =
        [
            new(6, 5.4f, 0.8f), new(-7.6f, 5, 0.85f), new(7.4f, 4.8f, 0.65f),
            new(-8.8f, 4.2f, 0.7f), new(-11, -8, 0.9f), new(9, -8.5f, 0.9f),
        ];
        foreach (var (x, z, size, _) in reeds)
            Put("Reeds", land, new(x, 0, z), size, x * 40, isFar: true);
        Spot[] lilies =
        [
            new(4.4f, 2.4f, 0.8f), new(-6.2f, 1.4f, 0.9f),
            new(6.4f, -3.4f, 1), new(-7.8f, -6, 1), new(1.5f, -9, 0.9f),
        ];
        foreach (var (x, z, size, _) in lilies)
            Put("Lily", land, new(x, 0, z), size, x * 50, isFar: true);
        Spot[] pines = [new(-14, -16, 1.4f), new(-5, -17.5f, 1.7f), new(9.5f, -18, 1.6f), new(20, -16, 1.4f)];
        foreach (var (x, z, size, _) in pines)
            Put("Pine", land, new(x, 0.3f, z), size, 180, isFar: true);
        sun = Put("Sun", land, new(-4, 5.2f, -44), 3.4f, 180, isFar: true).Transform;
        (Vector3, float)[] clouds = [(new(-22, 9, -44), 3), (new(8, 11, -44), 3.4f), (new(24, 7.5f, -44), 2.6f)];
        foreach (var (place, size) in clouds)
            Put("Cloud", land, place, size, 180, isFar: true);

        var tub = Root("水桶");
        tub.Transform.LocalPosition = new(1.6f, 0.27f, 8.05f);
        Put("Tub", tub.Transform, default, 0.9f);
        Put("TubWater", tub.Transform, new(0, 0.48f, 0), 0.85f);
        tub.Add(new CapsuleCollider { Radius = 0.5f, Height = 1, IsTrigger = true });
        tub.Add<Fishkeg>();
        pond.fishkegPos = Child("Inside", tub.Transform, new(0, 0.55f, 0)).Transform;
        pond.Tub = tub.Add<FullTub>();
        pond.Tub.Inside = pond.fishkegPos;
    }

    void BuildFish()
    {
        Root("Spawner").Add(new ProduceFishs
        {
            // From one end of the lane to the other, and out of the widest picture: so each passes every place where a bait can fall.
            CreateFishPos = Marks("In", (-9, 3.2f), (-2, 2.9f), (-2, 2.9f), (2, 2.9f), (8, 3.2f)),
            tagetpos = Marks("Play", (-11.5f, 2.9f), (-10.8f, 3.2f), (9.6f, 2.9f), (10.4f, 3.2f)),
            exitPos = Marks("Out", (-13, 2.9f), (-12, 3.2f), (11, 2.9f), (12, 3.2f), (12.5f, 2.9f)),
        });
        // They turn where they meet these, as they would wait for each other if all went on to their places.
        foreach (float x in (float[])[-11.2f, 10])
        {
            var area = Root("Area");
            area.Transform.LocalPosition = new(x, 0, lane);
            area.Tag = "GameController";
            Block(area, new(1.2f, 3, 8), isTrigger: true);
        }

        var visitors = Root("Visitors").Add(new Fishdecorate
        {
            enterAndexitPos = Marks("Side", (-17, -9), (-16, -5), (15, -9), (16, -5)),
        });
        foreach (var (i, model) in ((int, string)[])[(0, "Turtle"), (1, "PaperBoat"), (2, "Whale")])
        {
            var visitor = Root("Visitor" + model);
            bool isTurtle = model == "Turtle";
            var body = Put(model, visitor.Transform, new(0, isTurtle ? -0.1f : 0, 0), isTurtle ? 0.6f : 0.9f, isFar: true);
            body.Get<Animator>()!.Controller = Content.Plain("Visitor" + model, ("swim", model + "/swim"));
            visitor.Active = false;
            visitors.decoratefishs[i] = visitor;
        }
        for (int i = 0; i < 2; i++)
        {
            var gull = Put("Gull", Root("Seagull").Transform, i == 0 ? new(2.5f, 1.05f, 7.85f) : new(-2.5f, 1.05f, 7.85f), 0.62f, i == 0 ? 40 : -40);
            AddTickle(gull, gull, default, 0.5f);
            gull.Active = i == 1;
            visitors.haiou[i] = gull;
        }

        tips.firstTargetFish = Mark("FirstFish", new(-2.4f, 0, lane - 1));
        Mark("第一次目标鱼点", new(-2.4f, 0, lane - 1));
        var hint = View("敲湖面提示点", firstCast + new Vector3(0, 0.1f, 0), firstCast + new Vector3(0, -0.35f, -1));
        hint.LocalScale = new(0.42f);
        var touch = Child("中心点", Root("FirstCast").Transform, firstCast);
        Block(touch, new(5, 0.6f, 5), isTrigger: true);
    }

    Transform[] Marks(string name, params (float X, float Z)[] places) =>
        [.. places.Select((place, i) => Mark($"{name}{i}", new(place.X, 0, place.Z)))];

    /// <summary>A place on the ground.</summary>
    readonly record struct Spot(float X, float Z, float Size, float Turn = 0);
}
