using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>Which games, stories and modules there are, and settings of the engine that they change.</summary>
public static partial class GlobalData
{
    static List<AssetInfo>? _subpackage1AssetInfos, _subpackage2AssetInfos, _subpackage3AssetInfos, _subpackage4AssetInfos;

    static IAppSettingsProvider? _downloadData;

    /// <summary>For scripts: the story that the child is about to enter, and whether its package is to go afterwards.</summary>
    public static string _enterStoryName = "";
    public static bool needUnloadSubpackageManager;

    /// <summary>What the app remembers of its modules.</summary>
    public static IAppSettingsProvider DownloadData => _downloadData ??= GetMoudleDataProvider(".downloaddata");

    /// <summary>The game was started from outside, and begins without asking for anything.</summary>
    public static bool IsPush { get; set; }

    /// <summary>Stories.</summary>
    public static List<AssetInfo> GetSubpackage1AssetInfos() => Read(ref _subpackage1AssetInfos, "配置/故事");

    /// <summary>Games.</summary>
    public static List<AssetInfo> GetSubpackage2AssetInfos() => Read(ref _subpackage2AssetInfos, "配置/游戏");

    /// <summary>Modules of the learning halls.</summary>
    public static List<AssetInfo> GetSubpackage3AssetInfos() => Read(ref _subpackage3AssetInfos, "配置/博乐岛");

    /// <summary>Modules of the city, which international editions prefer.</summary>
    public static List<AssetInfo> GetSubpackage4AssetInfos() => Read(ref _subpackage4AssetInfos, "配置/星港城");

    public static List<AssetInfo> GetSubpackage1AssetInfos(string name) => Described(GetSubpackage1AssetInfos(), name);
    public static List<AssetInfo> GetSubpackage3AssetInfos(string name) => Described(GetSubpackage3AssetInfos(), name);
    public static List<AssetInfo> GetSubpackage4AssetInfos(string name) => Described(GetSubpackage4AssetInfos(), name);

    public static AssetInfo? GetSubpackage2AssetInfo(string? name) => GetSubpackage2AssetInfos().Find(game => game.traditional == name);

    /// <summary>A store of a module's own, which is written when its owner says so.</summary>
    public static IAppSettingsProvider GetMoudleDataProvider(string moduleDataName)
    {
        var provider = new CodingTools.AssignAppSettingsPersistantProvider(moduleDataName);
        var store = new CodingTools.MyBinaryDataStorage();
        store.Load(provider);
        store.OnSave += (_, _) => store.Save(provider);
        return store;
    }

    static List<AssetInfo> Described(List<AssetInfo> all, string name) => all.FindAll(info => info.description == name);

    /// <summary>A list that can't be read is empty, and tried again the next time.</summary>
    static List<T> Read<T>(ref List<T>? list, string path)
    {
        if (list is null && Resources.Load<TextAsset>(path) is { } file) list = XmlUtility.DeserializeXml<Records<T>>(file.Bytes);
        return list ?? [];
    }

    /// <summary>The root of a list's file, "ArrayOf" and the record's name.</summary>
    public sealed class Records<T> : List<T>;
}
