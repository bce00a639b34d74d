using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using ServerList = Lumetto.Yiro.AssetBundleManager.DomainJsonData;

namespace Lumetto.CodingTools;

/// <summary>The content server of this run. The list of servers is fetched once a day at most.</summary>
public static class DownloadDomain
{
    const string _domainTimeDesc = "DomainTime";

    static string _domain = "";

    /// <summary>Further servers, as far as they are known.</summary>
    public static List<string> StandbyDomain { get; } = [];

    /// <param name="action">Gets the server, now or in a later frame.</param>
    public static void GetDomainUrl(Action<string>? action)
    {
        string time = Prefs.GetText(_domainTimeDesc);
        if (_domain != "") action?.Invoke(_domain);
        else if (File.Exists(ServerList.FilePath) && (!long.TryParse(time, out long seconds) || !TimeUtility.IsNewDay(seconds))) GetLocalData(action);
        else GetNetWorkData(action);
    }

    public static void GetNetWorkData(Action<string>? action)
    {
        if (!NetWorkUtility.IsNetworkReachability || LumettoSigner.getDomainJsonUrl == "")
        {
            action?.Invoke(LumettoSigner.NowStandbyDomainUrl);
            return;
        }
        DownloadTool.Get(LumettoSigner.getDomainJsonUrl).DownloadText(text =>
        {
            if (ServerList.Take(text) is not null) Prefs.Set(_domainTimeDesc, $"{TimeUtility.GetCurrentTimeStamp()}");
            DisposeJson(action, text);
        }).OnFailure(_ =>
        {
            DebugBuild.LogError("下载域名json错误！！！,启用本地域名");
            action?.Invoke(LumettoSigner.NowStandbyDomainUrl);
        });
    }

    public static void GetLocalData(Action<string>? action) => DisposeJson(action, LmFileUtil.ReadAllText(ServerList.FilePath));

    /// <summary>Reads a list. One without servers leaves the stored server in use.</summary>
    public static void DisposeJson(Action<string>? action, string result)
    {
        var domains = ServerList.Parse(result)?.datas.domains;
        if (domains is not null) _domain = domains[0];
        action?.Invoke(domains is null ? LumettoSigner.NowStandbyDomainUrl : _domain);
        foreach (string domain in domains?.Skip(1) ?? [])
            if (!StandbyDomain.Contains(domain)) StandbyDomain.Add(domain);
    }

    /// <summary>The list of servers as it is sent. Only the first record counts.</summary>
    [Serializable]
    public sealed class DomainJsonData
    {
        public string status = "";
        public List<DomainData?>? data;
    }

    [Serializable]
    public sealed class DomainData
    {
        public List<string>? domian;
    }
}
