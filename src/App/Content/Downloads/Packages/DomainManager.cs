namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Chooses the content server for each package and starts its download there.</summary>
public sealed class DomainManager : BehaviourSingleton<DomainManager>
{
    /// <summary>The server chosen for a package, until its download starts.</summary>
    public static Dictionary<string, string> realUrlList { get; } = [];

    /// <summary>Where a package's server comes from: -1 for the stored one, 0 for the list, from 1 on for the standby servers.</summary>
    public static Dictionary<string, int> downLoadTypeDic { get; } = [];
    public static int standbyDomainCount { get; private set; }

    public static void DownloadFromUrlCombine(PackageDownloader packageDownloader, string filename)
    {
        realUrlList[filename] = "";
        downLoadTypeDic.TryAdd(filename, -1);
        if (Ins is null) return;
        string stored = LumettoSigner.NowStandbyDomainUrl;
        if (IsAbroad(stored))
        {
            Log.Error("---------国内, 本地存储的域名包括.org，重置--------- " + filename);
            LumettoSigner.NowStandbyDomainUrl = LumettoSigner.jsonData?.datas.domains[0] ?? "";
            downLoadTypeDic[filename] = 0;
        }
        if (stored == "" || downLoadTypeDic[filename] != -1) UseDomainUrlJsonUrl(filename, Begin);
        else
        {
            realUrlList[filename] = stored;
            GetDomainUrlJson(Begin);
        }

        void Begin()
        {
            realUrlList.Remove(filename, out string? url);
            Common.CommonBaseUrlName = url ?? "";
            if (packageDownloader != null) packageDownloader.StartDownload([url ?? ""], [filename]);
        }
    }

    /// <summary>Reads the list of servers, from the device if it is there.</summary>
    public static void GetDomainUrlJson(Action? action)
    {
        if (DomainJsonData.Load() is not { } list)
        {
            DownLoadDomainUrlJson(action);
            return;
        }
        Use(list);
        if (LumettoSigner.NowStandbyDomainUrl != list.datas.domains[0]) LumettoSigner.NowStandbyDomainUrl = list.datas.domains[0];
        action?.Invoke();
    }

    public static void DownLoadDomainUrlJson(Action? action) => Ins?.StartRoutine(GetDomainUrlJsonResult(action));

    public static IEnumerator GetDomainUrlJsonResult(Action? action)
    {
        if (LumettoSigner.getDomainJsonUrl is { Length: > 0 } url)
        {
            using var request = new WebRequest(url).Send();
            yield return request;
            if ((request.Error == "" ? DomainJsonData.Take(request.Text) : null) is { } list)
            {
                Log.Info("------获取域名json成功-----" + request.Text);
                Use(list);
            }
            else if (DomainJsonData.Load() is { } older)
            {
                Log.Info("------下载失败加载本地域名json成功-----" + string.Join(' ', older.datas.domains));
                Use(older);
            }
        }
        action?.Invoke();
    }

    /// <summary>The stored server serves as long as there is one, else the first of the list.</summary>
    public static void UseDomainUrlJsonUrl(string filename, Action? action)
    {
        if (LumettoSigner.jsonData is null) GetDomainUrlJson(Choose);
        else Choose();

        void Choose()
        {
            string stored = LumettoSigner.NowStandbyDomainUrl;
            if (stored == "" && LumettoSigner.jsonData is { } list) LumettoSigner.NowStandbyDomainUrl = stored = list.datas.domains[0];
            realUrlList[filename] = stored;
            if (LumettoSigner.jsonData is null) Log.Info("域名获取失败，取用本地域名" + stored);
            if (stored == "") Log.Error("域名地址获取的域名有问题。。。");
            action?.Invoke();
        }
    }

    /// <summary>Asks the main service for a package's server.</summary>
    public static IEnumerator GetDomainUrl(string filename, Action? action)
    {
        int source = downLoadTypeDic.GetValueOrDefault(filename, -1);
        if (source < 1)
        {
            using var request = LumettoSigner.GetDomainUrl();
            yield return request;
            if (request.Error != "") Log.Error(request.Error);
            else if (LumettoSigner.FirstOfReply(request.Text, "domian")?.Raw is string { Length: > 0 } domain) realUrlList[filename] = domain;
        }
        else Log.Info(source + "--------##########------不使用主域名------#############--------" + filename);
        action?.Invoke();
    }

    /// <summary>Asks the standby service, which knows several.</summary>
    public static IEnumerator GetStandbyDomainUrl(string filename, Action? action)
    {
        using var request = LumettoSigner.GetStandbyDomainUrl();
        yield return request;
        if (request.Error != "") Log.Error(request.Error);
        else if (LumettoSigner.FirstOfReply(request.Text, "bk")?.AsList() is { } servers)
        {
            List<string> domains = [.. servers.Select(static server => server?.AsString() ?? "")];
            standbyDomainCount = domains.Count;
            int source = downLoadTypeDic.GetValueOrDefault(filename, -1);
            string chosen = (source == -1 ? domains.Find(static domain => domain != "") : domains.ElementAtOrDefault(source - 1)) ?? "";
            if (chosen != "")
            {
                realUrlList[filename] = chosen;
                if (LumettoSigner.NowStandbyDomainUrl == "") LumettoSigner.NowStandbyDomainUrl = chosen;
            }
        }
        action?.Invoke();
    }

    /// <summary>No server is chosen.</summary>
    public static bool GetUrlIsFaile(string filename) => string.IsNullOrEmpty(realUrlList.GetValueOrDefault(filename));
    public static void ClearRealUrlList(string filename) => realUrlList.Remove(filename);
    public static void ClearDownLoadTypeDic(string filename) => downLoadTypeDic.Remove(filename);

    public static void ClearAllDownLoadData(string filename)
    {
        ClearRealUrlList(filename);
        ClearDownLoadTypeDic(filename);
    }

    protected override void OnAwake()
    {
        if (YiroCfg.App.GetString("root_download_name") is { Length: > 0 } name) Common.CalCommonURL(name);
        else Log.Info("尚未配置下载目录，后续下载均不能进行");
    }

    /// <summary>The lists of servers may name some that are slow to reach. The one that the app comes with is meant.</summary>
    static bool IsAbroad(string domain) => domain.Contains(".org", StringComparison.Ordinal) && domain != LumettoSigner.ConfiguredDomain;

    static void Use(DomainJsonData list)
    {
        LumettoSigner.jsonData = list;
        standbyDomainCount = list.datas.domains.Count - 1;
    }
}
