namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>A recommendation as the server sends it.</summary>
public class SelfADServerData
{
    public string? logo;
    public uint starttime;
    public string? type;
    public uint endtime;
    public string? version, update_time, child_code, app_name;
    public SelfADServerAudioData[]? audio;
}
