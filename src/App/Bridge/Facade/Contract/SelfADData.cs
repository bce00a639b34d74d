namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>How often recommendations were shown and refused.</summary>
public class SelfADData
{
    public bool normalChannelDisabled, installChannelDisabled, updateChannelDisabled;
    public byte installChannelDisableTimes, updateChannelDisableTimes;
    public List<float> averagePlayTimes = [];
    public byte installFailTimes, updateFailTimes, jumpFailTimes;
    public short lastJumpModuleIndex;
    public int holidayIndex = -1;
}
