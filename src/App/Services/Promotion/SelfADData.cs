namespace Lumetto.Product.SuperApp;

/// <summary>What the engine remembers from one run of the app to the next. Stored as JSON by these names.</summary>
public class SelfADData
{
    /// <summary>No more promotions in this run.</summary>
    public bool normalChannelDisabled;
    public bool installChannelDisabled, updateChannelDisabled;

    /// <summary>For how many more runs they stay disabled.</summary>
    public byte installChannelDisableTimes, updateChannelDisableTimes;

    /// <summary>Seconds of the last runs, the oldest first.</summary>
    public List<float> averagePlayTimes = [];

    /// <summary>Promotions that the child took up, after which the other app was still missing or old.</summary>
    public byte installFailTimes, updateFailTimes;

    /// <summary>Refusals to open the other app.</summary>
    public byte jumpFailTimes;

    /// <summary>Which of the other app's modules is promoted next.</summary>
    public short lastJumpModuleIndex;

    /// <summary>The holiday at the last reset: 0 for none, -1 before the first.</summary>
    public int holidayIndex = -1;
}
