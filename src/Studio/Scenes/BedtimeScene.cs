/*
 * Builds the night garden: light and camera, then land and sky, then the finch and all that
 * GoodNight is given. The order matters, because EveningGarden.Build has to fill the land before
 * its Glow and House are looked up by name. GoodNight gets its actors as references, so it's made
 * after them, and the back button comes last because it calls GoodNight.
 */
using Zorbly.Stories;

namespace Studio;

/// <summary>The garden at night, where the finch says good night.</summary>
sealed class BedtimeScene : SceneDesign
{
    /// <summary>Darker than the evenings of the stories: it is time to sleep.</summary>
    public static readonly Look Light = EveningGarden.Light with
    {
        Sun = new(0.36f, 0.37f, 0.72f), FromAbove = new(0.2f, 0.24f, 0.6f), FromBelow = new(0.17f, 0.16f, 0.36f),
        Mist = Color.Hex(0x2b3078, 0.6f), SkyTop = Color.Hex(0x0a1040), SkyLow = Color.Hex(0x4b43a4),
    };

    public override string Name => SceneName.bedroom;

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = Light;
        var camera = Look(new(0, 2.7f, -12), new(0, 1.35f, 0));
        camera.Clear = CameraClear.Sky;
        camera.Add<FitView>();
        var land = Root("Land").Transform;
        var sky = Root("Stars").Transform;
        EveningGarden.Build(this, land, sky, stars: 60);
        EveningGarden.PutMoon(sky, new(-4.5f, 5.6f, 20));

        var finch = HomeWorld.Stand(this, "Finch", land, 0, 0, turn: 180).Add<HomeFinch>();
        // The place's x serves as phase too, so the three get -3.4, -1.6 and 1.9 and don't twinkle
        // in step.
        foreach (var firefly in (Vector3[])[new(-3.4f, 1.1f, 0.4f), new(-1.6f, 1.9f, 2.2f), new(1.9f, 0.8f, -0.6f)])
            EveningGarden.Glow(this, land, firefly, 0.55f, Color.Hex(0xd8ff60, 0.9f)).Add(new Twinkle { Phase = firefly.X });
        land.Find("Glow")!.Object.Active = false; // the one of other evenings
        var house = land.Find("House")!;
        var star = EveningGarden.Picture(this, "SmallStar", sky, new(-18, 12.2f, 60), 2.6f);
        // Starts hidden; GoodNight holds it as its ShootingStar.
        star.Object.Active = false;
        var step = new SceneObject("Step", land).Transform;
        // An empty object that only marks a place. Its height comes from the ground itself, so it
        // stays right if the land is reshaped.
        step.LocalPosition = HomeLand.Ground(4, 1.5f).Place;
        var window = EveningGarden.Picture(this, "Glow", land, new(3.2f, 0.93f, 2.2f), 1.1f); // over the pane, not only brighter than it
        window.Color = Color.Hex(0xffd45a);
        var goodNight = Root("Night").Add(new GoodNight
        {
            Finch = finch, Friends = HomeWorld.HideFriends(this, land), Door = house.Find("Root/Door"), Step = step, ShootingStar = star,
            DoorLight = EveningGarden.Glow(this, land, new(4, 0.7f, 1.62f), 2.2f, Color.Hex(0xffb648, 0)), WindowLight = window,
            Hop = Effect("boing"), Latch = Effect("click"), Chime = Effect("magic"),
        });
        Root("Music").Add(new AudioSource { Clip = Sound("music/stars"), Loop = true, PlayOnStart = true, Volume = 0.35f });

        var face = Picture("Back", Screen(), new(0, 1), new(110, -110), 130);
        // The call is kept as a target and a method's name; nameof lets it follow when PlayOn is
        // renamed.
        face.Object.Add<Button>().Clicked.Calls.Add(new() { Target = goodNight, Method = nameof(GoodNight.PlayOn) });
    }
}
