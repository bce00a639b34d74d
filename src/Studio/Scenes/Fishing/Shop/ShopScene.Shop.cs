/*
 * Builds the shop itself: counter, till and coins, the finch, the view outside, and the customers.
 * BuildShop fills the selling control that BuildScreen created, so the screen must be built first.
 * Customer is called twice for each animal, once for the one that comes to order and once for the
 * one that returns for its fish. The two share their looks and voices, but only the returning one
 * gets a box, goodbye effects and places for fish. Coins, box fish and customers start inactive.
 */
using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

// The counter, the finch behind it, and three customers.
sealed partial class ShopScene
{
    /// <summary>
    /// Places in the scene, not relative to a customer. The same arrival and outside serve both the
    /// marks and the customers' starting positions.
    /// </summary>
    static readonly Vector3 arrival = new(0.46f, 0, 0.02f), outside = new(1.75f, 0, 0.05f), boxPlace = new(-0.07f, 0.325f, -0.02f);

    /// <summary>
    /// The position in this table is the customer's index in both customerTemplates and
    /// selling.customerList. The voices are all plain strings handed over by position, so two
    /// swapped ones would compile and only be heard as the wrong line.
    /// </summary>
    static readonly Animal[] animals =
    [
        new("Hedgehog", "刺猬", FishcustomerType.刺猬,
            Voices.HedgehogHello, Voices.HedgehogThanks, Voices.HedgehogPromises, Voices.HedgehogGotNone, Voices.HedgehogGotFew,
            Sounds.LightSteps, 0.27f),
        new("Rabbit", "兔子", FishcustomerType.兔子,
            Voices.RabbitHello, Voices.RabbitThanks, Voices.RabbitPromises, Voices.RabbitGotNone, Voices.RabbitGotFew,
            Sounds.Hops, 0.27f),
        new("Hippo", "河马", FishcustomerType.河马,
            Voices.HippoHello, Voices.HippoThanks, Voices.HippoPromises, Voices.HippoGotNone, Voices.HippoGotFew,
            Sounds.HeavySteps, 0.3f),
    ];

    FishSellControl selling = null!;

    void BuildShop()
    {
        var shop = Root("Shop").Transform;
        Put("ShopWalls", shop, default, small);
        Put("Counter", shop, new(-0.33f, 0, 0.06f), small);
        Put("Shelf", shop, new(-0.86f, 0.78f, 0.58f), small * 0.9f);
        Put("Shelf", shop, new(1.02f, 0.62f, 0.58f), small * 0.9f);
        foreach (var (x, y) in ((float, float)[])[(-0.55f, 0.86f), (0.25f, 0.93f), (0.78f, 0.87f)])
            Put("ShopLamp", shop, new(x, y, 0.45f), small * 0.6f);
        BuildOutside(shop);

        var look = Camera("Look", new(0.06f, 0.52f, -1.78f), new(0.06f, 0.36f, 0.1f), 31);
        look.Object.Add<FitView>();
        // Unlike the kitchen and mixer cameras, this one is not switched off after it is built.
        cameras.CunstomerCamera = look.Object;
        View("芬克说话的点", new(-0.3f, 0.58f, -0.95f), new(-0.33f, 0.47f, 0.3f));
        Mark("顾客到达位置", arrival);
        Mark("顾客离开的点", outside);

        var finch = Root("芬克");
        // Place and direction belong to the root; the model beneath it sits at zero, so moving the
        // root moves bird and tickle together.
        finch.Transform.LocalPosition = new(-0.4f, 0.08f, 0.3f);
        finch.Transform.LocalEuler = new(0, 150, 0);
        var bird = Animated("Finch", finch.Transform, Content.Host(), default, 0.28f);
        AddTickle(finch, bird, new(0, 0.35f, 0), 0.17f);

        var till = Put("Till", shop, new(-0.68f, 0.32f, 0.02f), small * 0.62f, 180);
        AddTickle(till, till, new(0, 0.35f, 0), 0.45f, 0.9f);
        // The states are called TanChu and ShouQi, while their clips are Till/open and Till/close.
        // Whoever plays them needs the state names.
        till.GetOrAdd<Animator>().Controller = Content.Plain("ShopTill", ("idle", "Till/idle"), ("TanChu", "Till/open"), ("ShouQi", "Till/close"));
        selling.cashregisterAni = till.Get<Animator>();
        selling.cashregisterPos = Child("Drawer", shop, new(-0.68f, 0.36f, -0.1f)).Transform;
        for (int i = 0; i < 5; i++)
        {
            // Five coins in a zigzag on the counter: x runs from -0.42 to 0.14 in steps of 0.14,
            // and each odd one lies 0.05 nearer, at z -0.12 instead of -0.07.
            var coin = Put("Coin", Root("Coins").Transform, new(-0.42f + i * 0.14f, 0.38f, -0.07f - i % 2 * 0.05f), 0.1f, 180);
            coin.Name = "金币";
            coin.Add(new SphereCollider { Radius = 0.85f, IsTrigger = true });
            coin.Active = false;
            selling.coins.Add(coin);
        }

        var customers = Root("Customers").Add<FishNpcControl>();
        for (int i = 0; i < animals.Length; i++)
        {
            // Both versions of an animal go under the same index, so an order and its pickup can
            // be matched by it.
            customers.customerTemplates[i] = Customer(i, returns: false);
            selling.customerList[i] = Customer(i, returns: true);
        }
        for (int row = 0; row < 8; row++)
        {
            var fish = Root("BoxFish").Transform;
            // The index is the row in FishingGame.Fish, which must have at least eight rows.
            selling.Barrelfish[row] = Put(FishingGame.Fish[row].Model, fish, default, 0.23f, isFar: true);
            selling.Barrelfish[row].Active = false;
        }
        selling.CoinRain = Sparks("CoinRain", shop, "SmallCoin", new(0.05f, 1, -0.35f), 0.1f, 0.1f, new(0, -0.75f, 0));
        selling.CoinRain.PlayOnStart = false;
        selling.CoinRain.Rate = 26;
        selling.CoinRain.SizeOverLife = new();
        // At 26 coins a second this gives about 57 coins in one rain.
        selling.CoinRain.Duration = 2.2f;
        selling.CoinRain.Shape = ParticleShape.Box;
        // Wide and almost flat, so the coins start along a line above the counter instead of from
        // one point.
        selling.CoinRain.ShapeSize = new(0.8f, 0.02f, 0.1f);
        selling.CoinRain.Life = new(1.5f, 1.9f);
        selling.DragbarrelTip = Mark("BoxTip", boxPlace + new Vector3(0, 0.12f, -0.2f), default, 0.07f);
    }

