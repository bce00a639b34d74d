using Lumetto.CodingTools;

namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The list of content servers. It names one at least.</summary>
public sealed record DomainJsonData(DomainItemData datas)
{
    /// <summary>The list as it came from the server.</summary>
    public static string FilePath => Path.Combine(Folders.Persistent, "domain.json");

    /// <summary>Null for a text that names no server.</summary>
    public static DomainJsonData? Parse(string? json)
    {
        var sent = LmJson.DeserializeOrNull(json)?.To<DownloadDomain.DomainJsonData>()?.data?.FirstOrDefault()?.domian;
        List<string> domains = [.. sent?.Where(static domain => !string.IsNullOrEmpty(domain)) ?? []];
        return domains.Count > 0 ? new(new DomainItemData(domains)) : null;
    }

    public static DomainJsonData? Load() => File.Exists(FilePath) ? Parse(LmFileUtil.ReadAllText(FilePath)) : null;

    /// <summary>Keeps the text for later runs if it names a server; otherwise the older one stays. What can't be written serves all the same.</summary>
    public static DomainJsonData? Take(string json)
    {
        var list = Parse(json);
        if (list is not null) LmFileUtil.WriteAllText(FilePath, json);
        return list;
    }
}
