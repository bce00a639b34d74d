using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

/// <summary>The fishing game: a bait shop and a pond.</summary>
public sealed class FishingGame : GameDesign
{
    /// <summary>
    /// The pond's fish in the order of their kinds, each with its size there, how long it fights, and how much a turn of the
    /// wheel pulls it.
    /// </summary>
    internal static readonly PondKind[] Fish =
    [
        new(FishType.鲂鱼, "Bream", 0.72f, 30, 0.04f),
        new(FishType.狮子鱼, "Lionfish", 0.72f, 25, 0.04f),
        new(FishType.灯笼鱼, "Lantern", 0.7f, 30, 0.04f),
        new(FishType.刺豚, "Puffer", 0.66f, 30, 0.04f),
        new(FishType.小丑鱼, "Clown", 0.72f, 25, 0.04f),
        new(FishType.天使鱼, "Angel", 0.74f, 25, 0.04f),
        new(FishType.蝙蝠鱼, "Batfish", 0.76f, 30, 0.09f),
        new(FishType.剑鱼, "Swordfish", 0.7f, 30, 0.09f),
    ];

    public override string Name => "fishing";
    public override string Title => "钓鱼";
    public override bool HasCatalogue => true;
    public override SceneDesign[] Scenes => [new DoorScene(), new ShopScene(), new PondScene()];

    public override IEnumerable<Func<ModelDesign>> Models => FishingCast.Models;
    public override IEnumerable<PictureDesign> Pictures => FishingPictures.Clay;

    protected override void Add(Pack pack)
    {
        pack.AddFishingPictures();
        pack.AddFlatMeshes();
        pack.Gear();
        AddFood(pack);
        PondFishes.Add(pack, AddTable);
    }

    static void AddFood(Pack pack)
    {
        var table = new FoodmateriaName();
        foreach (var (name, inside, _) in Foods.All)
        {
            var food = SceneObject.NewTemplate(name);
            food.Layer = FishBoardDrag.HeldLayer;
            var piece = pack.Get<SceneObject>("models/Food" + name).Copy(food.Transform);
            piece.Layer = food.Layer;
            // The game gives pieces sizes of their own, in which this one is 1.
            var mesh = piece.Get<MeshRenderer>()!;
            mesh.Mesh = pack.Add("meshes/Piece" + name, Shrunk(mesh.Mesh!, ShopScene.FoodSize));
            piece.Add(new Cuttable
            {
                Inside = Color.Hex(inside), ColorType = name is "肉" or "红薯" or "蚯蚓" ? FruitColor.红色 : FruitColor.黄色,
            });
            piece.Add(new MeshCollider { Mesh = mesh.Mesh, IsTrigger = true });
            // It falls straight down onto its place.
            piece.Add(new Body { IsKinematic = true, Frozen = Freeze.Rotation | Freeze.PositionX | Freeze.PositionZ });
            table._fooditem.Add(pack.Add("food/" + name, food));
        }
        pack.Add("tables/food", table);
    }

    static Mesh Shrunk(Mesh mesh, float size) => new()
    {
        Positions = Array.ConvertAll(mesh.Positions, position => position * size),
        Normals = mesh.Normals, Colors = mesh.Colors, Triangles = mesh.Triangles,
    };

    /// <summary>Three levels of the same fish, which grow stronger and more impatient.</summary>
    static void AddTable(Pack pack, SceneObject[] models)
    {
        var table = new FishCustomTarget();
        for (int level = 0; level < 3; level++)
        {
            var rows = new degreeDifficult();
            for (int row = 0; row < Fish.Length; row++)
                rows.AllkindsFish.Add(new()
                {
                    fishImage = pack.Get<Sprite>("pictures/Caught" + Fish[row].Model), fishModel = models[row],
                    fishName = Fish[row].Kind.ToString(), fishType = Fish[row].Kind,
                    reactionTime = Fish[row].Patience - level, hoockedMove = Fish[row].Pull * (1 - 0.06f * level),
                });
            table.DegreetypeFish.Add(rows);
        }
        pack.Add("tables/fish", table);
    }

    /// <param name="Patience">Seconds until it gets away.</param>
    /// <param name="Pull">How fast it takes line.</param>
    internal readonly record struct PondKind(FishType Kind, string Model, float Size, float Patience, float Pull);
}