    /// <summary>What is seen through the opening: the pond, where the fish come from.</summary>
    void BuildOutside(Transform shop)
    {
        // Stands 4 behind the shop, and everything below counts from there: the reeds at z -2.6
        // are at 1.4 in the shop's measure, the sun at 9 is at 13.
        var view = Child("Outside", shop, new(0, 0, 4)).Transform;
        var water = new SceneObject("Water", view).Add(new MeshRenderer
        {
            Mesh = Asset<Mesh>("meshes/WaterSheet"), SharedMaterial = Asset<Material>("materials/ShopWater"),
        });
        water.Transform.LocalPosition = new(0, 0.05f, 17.9f);
        water.Transform.LocalScale = new(0.5f);
        Put("FarBank", view, new(-0.6f, 0.05f, 4.5f), 0.5f, 180);
        Put("Reeds", view, new(-1.4f, 0.05f, -2.6f), 0.3f);
        Put("Lily", view, new(0.9f, 0.06f, -1.6f), 0.3f);
        Put("Cloud", view, new(-0.6f, 2.1f, 9), 0.5f, 180);
        Put("Sun", view, new(0.9f, 1.9f, 9), 0.62f, 180);
    }

    /// <param name="returns">Comes for its fish: it stands there with an empty box. Otherwise it comes to order.</param>
    SceneObject Customer(int index, bool returns)
    {
        // Taken apart by position, so the names here must keep the order of Animal's parameters.
        var (model, kind, type, come, thanks1, thanks2, empty, few, steps, size) = animals[index];
        var customer = Root(kind);
        customer.Active = false;
        // On the way in it looks at the finch, and a little at the child. Each kind of goodbye turns it in its own way.
        float turn = returns ? 0 : -90, rest = returns ? -128 : -32;
        // One that orders still has to walk in; one that returns is already standing at the
        // counter when it is shown.
        customer.Transform.LocalPosition = returns ? arrival : outside;
        // The root's angle and the model's turn add up: -32 - 90 = -122 for one that orders, -128
        // + 0 = -128 for one that returns. Both look nearly the same way although their roots
        // differ by 96 degrees, so change rest and turn together.
        customer.Transform.LocalEuler = new(0, rest, 0);
        var animal = Animated(model, customer.Transform, Content.Customer(model), default, size, turn);
        AddTickle(customer, animal, new(0, 0.34f, 0), 0.17f);

        // Every customer gets both components, but the fields for box, fish and goodbye effects
        // are filled only for those that return.
        var leaving = customer.Add(new FishNpcexit
        {
            custometype = type, successthank_audio1 = thanks1, successthank_audio2 = thanks2, zarofish_audio = empty,
            NoMeetAudio = few, walk_audio = steps,
        });
        // Here customerType is the name, the same string as the root's, while custometype above is
        // the enum value.
        var ordering = customer.Add(new FishNPCinfo { customerType = kind, come_audio = come, walk_audio = steps });

        var bubble = Child("Wish", customer.Transform).Transform;
        // Set in scene coordinates, after the customer is placed and turned, so the bubble hangs
        // to the left of the head whatever the resting angle. Done before that, it would be swung
        // away with the root. The rotation is cleared for the same reason.
        bubble.Position = customer.Transform.Position + new Vector3(-0.4f, 0.665f, -0.12f);
        bubble.Rotation = Quaternion.Identity;
        bubble.Object.Active = false;
        Put("OrderBubble", bubble, default, 0.195f, 180);
        // Slightly in front of the bubble, with a sorting order of its own to keep the number on
        // top.
        var picture = Child("Number", bubble, new(0, 0.005f, -0.03f), size: 0.088f).Add(new SpriteRenderer { SortingOrder = 2 });
        ordering.needObject = bubble.Object;
        ordering.Needfishbit = picture;
        // One that orders is finished here. Comfort, Joy, yutong and fishpos are not set on it.
        if (!returns) return customer;

        leaving.Comfort = Sparks("Comfort", customer.Transform, "SmallHeart", new(0, 0.45f, 0), 0.1f, 0.5f, new(0, 0.1f, 0), burst: 12);
        leaving.Comfort.PlayOnStart = false;
        leaving.Comfort.Life = new(1.4f, 2.4f);
        leaving.Joy = Sparks("Joy", customer.Transform, "Confetti", new(0, 0.62f, 0), 0.07f, 1, new(0, -0.6f, 0), burst: 60);
        // With the first 60, three bursts at 0, 0.7 and 1.4 seconds make 140 pieces. The duration
        // of 2 has to stay longer than the last burst's time, or that burst is lost.
        leaving.Joy.Bursts.Add(new(0.7f, 40));
        leaving.Joy.Bursts.Add(new(1.4f, 40));
        leaving.Joy.Duration = 2;
        leaving.Joy.PlayOnStart = false;
        leaving.Joy.ConeAngle = 65;
        leaving.Joy.Speed = new(0.15f, 1);
        leaving.Joy.Life = new(1.2f, 2.4f);
        leaving.Joy.StartColor = Paint.Any(Paint.Red, Paint.Yellow, Paint.Green, Paint.Blue, Paint.Pink);
        // Here the box stands before its customer, whose face stays free; the hand that brings it may miss by a lot.
        var arms = Child("顾客", customer.Transform, new(0, 0.02f, 0.2f));
        Block(arms, new(0.62f, 0.85f, 0.5f), new(0, 0.18f, -0.12f), isTrigger: true);
        var box = Child("鱼桶", customer.Transform);
        // Also in scene coordinates: the box gets its offset from a customer who already stands at
        // arrival. As a child it then travels along when the customer moves. The cleared rotation
        // undoes the customer's -128.
        box.Transform.Position = boxPlace;
        box.Transform.Rotation = Quaternion.Identity;
        Block(box, new(0.3f, 0.3f, 0.3f), new(0, 0.08f, 0), isTrigger: true);
        // Both xiadun and zoulu play the same carried clip.
        var motions = Content.Plain("FishTub", ("idle", "FishTub/idle"), ("xiadun", "FishTub/carried"), ("zoulu", "FishTub/carried"));
        var tub = Animated("FishTub", box.Transform, motions, default, 0.22f);
        leaving.yutong = box;
        // Hung on a part inside the tub's model, so the fish follow the tub's motion. The path
        // must exist in the model; the exclamation mark only quiets the compiler.
        leaving.BarrelAfishpos = Child("Fish", tub.Transform.Find("Root/Body")!);
        Vector3[] places = [new(-0.2f, 0.9f, -0.1f), new(0.2f, 0.86f, -0.14f), new(0.02f, 0.98f, 0.22f)];
        Vector3[] turns = [new(-62, 200, 0), new(-58, 150, 0), new(-66, 178, 0)];
        // Three places, each with the turn of the same index, so both arrays must stay equally
        // long.
        for (int i = 0; i < 3; i++) leaving.fishpos[i] = Child($"Place{i}", leaving.BarrelAfishpos.Transform, places[i], turns[i]).Transform;
        return customer;
    }

    /// <summary>An animal that buys fish: what it says when it comes, thanks, gets nothing or too little, and how its steps sound.</summary>
    readonly record struct Animal(
        string Model, string Kind, FishcustomerType Type,
        string Come, string Thanks1, string Thanks2, string Empty, string Few, string Steps, float Size);
}
