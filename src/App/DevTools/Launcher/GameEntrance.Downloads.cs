using System.Globalization;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Scripting;
using ResourceData = Lumetto.CodingTools.ResourceConfig.ResourceData;

namespace Lumetto.CodingTools;

// What a developers' server or folder offers. Its names lead nowhere but into our folders for downloaded content.
public sealed partial class GameEntrance
{
    const string videos = "video", oldVideos = "H264";

    readonly HashSet<string> listed = [];
    string rootUrl = "", baseUrl = "", saveRoot = "";
    bool isTestMode;
    List<ResourceData> resources = [];
    int position;

    static string GameFolder(string name) => ContentCatalogDesc.DataRoot + name;

    /// <summary>Takes the text of the last time when the server doesn't answer.</summary>
    /// <param name="configName">A file in the folder "important".</param>
    /// <param name="onComplete">Gets the text; empty if there never was one.</param>
    /// <param name="saveKey">Where the text is kept; the file's name unless given.</param>
    public void DownloadConfig(string configName, Action<string> onComplete, string saveKey)
    {
        if (saveKey == "") saveKey = configName;
        string url = $"{baseUrl}important/{configName}";
        Tip("开始下载:" + url);
        Follow(DownloadTool.Get(url), configName).DownloadText(text =>
        {
            Settings.SetValue(saveKey, text);
            if (!IsDestroyed) onComplete(text);
        }).OnFailure(_ =>
        {
            if (IsDestroyed) return;
            onComplete(Settings.GetString(saveKey, null) ?? "");
            Tip("失败:" + url);
        });
    }

    /// <summary>Between what is released and what is tried out.</summary>
    public void DownModelButton()
    {
        isTestMode = !isTestMode;
        baseUrl = isTestMode ? baseUrl + ContentCatalogDesc.TestPath : baseUrl.Replace(ContentCatalogDesc.TestPath, "", StringComparison.Ordinal);
        saveRoot = isTestMode ? PathUtil.Build(Folders.Persistent, "Test") : Folders.Persistent;
        pathMode.Text = isTestMode ? "测试路径" : "正式路径";
    }

    /// <summary>Downloads the app's newest test build, and lets the host install it.</summary>
    public void UpdatePackage()
    {
        string file = $"com.tavrin.lumetto.onlinetest-{(Platform.IsDebug ? "debug" : "release")}.apk", path = PathUtil.Build(saveRoot, file);
        Fetch($"{baseUrl}apk/{file}", path, file, () =>
            QPA.Native.OpenProtocolForSuccess("lumetto://apk/install", new Dictionary<string, object> { ["filePath"] = path, ["appKey"] = "com.tavrin.lumetto.zorbly" }));
    }

    public void DownloadResourceConfig()
    {
        if (game is null || LocalProject is not null) return;
        TimeUtility.Start();
        Download(new() { Type = ResourceType.Json, Name = $"{GameFolder(game.name)}/{ContentCatalogDesc.ResourceConfigFileName}" }, DownloadResourceDataInit, checkMd5: false);
    }

    public void DownloadResourceDataInit()
    {
        position = 0;
        listed.Clear();
        resources = [];
        AddGame(game!.name);
        DownloadResourceData();
    }

    /// <summary>One after the other. What is here already takes no time.</summary>
    public void DownloadResourceData()
    {
        while (position < resources.Count)
        {
            var resource = resources[position];
            bool isHere = false, isWaiting = false;
            Download(resource, () =>
            {
                if (resource.Type == ResourceType.Game) AddGame(resource.Name);
                position++;
                isHere = true;
                if (isWaiting) DownloadResourceData();
            }, checkMd5: true);
            isWaiting = true;
            if (!isHere) return;
        }
        Tip("全部下载完成！！！");
        TimeUtility.Stop();
    }

    /// <summary>Games may name each other.</summary>
    void AddGame(string name)
    {
        if (listed.Add(name)) resources.AddRange(GetResourceConfig(name).ResourceDatas);
    }

    public ResourceConfig GetResourceConfig(string gameName)
    {
        string text = LmFileUtil.LoadTextFile(PathUtil.Build(saveRoot, GameFolder(gameName), ContentCatalogDesc.ResourceConfigFileName));
        return LmJson.DeserializeOrNull(text)?.To<ResourceConfig>() ?? new();
    }

