using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What the game's sounds are called. Scenes and recordings know them by these keys.</summary>
public static class Sounds
{
    public const string
        Water = "YX2501001",
        Click = "YX2501002",
        Heart = "YX2501004",
        Gold = "YX2501005",
        Cheer = "YX2501006",
        AllThreeStars = "YX2501008",
        Show = "YX2501009",
        Danger = "YX2501010",
        Grow = "YX2501011",
        Eaten = "YX2501012",
        Swim = "YX2501013",
        Unlock = "YX2501015",
        Arrive = "YX2501016",
        Bone = "YX2501019",
        Change = "YX2501021",
        Tick = "YX2501022",
        OneStar = "YX2501023",
        TwoStars = "YX2501024",
        ThreeStars = "YX2501025",
        FourStars = "YX2501026",
        Crown = "YX2501027",
        Reveal = "YX2501028",
        AllFourStars = "YX2501029",
        CalmMusic = "YX25BGM01",
        ChaseMusic = "YX25BGM02",
        GoldenMusic = "YX25BGM03";

    /// <summary>Keys of our own, for which the old ones had no sound.</summary>
    public const string
        Plop = "FishPlop",
        Toot = "FishToot";

    /// <summary>The three notes of the tune that eating makes, from 1.</summary>
    public static string Point(int note) => $"YX2501020_{note}";

    /// <summary>The bite of a computer fish of this level.</summary>
    public static string Bite(int level) => $"YX2503001_{FishTools.GetTrueAIIndex(level)}";

    /// <summary>What one of the child's fish says.</summary>
    public static string Fish(int index, FishMood mood) => (index, mood) switch
    {
        (8, FishMood.Yum) => "YX2503002_5", // the last fish has these two the other way round
        (8, FishMood.Hey) => "YX2503002_4",
        (8, _) => $"YX2503002_{(int)mood}",
        _ => $"YX250200{FishTools.GetTruePlayerIndex(index)}_{(int)mood}",
    };
}
