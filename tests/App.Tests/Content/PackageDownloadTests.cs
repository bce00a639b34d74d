/*
 * Follows a package download from the configuration down to the file on disk, with a local server
 * as content server, signing service and source of the server list. Launch must come first in each
 * test: it writes the configuration and the initial lists, starts the bundle manager and adds the
 * DomainManager. Download then runs a PackageDownloader to its end, while Play.Until keeps the
 * game going. The tests look at the run's state, the files and what the server was asked.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.zorblyV2;

namespace App.Tests.Content;

public sealed class PackageDownloadTests : IDisposable
{
    const string folder = "Public/Vaultfile/zorbly/AssetBundle/Android/", list = "apijson/3d/resourse_2_0.json";

    static readonly byte[] duck = new byte[5000];

    readonly FileServer server = new();
    readonly LogRecorder log = new();

    public void Dispose()
    {
        server.Dispose();
        log.Dispose();
    }

    /// <summary>
    /// The order matters: the configuration and folders must be set before the lists are written
    /// into them, and the lists must be there before the manager reads them. The servers come as
    /// lines of the [app] section.
    /// </summary>
    void Launch(string servers)
    {
        Package.Configure($"[app]\nroot_download_name=zorbly\n{servers}");
        Folders.Content = TempFolder.Make();
        Folders.Persistent = TempFolder.Make();
        var manifest = new ResourcesManifestData();
        // "home" is native and "duck" isn't, so of the package's two bundles just "duck" has to be
        // fetched, under the name duck_3 because of its version.
        manifest.AssetBundles["home"] = new() { AssetBundleName = "home", IsNative = true };
        manifest.AssetBundles["duck"] = new() { AssetBundleName = "duck", VersionCode = 3, Size = duck.Length, Md5 = LmFileUtil.GetMD5Hash(duck) };
        var packages = new ResourcesPackagesData { Packages = { ["pond"] = new() { Name = "pond", AssetsAndBundles = { ["home"] = new() { Name = "home", IsAssetBundle = true }, ["duck"] = new() { Name = "duck", IsAssetBundle = true } } } } };
        AssetBundleJsonWriter.WriteToFile(manifest, Common.GetInitialFileFullName("ResourcesManifest.cfg"));
        AssetBundleJsonWriter.WriteToFile(packages, Common.GetInitialFileFullName("ResourcesPackage.cfg"));
        new AssetBundleManagerInitializer().Initialize();
        Play.Until(static () => AssetBundleManager.Ins!.WaitForLaunch(), "the lists are read");
        new SceneObject("Domains").Add<DomainManager>();
    }

    /// <summary>
    /// Returns after success and failure alike; callers have to look at ErrorCode.
    /// </summary>
    static PackageDownloader Download(string package = "pond")
    {
        var downloader = new SceneObject("Downloader").Add<PackageDownloader>();
        DomainManager.DownloadFromUrlCombine(downloader, package);
        Play.Until(() => downloader.IsDone, "the download has ended");
        return downloader;
    }

    [GameFact]
    public void APlainFolderServesWhatIsMissing()
    {
        const string folder = "example.org/" + PackageDownloadTests.folder; // the lists of servers mustn't name such ones
        Launch($"content_server={server.Address}example.org/");
        // One byte is missing, so neither the size nor the checksum of the manifest fits.
        server.Files[folder + "duck_3"] = duck[1..];
        Assert.Equal(emErrorCode.DownloadAssetBundleFailed, Download().ErrorCode);
        Assert.False(DownLoadModel.isExistAssetBundlePackage("pond"));
        server.Files[folder + "duck_3"] = duck;
        // A file without the version in its name doesn't count as version 3, so the bundle is
        // still fetched.
        LmFileUtil.WriteAllText(Common.GetFileFullName("duck"), "an old one");
        // Two runs: the first loads the bundle, the second finds it there. That is why the server
        // has noted two requests in all, the failed one and the good one.
        Assert.Equal((PackageDownloader.emState.Completed, emErrorCode.None), (Download().CurrentState, Download().ErrorCode));
        Assert.True(DownLoadModel.isExistAssetBundlePackage("pond"));
        Assert.Equal([folder + "duck_3", folder + "duck_3"], server.Asked);
        Assert.Equal(emErrorCode.NotFindAssetBundle, Download("unknown").ErrorCode);
    }

    /// <summary>Each call of the listener also fails, which is nobody's business.</summary>
    [GameTheory]
    [InlineData(PackageDownloader.emState.VerifyURL, "Abort")]
    [InlineData(PackageDownloader.emState.DownloadAssetBundle, "Abort")]
    [InlineData(PackageDownloader.emState.Completed, "Abort")]
    [InlineData(PackageDownloader.emState.Max, "good")]
    [InlineData(PackageDownloader.emState.Max, "Abort", true)]
    public void AListenerMayEndARunAtOnce(PackageDownloader.emState when, string end, bool abortsWhenDone = false)
    {
        Launch("content_server=" + server.Address);
        server.Files[folder + "duck_3"] = duck;
        var told = new List<string>();
        var downloader = new SceneObject("Downloader").Add<PackageDownloader>();
        // Collects each report of an end, so that a doubled one shows up as a second entry.
        downloader.OnFailDone += run => told.Add($"{run.ErrorCode}");
        Assert.True(downloader.StartDownload([server.Address], ["pond"], run =>
        {
            // States are compared by their order, so every report from the given state on aborts
            // again. With Max the condition is never met and the run ends well.
            if (run.CurrentState >= when) run.AbortDownload(); // and again while it is told of that
            throw new InvalidOperationException();
        }, run => { if (abortsWhenDone) run.AbortDownload(); }));
        // Added after the start, so the test relies on success being told later than StartDownload
        // returns.
        downloader.OnSuccessDone += _ => told.Add("good");
        Play.Until(() => downloader.IsDone, "the run has ended");
        // Leaves time for a late second report, which would make the list too long.
        Play.Seconds(1);
        Assert.Equal([end], told);
        // An abort in an earlier state must leave no file; once the run has come to Completed, the
        // file is in place and stays.
        Assert.Equal(when >= PackageDownloader.emState.Completed, File.Exists(Common.GetFileFullName("duck_3")));
    }

    [GameFact]
    public void WithoutAServerNothingIsAsked()
    {
        Launch("");
        // Each of the two calls makes a run of its own, and both have to fail for want of an
        // address.
        Assert.Equal((emErrorCode.InvalidURL, PackageDownloader.emState.Failed), (Download().ErrorCode, Download().CurrentState));
        string? domain = null;
        // The answer is expected at once, as an empty text and not null, with no waiting in
        // between.
        DownloadDomain.GetDomainUrl(found => domain = found);
        Assert.Equal("", domain);
    }

    [GameFact]
    public void ASignedPathIsAskedForAndNoSecretIsLogged()
    {
        Launch($"content_server={server.Address}\napi_server={server.Address}\ncontent_signature_marker=QUACKING\naccessKey=little\nsecretKey=pondwater");
        // The file exists under the signed path alone, so a success proves that the path from the
        // answer was used.
        server.Files["signed/duck_3"] = duck;
        string form = "";
        server.Spoil = context =>
        {
            // The POST is the request for a signature; the download itself goes on to the normal
            // answer.
            if (context.Request.HttpMethod != "POST") return false;
            form = System.Net.WebUtility.UrlDecode(new StreamReader(context.Request.InputStream).ReadToEnd());
            context.Response.OutputStream.Write("""{"data":[{"url":"signed/"}]}"""u8);
            return true;
        };
        Assert.Equal(emErrorCode.None, Download().ErrorCode);
        Assert.StartsWith("AccessKey=little&Expires=", form);
        Assert.True(LumettoSigner.Decrypt(form));
        // Changing the last character must be enough to make the check of the form fail.
        Assert.False(LumettoSigner.Decrypt(form[..^1] + "x"));
        // The key is looked for in Base64 too, since a log could hold it in that shape.
        string secret = Convert.ToBase64String("pondwater"u8);
        Assert.DoesNotContain(log.Lines, line => line.Text.Contains("pondwater") || line.Text.Contains(secret) || line.Text.Contains("Signature"));
    }

    [GameFact]
    public void ABadListOfServersNeverReplacesAGoodOne()
    {
        Launch($"content_server=http://old/\ncontent_list_server={server.Address}");
        string? domain = null;
        // A page that isn't JSON, as a login network would send: the configured server must be
        // used, and the page must not be stored as the list.
        server.Files[list] = "<html>Log in to this network</html>"u8.ToArray();
        DownloadDomain.GetDomainUrl(found => domain = found);
        Play.Until(() => domain is not null, "there is an answer");
        Assert.Equal("http://old/", domain);
        Assert.False(File.Exists(DomainJsonData.FilePath));

        // Where a good one can't be kept, it serves all the same.
        server.Files[list] = """{"data":[{"domian":["http://a/","http://b/","http://b/","http://c/"]}]}"""u8.ToArray();
        // A folder in the file's place makes saving fail, so the list can be used from memory
        // alone.
        Directory.CreateDirectory(DomainJsonData.FilePath);
        bool goesOn = false;
        DomainManager.GetDomainUrlJson(() => goesOn = true);
        Play.Until(() => goesOn, "there is an answer");
        Assert.Equal("http://a/", LumettoSigner.jsonData!.datas.domains[0]);
        // With the folder gone, the next call can store the list, which is checked below.
        Directory.Delete(DomainJsonData.FilePath);

        domain = null;
        DownloadDomain.GetDomainUrl(found => domain = found);
        Play.Until(() => domain is not null, "there is an answer");
        Assert.Equal("http://a/", domain);
        Assert.Equal(["http://b/", "http://c/"], DownloadDomain.StandbyDomain);
        Assert.True(File.Exists(DomainJsonData.FilePath));

        var addresses = new List<string>();
        for (int errors = 1; errors < 4; errors++) DownloadHelper.GetUrl(addresses.Add, "x", combineUrl: false, errors);
        Assert.Equal(["http://a/x", "http://c/x", "http://b/x"], addresses);
    }
}
