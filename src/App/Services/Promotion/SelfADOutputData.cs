/*
 * Holds what a game needs to show a promotion, copied from a server record by From or left empty
 * when none fits.
 */
namespace Lumetto.Product.SuperApp;

/// <summary>A promotion for a game to show.</summary>
public class SelfADOutputData
{
    public SelfADType adType;
    public string? icon = "";
    public SelfADOutputDataAudio[]? audio = [];
    public string? moduleName = "";

    /// <summary>The server had nothing that fits.</summary>
    public bool IsDefault => icon == "" && audio is not { Length: > 0 };

    /// <summary>
    /// Leaves adType for GetOutputData to set; a record without audio gives null.
    /// </summary>
    public static SelfADOutputData From(SelfADServerData record) => new()
    {
        icon = record.logo,
        audio = record.audio is null ? null : Array.ConvertAll(record.audio, static line => new SelfADOutputDataAudio { content = line.content, url = line.url }),
        moduleName = record.child_code,
    };
}
