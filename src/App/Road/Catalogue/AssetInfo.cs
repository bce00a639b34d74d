using System.Xml.Serialization;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

/// <summary>A game, story or module of the catalogue: the bundle that it comes in and the scene that begins it.</summary>
public class AssetInfo
{
    /// <summary>The bundle's file, without <see cref="category"/>, its ending.</summary>
    [XmlAttribute] public string? name;

    /// <summary>What the list of games finds it by.</summary>
    [XmlAttribute] public string? traditional;

    /// <summary>What all other lists find it by.</summary>
    [XmlAttribute] public string? description;

    /// <summary>The scene in the bundle that begins it.</summary>
    [XmlAttribute] public string? extra;

    /// <summary>Marks the one of several bundles that begins a module.</summary>
    [XmlAttribute] public string? sceneName;
    [XmlAttribute] public string? category;
    [XmlAttribute] public string? bundleIdentifier4Android;

    // Only scripts make something of these.
    [XmlAttribute] public int bytes, downloadType, videoLength;
    [XmlAttribute] public string? id, bundleIdentifier4iOS, appkey, url, platform, resName, ver, versionCode, path, downloadPath, storytype, resPath;
    [XmlAttribute] public bool inside;
    public int count;
    [XmlIgnore] public string? size, md5;
    [XmlIgnore] public float progress;

    public string? GetBundleIdentifier() => string.IsNullOrEmpty(bundleIdentifier4Android) ? extra : bundleIdentifier4Android;

    /// <summary>What something is called now, by any name that it has had, sections included.</summary>
    public static string GetTextNewName(string normalName) => normalName switch
    {
        "游戏" or "职业馆" => BasicEntryInternalExt.IsChannelInternational() ? "APP" : "生活体验",
        _ => GlobalData.GetNewNameByOldName(normalName),
    };

    /// <summary>The same for packages with names of their own.</summary>
    public static string GetSpecialName(string normalName) => GlobalData.GetNewNameByOldName(normalName);
    public static string GetOlympic(string normalName) => GlobalData.GetNewNameByOldName(normalName);
    public static string GetSpecialDescription(string normalName) => normalName;

    /// <summary>The section that a module belongs to, by another name of it.</summary>
    public static string GetModulePrefix(string normalName) => normalName switch
    {
        "BOLLEISLAND" or "学习馆" => DataPrefs.BOLLEISLAND,
        "STORY" or "梅洛街" => DataPrefs.STORY,
        "GAME" or "职业馆" => DataPrefs.GAME,
        _ => normalName,
    };

    /// <summary>What a module of the islands was called before. This edition has none.</summary>
    public static string GetBolleDescription(string normalName) => "";
}
