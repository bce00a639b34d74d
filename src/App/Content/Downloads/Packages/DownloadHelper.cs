using Lumetto.CodingTools;
using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.zorblyV2;

/// <summary>Makes addresses of files on the content server, or on another one after errors.</summary>
public static class DownloadHelper
{
    /// <param name="combineUrl">The path is that of a public file.</param>
    /// <param name="errorTimes">How often it has failed. From 2 on standby servers are used.</param>
    public static void GetUrl(Action<string>? action, string servePath, bool combineUrl, int errorTimes)
    {
        if (errorTimes > 1 && DownloadDomain.StandbyDomain is { Count: > 0 } standby)
        {
            string domain = standby[errorTimes - 1 < standby.Count ? errorTimes - 1 : 0];
            DebugBuild.LogError("启用备用域名!!!!!!!!!!!!!!!!!===" + domain);
            Give(domain);
        }
        else DownloadDomain.GetDomainUrl(Give);

        void Give(string domain)
        {
            if (combineUrl) CombineUrl(action, servePath, domain);
            else action?.Invoke(domain + servePath);
        }
    }

    public static void CombineUrl(Action<string>? action, string servePath, string domain) => action?.Invoke(domain + Common.EscapeURL("Public/Vaultfile/" + servePath));
}
