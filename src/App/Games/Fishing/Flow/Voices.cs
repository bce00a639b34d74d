/*
 * Holds catalogue keys only. AudioManager.PlayVoiceForDescription puts the child's language before
 * a key and looks that up, so one constant serves every language. If the catalogue has no such
 * entry, nothing is spoken and the game goes straight on. The keys follow no pattern that code
 * could count on, so a line is chosen by its constant and never by arithmetic.
 */
namespace Zorbly.Fishing;

/// <summary>Keys of all lines that are spoken in the fishing game. Their words stand beside the recordings.</summary>
public static class Voices
{
    /// <summary>
    /// Lines for the work in the shop. AddFlour, for one, is spoken when the box of flour is picked
    /// up.
    /// </summary>
    public const string
        ComingRightUp = "DY16002",
        MakeBait = "DY16003",
        ChooseThree = "DY16007",
        CutIt = "FishingCut",
        FillBowl = "FishingFillBowl",
        PressButton = "FishingPressButton",
        TipBowl = "DY16008",
        BaitIsReady = "DY16009",
        Meat = "DY16024",
        Corn = "DY16025",
        Worm = "DY16026",
        Shrimp = "DY16027",
        YellowFish = "DY16028",
        Seaweed = "DY16029",
        Yam = "DY16030",
        SweetPotato = "DY16031",
        AddWater = "DY16032",
        AddFlour = "DY16033",
        InItGoes = "DY16034";

    /// <summary>
    /// The number in a Wants key is the size of the order, 4 + 2 * level: level 0 wants 4 fish,
    /// level 1 wants 6 and level 2 wants 8.
    /// </summary>
    public const string
        HedgehogHello = "DY16056",
        HedgehogWants4 = "DY16066",
        HedgehogWants6 = "DY16068",
        HedgehogWants8 = "DY16070",
        HedgehogThanks = "DY16067",
        HedgehogPromises = "DY16069",
        HedgehogGotFew = "DY16071",
        HedgehogGotNone = "DY16065",
        HedgehogLeaves = "DY16102";

    /// <summary>
    /// The same nine lines as the hedgehog's, in the same order; a line added for one customer
    /// needs its match in the other two.
    /// </summary>
    public const string
        RabbitHello = "DY16072",
        RabbitWants4 = "DY16073",
        RabbitWants6 = "DY16075",
        RabbitWants8 = "DY16077",
        RabbitThanks = "DY16074",
        RabbitPromises = "DY16076",
        RabbitGotFew = "DY16078",
        RabbitGotNone = "DY16079",
        RabbitLeaves = "DY16104";

    public const string
        HippoHello = "DY16058",
        HippoWants4 = "DY16059",
        HippoWants6 = "DY16061",
        HippoWants8 = "DY16063",
        HippoThanks = "DY16060",
        HippoPromises = "DY16062",
        HippoGotFew = "DY16064",
        HippoGotNone = "DY16057",
        HippoLeaves = "DY16103";

    /// <summary>
    /// Catch4, Catch6 and Catch8 match the three sizes of order. TurnWheel is repeated every five
    /// seconds while Fishtip shows how to turn the wheel.
    /// </summary>
    public const string
        HangBait = "DY16010",
        GotIt = "DY16011",
        BigFish = "DY16012",
        GoodAtThis = "DY16013",
        GotThemAll = "DY16014",
        NoFishHere = "DY16080",
        KeepTurning = "DY16081",
        TapWater = "DY16083",
        TurnWheel = "DY16084",
        OneFishOneLight = "DY16085",
        Catch4 = "DY16086",
        Catch6 = "DY16087",
        Catch8 = "DY16088",
        GoldenFish = "DY16090",
        FriendsCome = "DY16091",
        StrongFish = "DY16092",
        TimeIsUp = "DY16093",
        BeforeSunset = "DY16096",
        OneMoreMinute = "DY16097",
        HoldOn = "DY16098",
        AwayItGoes = "DY16099";

    public const string
        GiveFish = "DY16094",
        GiveThese = "DY16101",
        NoFishToday = "DY16100";
}