    /// <param name="resource">What the list says of the file.</param>
    /// <param name="onSuccess">Called at once if the file is here and hasn't changed, or isn't for this device.</param>
    /// <param name="checkMd5">Whether the file has to be the one that the list means.</param>
    public void Download(ResourceData resource, Action onSuccess, bool checkMd5)
    {
        string name = resource.Name, from = name;
        switch (resource.Type)
        {
            case ResourceType.Game:
                name = from = $"{GameFolder(name)}/{ContentCatalogDesc.ResourceConfigFileName}";
                break;
            case ResourceType.Video:
                if (name.Split('/') is [var language, _, ..] && language != BasicEntryInternalExt.GetLanguage())
                {
                    onSuccess();
                    return;
                }
                from = PathUtil.Build(videos, game!.name, ProfilerManager.IsOldDevice ? oldVideos : "", name);
                name = PathUtil.Build(videos, game.name, name);
                break;
        }
        if (!PathUtil.StaysInside(name) || name.Split('/')[0] is not (ContentCatalogDesc.DataFolder or videos))
        {
            Tip($"下载失败：{name} lies outside of {ContentCatalogDesc.DataFolder}");
            return;
        }

        string path = PathUtil.Build(saveRoot, name), md5 = checkMd5 ? resource.MD5 : "";
        if (md5 != "" && File.Exists(path) && resource.Type != ResourceType.Game)
        {
            if (Settings.GetString(path, null) == md5 || FileHelper.GetMd5(path) == md5)
            {
                Settings.SetValue(path, md5);
                onSuccess();
                return;
            }
            File.Delete(path);
            Log.Info("资源有更新,将旧资源删除，路径：" + path);
        }
        Fetch(baseUrl + from, path, name, () =>
        {
            if (md5 != "" && FileHelper.GetMd5(path) != md5)
            {
                File.Delete(path);
                Tip($"下载失败：{baseUrl}{from},{DownloadError.Md5}");
                return;
            }
            Settings.SetValue(path, md5);
            onSuccess();
        });
    }

    void Fetch(string url, string path, string name, Action onSuccess)
    {
        Tip("开始下载:" + url);
        Follow(DownloadTool.Get(url), name).DownloadFile(path, (FileReceiver _) =>
        {
            if (IsDestroyed) return;
            Tip("下载完成:" + url);
            onSuccess();
        }).OnFailure(error => Tip($"下载失败：{url},{error}"));
    }

    DownloadTool Follow(DownloadTool download, string name) =>
        download.OnDownloadedProgress(progress => Tip(string.Create(CultureInfo.InvariantCulture, $"{name}...{progress * 100:0.0}%")));

    /// <summary>Scripts among it run only if the publisher has signed them.</summary>
    IEnumerator OpenDownloaded(string name, Action ready)
    {
        string catalogue = PathUtil.Build(saveRoot, GameFolder(name), ContentCatalogDesc.CatalogFileName);
        if (!PathUtil.StaysInside(name) || !File.Exists(catalogue))
        {
            Tip($"{name} isn't here yet: 下载 first");
            yield break;
        }
        ContentCatalogManager.ClearResourceLocators();
        ContentCatalogManager.ReplaceUrl(ContentCatalogDesc.DataFolder, PathUtil.Build(saveRoot, ContentCatalogDesc.DataFolder));
        yield return ContentCatalogManager.LoadContentCatalogAsync(catalogue, autoReleaseHandle: true);
        if (game!.hotfix)
        {
            AppDomainLoader.CustomHeadPath = saveRoot;
            Fernhold.VrelInternal.IOC.Unregister<Fernhold.IAppDomainLoader>();
            Fernhold.VrelInternal.IOC.Register<Fernhold.IAppDomainLoader>(new AppDomainLoader());
            if (Fernhold.VrelDomain.Load(name)?.Domain is not { } domain)
            {
                Tip($"The scripts of {name} can't be loaded; the log says why");
                yield break;
            }
            domain.Bridge.SetLaunchOptions(options.Text);
        }
        ready();
    }

    /// <summary>Forgets what was downloaded here. What children have done stays.</summary>
    public void ClearData()
    {
        DataSave.Delete(".download");
        foreach (string root in (string[])[Folders.Persistent, PathUtil.Build(Folders.Persistent, "Test")])
            foreach (string folder in (string[])[ContentCatalogDesc.DataFolder, videos])
                if (Path.Combine(root, folder) is var own && Directory.Exists(own)) Directory.Delete(own, recursive: true);
        Tip("清空数据完成！！！");
    }
}
