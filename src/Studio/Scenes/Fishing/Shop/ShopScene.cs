using Gofishing;
using Lumetto.Zorbly.Mellowby;
using Zorbly.Fishing;

namespace Studio.Fishing;

/// <summary>The bait shop: a counter for the customers, and behind the scenes a kitchen table and a mixer, each with a camera of its own.</summary>
sealed partial class ShopScene : FishingScene
{
    /// <summary>Everything here is so much smaller than elsewhere: kitchen things fall slowly, and so they look heavy.</summary>
    const float small = 0.3f;

    /// <summary>Kitchen things are modelled as large as animals.</summary>
    const float tiny = 0.1f;

    /// <summary>Food on the board. At this size even the meat is narrower than its place: wider, it would press its neighbour through the board.</summary>
    internal const float FoodSize = 0.082f;

    static readonly Vector3 kitchen = new(6, 0, 0), mixing = new(12, 0, 0);

    FishCamera cameras = null!;
    Button back = null!;

    public override string Name => "Scene_MainScene";

    protected override void Build()
    {
        var look = Root("Light").Add<SceneLook>();
        look.Look = new()
        {
            ToSun = new(-0.5f, 0.75f, -0.7f), Sun = new(1.1f, 0.95f, 0.76f),
            FromAbove = new(0.96f, 0.92f, 0.88f), FromBelow = new(0.8f, 0.66f, 0.56f),
            SkyTop = Color.Hex(0xffc98a), SkyLow = Color.Hex(0xffe9c4),
        };
        cameras = Root("Cameras").Add<FishCamera>();
        tables = Root("Cook").Add<MakeFoodcontrol>();
        BuildScreen();
        BuildShop();
        BuildKitchen();
        BuildMixer();

        var flow = Root("Flow");
        var control = flow.Add(new FishGameControl { fishcustomtarget = Asset<FishCustomTarget>("tables/fish"), backBtn = back });
        for (int level = 0; level < 3; level++) control.numberImage[level] = Asset<Sprite>($"pictures/Order{level}");
        back.Clicked.Calls.Add(new() { Target = control, Method = nameof(FishGameControl.BackButton) });
        flow.Add<StoshColor>();

        flow.Add(new Fishtip { Mousetip = [Finger("移动手指", false), Finger("点击手指", true)] });
        flow.Add<ShopHint>();
        // Between two rooms of one house it's quick.
        Content.Get<SceneObject>(StreetTransition.Name).Copy(Root("Transition").Transform).Get<ControlUV>()!.AnimaTime = 0.6f;
    }
}
