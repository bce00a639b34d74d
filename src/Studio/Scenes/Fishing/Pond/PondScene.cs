using Gofishing;
using Zorbly.Fishing;

namespace Studio.Fishing;

/// <summary>The pond in late light: the child looks over the finch's shoulder, away from the sun's end of the world along -z.</summary>
sealed partial class PondScene : FishingScene
{
    /// <summary>The middle of everything, for the finch stands a little aside.</summary>
    const float middle = -0.8f;

    /// <summary>Where along z fish swim and the bait falls.</summary>
    const float lane = 3.05f;

    /// <summary>
    /// Where along z a fish is won. One that has bitten first draws back by 1.1. A whirlpool opens 1.3 nearer to the child than it is then,
    /// and drags a fish whose line stays taut over this, so it can't hold it before.
    /// </summary>
    const float landing = lane + 0.15f;

    static readonly Vector3 finchPlace = new(0.3f, 0.27f, 8.15f), firstCast = new(-1, 0, lane);

    GofishingControl pond = null!;
    Fishtip tips = null!;

    public override string Name => "Scene_Fishing";

    protected override void Build()
    {
        pond = Root("Pond").Add(new GofishingControl { fishcustomtarget = Asset<FishCustomTarget>("tables/fish") });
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
            ToSun = new(0.3f, 0.62f, -0.55f), Sun = new(1.14f, 0.9f, 0.64f), FromAbove = new(0.86f, 0.84f, 0.9f), FromBelow = new(0.72f, 0.58f, 0.5f),
            SkyTop = Color.Hex(0x8fc7e8), SkyLow = Color.Hex(0xffdba0), Mist = Color.Hex(0xffdcae, 0.75f), MistFrom = 20, MistTo = 48,
        };
        evening.Dusk = new()
        {
            ToSun = new(0.35f, 0.3f, -0.75f), Sun = new(1.15f, 0.68f, 0.5f),
            FromAbove = new(0.78f, 0.66f, 0.9f), FromBelow = new(0.72f, 0.52f, 0.56f),
            SkyTop = Color.Hex(0x5b62b8), SkyLow = Color.Hex(0xff9a78), Mist = Color.Hex(0xf09a8c, 0.8f), MistFrom = 18, MistTo = 46,
        };
        evening.Sun = sun;
        evening.Depth = 7.4f;
        evening.Water = water;
        evening.WaterAtDusk = Color.Hex(0x3b6fa0);
        evening.FarAtDusk = Color.Hex(0xff9d7c);
    }
}
