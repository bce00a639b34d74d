/*
 * Constant keys for GameAudio, whose Say methods add the packed path to those in its international
 * set when the build calls for it. A key must equal the clip's name except for case, as
 * GameAudioLoader compares them that way.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What is said in the game, by the keys of the recordings.</summary>
public static class Voices
{
    /// <summary>
    /// HowToWake isn't in the international set, so Say plays it by its plain key in every build.
    /// </summary>
    public const string
        Welcome = "vYX2501001",
        Ready = "vYX2501002",
        Asleep = "vYX2501003",
        HowToWake = "vYX2501004",
        NewFriend = "vYX2501005",
        HoldToSwim = "vYX2502001",
        LookOut = "vYX2502002",
        GotAway = "vYX2502003",
        Gobbled = "vYX2502004",
        ImBack = "vYX2502005",
        GoldenTime = "vYX2502006",
        TryAgain = "vYX2502007",
        TakeMeToFish = "vYX2502008",
        WhereAreYou = "vYX2502009",
        Hungry = "vYX2502010",
        NoStar = "vYX2503001",
        OneStar = "vYX2503002",
        TwoStars = "vYX2503003",
        ThreeStars = "vYX2503004",
        AllStars = "vYX2503005",
        CrownIsYours = "vYX2503006",
        WhoIsThat = "vYX2503007",
        CatchIt = "vYX2504001",
        SwimAway = "vYX2504003",
        IveGrown = "vYX2504004",
        FillTheBottle = "vYX2504005";
}
