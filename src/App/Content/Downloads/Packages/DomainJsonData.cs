namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>The list of content servers, the preferred one first.</summary>
public sealed record DomainJsonData(IReadOnlyList<string> Domains)
{
    /// <summary>The list as it came from the server.</summary>
    public static string FilePath => Path.Combine(Folders.Persistent, "domain.json");

    /// <summary>Null for a text that names no server.</summary>
    public static DomainJsonData? Parse(string? json)
    {
        List<string> domains = [.. LumettoSigner.FirstOfReply(json, "domian")?.AsList()?.Select(static item => item?.AsString() ?? "").Where(static domain => domain != "") ?? []];
        return domains.Count > 0 ? new(domains) : null;
    }

    public static DomainJsonData? Load() => File.Exists(FilePath) ? Parse(LmFileUtil.ReadAllText(FilePath)) : null;

    /// <summary>Keeps the text for later runs if it names a server; otherwise the older one stays.</summary>
    public static DomainJsonData? Take(string json)
    {
        var list = Parse(json);
        if (list is not null) FileHelper.WriteTextToFile(FilePath, json);
        return list;
    }
}
