using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>The runner's sounds and spoken lines. The ids are those of its sound table.</summary>
public static class RoadSounds
{
    // ---- the car ----
    public const string ChangeLane = "BZWK01002", SpeedUp = "BZWK01024", Rocket = "BZWK01025", Gate = "BZWK01027";
    public const string Bump = "BZWK01005", Boing = "BZWK01022", Oops = "BZWK01006", Honk = "BZWK01007", BallPops = "BZWK01021";
    public const string GliderOpens = "BZWK01012", Wind = "BZWK01013", Landing = "BZWK01016";
    public const string LowPower = "BZWK01008", NoPower = "BZWK01011", Charger = "BZWK01020", Charged = "BZWK01036";

    // ---- the land ----
    public const string RingMagic = "BZWK01014", RingAhead = "BZWK01015", Splash = "BZWK01017", Train = "BZWK01018", Birds = "BZWK01019";

    /// <summary>Followed by the ring's own number.</summary>
    public const string RingStar = "BZWK01026_";

    // ---- begin and end ----
    public const string Opening = "BZWK01031", Ready = "BZWK01023", Countdown = "BZWK01032";
    public const string Firework = "BZWK01004", Cheer = "BZWK01028", DrumRoll = "BZWK01034";
    public const string Lost = "BZWK01035", LostMusic = "BZWKBGM02";
    public const string LoadingMusic = "BZWK01029", DriveOff = "BZWK01030";

    // ---- spoken lines ----
    public const string NewCar = "vBZWK01043", AlmostThere = "vBZWK01046", YourFireworks = "vBZWK01047", Again = "vBZWK01048", SunHelps = "runner_sun";

    /// <summary>For a row of rockets.</summary>
    public static readonly string[] Praise = ["runner_row", "runner_driver", "runner_hooray"];
}
