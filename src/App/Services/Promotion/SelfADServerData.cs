namespace Lumetto.Product.SuperApp;

/// <summary>A promotion as the server describes it, by the server's names.</summary>
public class SelfADServerData
{
    /// <summary>The picture.</summary>
    public string? logo;

    /// <summary>Unix seconds, as <see cref="endtime"/>.</summary>
    public uint starttime;

    /// <summary>One of <see cref="SelfADServerDataType"/>.</summary>
    public string? type;
    public uint endtime;
    public string? version, update_time;

    /// <summary>The module that it is for.</summary>
    public string? child_code;
    public string? app_name;
    public SelfADServerAudio[]? audio;
}
