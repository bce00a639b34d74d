using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

/// <summary>
/// The pond in late light: the child looks over the finch's shoulder, along -z. All of its water takes casts, so it is small:
/// a fish notices bait only within 1.
/// </summary>
sealed partial class PondScene : FishingScene
{
    /// <summary>The middle of everything, for the finch stands a little aside.</summary>
    const float middle = -0.8f;

    /// <summary>How far along z fish swim, and from where on the jetty is in their way.</summary>
    const float farEnd = -0.3f, nearEnd = 6.6f;

    /// <summary>Where along z a fish is won: so near that the finch can lift it out.</summary>
    const float landing = 6.95f;

    static readonly Vector3 finchPlace = new(0, 0.3f, 8.15f), firstCast = new(-1.1f, 0, 2.9f);

    /// <summary>From where the child sees the pond.</summary>
    static readonly Vector3 eye = new(middle, 2.8f, 11.15f);

    GofishingControl pond = null!;
    Fishtip tips = null!;

    public override string Name => "Scene_Fishing";

    protected override void Build()
    {
        pond = Root("Pond").Add(new GofishingControl { fishcustomtarget = Asset<FishCustomTarget>("tables/fish"), FarEnd = farEnd - 0.9f });
        tips = Root("Tips").Add(new Fishtip { Mousetip = [Finger("移动手指", false), Finger("点击手指", true)] });

        BuildLand();
        BuildFinch();
        BuildFish();
        BuildEffects();
        BuildScreen();
        Root("Hints").Add<PondHint>();

        var evening = Root("Light").Add<EveningLight>();
        var look = evening.Object.Add<SceneLook>();
        evening.Day = look.Look = new()
        {
            ToSun = new(0.35f, 0.8f, 0.35f), Sun = new(1.08f, 0.98f, 0.82f), FromAbove = new(0.92f, 0.94f, 1), FromBelow = new(0.78f, 0.7f, 0.6f),
            SkyTop = Color.Hex(0x6cc4f7), SkyLow = Color.Hex(0xd2ecfc), Mist = Color.Hex(0xe6f6ff, 0.4f), MistFrom = 20, MistTo = 60,
        };
        evening.Dusk = new()
        {
            ToSun = new(0.35f, 0.5f, -0.3f), Sun = new(1.12f, 0.72f, 0.56f),
            FromAbove = new(0.78f, 0.68f, 0.9f), FromBelow = new(0.72f, 0.52f, 0.56f),
            SkyTop = Color.Hex(0x5b62b8), SkyLow = Color.Hex(0xff9a78), Mist = Color.Hex(0xf09a8c, 0.6f), MistFrom = 18, MistTo = 56,
        };
        evening.Sun = sun;
        evening.Depth = 7;
        evening.Water = water;
        evening.WaterAtDusk = Color.Hex(0x4a7fe0);
        evening.FarAtDusk = Color.Hex(0xffae90);
    }
}
