namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>A recommendation of another app.</summary>
public class SelfADOutputData
{
    public SelfADDataType adType;
    public string? icon = "";
    public SelfADOutputDataAudio[]? audio = [];
    public string? moduleName = "";

    /// <summary>There is none.</summary>
    public bool IsDefault => icon == "" && audio is not { Length: > 0 };
}
