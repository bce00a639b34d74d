using System.Xml.Serialization;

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

    /// <summary>What a game is called now, by any name that it has had.</summary>
    public static string GetTextNewName(string normalName) => Lumetto.zorblyV2.GlobalData.GetNewNameByOldName(normalName);

    public string? GetBundleIdentifier() => string.IsNullOrEmpty(bundleIdentifier4Android) ? extra : bundleIdentifier4Android;
}
