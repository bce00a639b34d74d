using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

// The table where food is chosen and cut. Heights are above the table.
sealed partial class ShopScene
{
    /// <summary>From the middle of one place on the board to the next.</summary>
    const float placeWidth = 0.115f;

    /// <summary>The board's top, and what lies flat on it.</summary>
    const float boardTop = 0.025f, onBoard = boardTop + 0.002f;

    /// <summary>From where food falls onto its place.</summary>
    const float dropHeight = 0.075f;

    /// <summary>Stars and the dashed line float over the food, and the hand that shows something over them.</summary>
    const float overFood = 0.1f, handHeight = 0.12f;

    /// <summary>Board and list stay beside each other: so much of the table is seen on any screen, as width to height.</summary>
    const float tableShape = 1.85f;

    /// <summary>Degrees from the lower to the upper edge of what is seen of the table.</summary>
    const float tableView = 21;

    readonly Vector3 basinShown = kitchen + new Vector3(0.36f, 0, 0), basinHidden = kitchen + new Vector3(0.95f, 0, 0);

    Canvas listCanvas = null!;
    SelectMateria selecting = null!;
    MakeFoodcontrol tables = null!;

    void BuildKitchen()
    {
        var table = Root("Kitchen").Transform;
        table.LocalPosition = kitchen;
        Put("Tabletop", table, default, tiny);
        Child("Cloth", table, new(0.1f, 0.004f, 0)).Add<MeshRenderer>().Mesh = Asset<Mesh>("meshes/Cloth");
        Vector3 eye = kitchen + new Vector3(0.09f, 1.1f, -0.522f), middle = kitchen + new Vector3(0.09f, 0, 0.083f);
        var camera = Camera("Cook", eye, middle, tableView);
        camera.CullingMask = ~(1 << Held);
        var held = Camera("Food", eye, middle, tableView, isMain: false);
        held.CullingMask = 1 << Held;
        held.Clear = CameraClear.Depth;
        held.Depth = 5;
        camera.Object.Active = held.Object.Active = false;
        camera.Object.Add<FitView>().Aspect = held.Object.Add<FitView>().Aspect = tableShape;
        cameras.MakestoshCmaera = camera.Object;
        cameras.FoodCamera = held.Object;
        listCanvas.Place = CanvasPlace.Camera;
        listCanvas.Camera = camera;
        listCanvas.Distance = 0.5f;

        // Chin on the table's edge, it looks up at the child.
        AddOnlooker(table, new(0, -0.105f, 0.122f), 0.112f, -40);

        // Whatever is let go left of the list lands on the board.
        var board = Put("CuttingBoard", table, default, tiny);
        var ground = Child("砧板", table);
        Block(ground, new(1.4f, 2 * boardTop, 1));
        // It knocks under a finger.
        ground.Add(new Wobbling { Shape = board.Transform, Giggle = Sounds.PutFood });
        selecting.foodcamera = held;
        for (int i = 0; i < 3; i++)
        {
            float aside = (i - 1) * placeWidth;
            selecting.foodpos[i] = Child($"Place{i}", table, new(aside, dropHeight, 0)).Transform;
            // Inside the board: what a ray meets last is where the food goes. And the knife finds nothing before the food.
            Block(Child($"位置{i + 1}", table, new(aside, 0, 0)), new(placeWidth, boardTop, 0.26f), isTrigger: true);
            var line = Put("FoodPlace", table, new(aside, onBoard, 0), tiny);
            line.Active = false;
            selecting.Lineboard[i] = line;
        }
        var hand = Child("HandPieces", table, new(0, 0.05f, 0)).Transform;
        selecting.allfoods = hand;
        hand.Object.Add<FishBoardDrag>().HandPieces = hand;

        var knife = Root("Knife").Add(new MouseSplitStosh { splitCamera = camera });
        for (int i = 0; i < 5; i++)
        {
            knife.caizhi[i] = Put("Crumbs", table, new((i / 2 - 1) * placeWidth, onBoard, i % 2 == 0 ? -0.03f : 0.04f), 0.06f, i * 70);
            knife.caizhi[i].Active = false;
        }
        knife.ComeplectEffect = Sparks("Done", table, "SmallStar", new(0, 0.06f, 0), 0.05f, 0.5f, new(0, -0.5f, 0), burst: 24).Object;
        knife.ComeplectEffect.Active = false;

        tables.foodbasin = Basin();
        tables.KnifeLight = Sparks("Glints", table, "SmallStar", new(0, overFood, 0), 0.016f, 0.06f, default, rate: 5).Object;
        tables.KnifeLight.Active = false;
        tables.tipLine = Put("CutLine", table, new(0.005f, overFood, 0), tiny, -36);
        tables.tipLine.Active = false;
        tables.selectfoodTip = Child("ChooseTip", table, new(0.33f, handHeight, 0.02f)).Transform;
        tables.cuttingfoodTip = Child("CutTip", table, new(-0.055f, handHeight, 0.08f)).Transform;
        View("放食物盆的位置", basinShown, basinShown + Vector3.UnitZ);
        View("藏食物盆的位置", basinHidden, basinHidden + Vector3.UnitZ);
    }

    void AddOnlooker(Transform room, Vector3 place, float size, float lean, float turn = 180)
    {
        var finch = Animated("Finch", room, Content.Host(), place, size);
        finch.Transform.LocalEuler = new(lean, turn, 0);
        AddTickle(finch, finch, new(0, 1.2f, 0), 0.7f, 2.4f);
        finch.Add<KitchenFinch>();
    }

    /// <summary>The bowl that goes from the table to the mixer.</summary>
    SceneObject Basin()
    {
        var basin = Root("食物盆子");
        basin.Transform.LocalPosition = basinHidden;
        Put("Basin", basin.Transform, default, tiny);
        Child("中心点", basin.Transform, new(0, 0.075f, 0));
        Block(basin, new(0.32f, 0.1f, 0.4f), new(0, 0.05f, 0), isTrigger: true);
        // Its inside, for what tumbles in it.
        var walls = Child("Walls", basin.Transform);
        Block(walls, new(0.2f, 0.02f, 0.2f), new(0, 0.01f, 0));
        for (int i = 0; i < 6; i++)
            Block(Child("Wall", walls.Transform, default, new(0, i * 60, 0)), new(0.14f, 0.12f, 0.02f), new(0, 0.06f, 0.105f));
        basin.Add(new DragFoodbasin { boxcollide = walls, Enabled = false });
        return basin;
    }
}
