/*
 * Builds what lies flat on the screen: the way back, the coin jar, and the scrolling list of food.
 * BuildScreen makes the first two and the selling control, then BuildList makes the list on a
 * canvas of its own. It leaves selling for BuildShop, and listCanvas and selecting for
 * BuildKitchen, so it must run before both. The tables field has to be set already, because
 * BuildList writes the list into it.
 */
using Gofishing;

namespace Studio.Fishing;

// The way back, the coins, and the list of food.
sealed partial class ShopScene
{
    /// <summary>
    /// A page is four frames and the three gaps between them: 4 * 127 + 3 * 4 = 520. From one frame
    /// to the next it is 131.
    /// </summary>
    const float itemHeight = 127, gap = 4, page = 4 * itemHeight + 3 * gap;

    /// <summary>As it lies beside the kitchen table.</summary>
    RectTransform list = null!;

    void BuildScreen()
    {
        var screen = Screen("Canvas");
        screen.Object.Add(new FishUImessage
        {
            selectbeforImage = Asset<Sprite>("pictures/FoodFrame"),
            selectafterImage = Asset<Sprite>("pictures/FoodFrameChosen"),
        });

        var face = Picture("Button", "Back", screen, new(0, 1), new(84, -80), 108);
        back = face.Object.Add(new Button { Face = face });

        var jar = Picture("Jar", "CoinJar", screen, new(1, 1), new(-115, -110), 150);
        jar.TakesPointers = false;
        jar.Object.Active = false;
        // Lies exactly over the jar and is its child, so it hides and shows with it. Being filled
        // vertically, it can show how full the jar is.
        var gold = Picture("Gold", "CoinJarGold", jar.Transform, new(0.5f), default, 150);
        gold.TakesPointers = false;
        gold.Kind = ImageKind.Filled;
        gold.FillWay = FillWay.Vertical;
        selling = Root("Selling").Add(new FishSellControl
        {
            coinUIPos = jar.Box, Gold = gold,
        });
        var glow = Picture("Glow", "SmallStar", jar.Transform, new(0.5f, 0.7f), default, 90);
        glow.TakesPointers = false;
        glow.Object.Active = false;
        selling.jinbiEffect = glow.Object;
        var coin = Picture("Coin", "SmallCoin", screen, new(0.5f), default, 90);
        coin.TakesPointers = false;
        coin.Object.Active = false;
        // Stays inactive; selling holds it as jinbiPf.
        selling.jinbiPf = coin.Object;
        BuildList();
    }

    /// <summary>Before the kitchen's camera, so that food can be dragged over it.</summary>
    void BuildList()
    {
        var canvas = Screen("FoodCanvas");
        listCanvas = canvas.Object.Get<Canvas>()!;
        // The measures of the list below are in this 1024 by 768 space.
        canvas.Object.Get<CanvasScaler>()!.ReferenceSize = new(1024, 768);

        list = (RectTransform)new SceneObject("材料", canvas).Transform;
        list.Pivot = new(0, 0.5f);
        // The pivot is the list's left edge and the anchor the canvas's right edge, so at x = 30
        // the whole list lies just outside the canvas and must be moved left to be seen.
        list.Place(new(1, 0.5f), new(30, 0), new(300, 700));
        list.Object.Active = false;
        var select = list.Object.Add<SelectMateria>();

        var board = new SceneObject("Board", list).Add(new Image
        {
            Sprite = Asset<Sprite>("pictures/Panel"), Kind = ImageKind.Sliced,
        });
        board.Box.Fill();

        var view = new SceneObject("View", list);
        view.Add<ClipRect>();
        ((RectTransform)view.Transform).Place(new(0.5f), default, new(220, page));
        var content = new SceneObject("Content", view.Transform);
        var box = (RectTransform)content.Transform;
        // Hung from the top edge and as wide as the view, so the frames' offsets count downwards
        // from the top.
        box.AnchorMin = new(0, 1);
        box.AnchorMax = new(1, 1);
        box.Pivot = new(0.5f, 1);
        box.AnchoredPosition = default;
        box.SizeDelta = new(0, 10);
        var pages = content.Add(new FishPagemove { gap = gap });

        // The first food waits above the view, for a child that scrolls up.
        Choice[] foods =
        [
            new("玉米", MateriaFood.玉米, FoodColor.黄), new("虾仁", MateriaFood.虾仁, FoodColor.白),
            new("海藻", MateriaFood.海藻, FoodColor.绿), new("肉", MateriaFood.肉, FoodColor.红),
            new("小黄鱼", MateriaFood.小黄鱼, FoodColor.黄), new("蚯蚓", MateriaFood.蚯蚓, FoodColor.绿),
            new("红薯", MateriaFood.红薯, FoodColor.红), new("山芋", MateriaFood.山芋, FoodColor.白),
        ];
        for (int i = 0; i < foods.Length; i++)
        {
            var frame = new SceneObject($"Slot{i}", box).Add(new Image { Sprite = Asset<Sprite>("pictures/FoodFrame") });
            // Frame 0 is centred at 63.5, wholly above the content's top edge; frame 1 at 63.5 -
            // 131 = -67.5 is the first one in view.
            frame.Box.Place(new(0.5f, 1), new(0, itemHeight / 2 - i * (itemHeight + gap)), new(200, itemHeight));
            pages.SelectButton[i] = frame;
            // A finger beside the food still takes it.
            var picture = Picture(foods[i].Name, "Food" + foods[i].Name, frame.Transform, new(0.5f), default, itemHeight);
            // The box is widened from 127 to the frame's 200, and this keeps the drawing from
            // being stretched with it.
            picture.KeepsShape = true;
            picture.Box.Size = frame.Box.Size;
            picture.Object.Add(new FishFoodname { selfFood = foods[i].Food, colorFood = foods[i].Color });
            pages.foodImage[i] = picture;
        }

        // The names don't tell where the arrows are: upBtn sits at the bottom edge of the list,
        // downBtn at the top.
        select.upBtn = Arrow("Up", new(0.5f, 0), -90);
        select.downBtn = Arrow("Down", new(0.5f, 1), 90);
        select.foodmateriaName = Asset<FoodmateriaName>("tables/food");
        selecting = select;
        tables.selectFoodUI = list;

        // The arrow is 92 high and its middle is 46 from the edge, so it just touches the edge
        // from inside. Anchor Y 0 means the bottom edge, where the offset must be positive.
        Button Arrow(string name, Vector2 anchor, float turn)
        {
            var face = Picture(name, "Arrow", list, anchor, new(0, anchor.Y == 0 ? 46 : -46), 92);
            face.Transform.LocalEuler = new(0, 0, turn);
            var button = face.Object.Add(new Button { Face = face });
            return button;
        }
    }

    /// <summary>
    /// Name also completes the picture's name, "Food" + Name, so it must match a picture.
    /// </summary>
    readonly record struct Choice(string Name, MateriaFood Food, FoodColor Color);
}
