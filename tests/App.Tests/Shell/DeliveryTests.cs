/*
 * Checks how a place that didn't come with the app is fetched while the child watches a flower
 * grow. Prepare writes the manifests, starts the managers and fills a local server, and it has to
 * run before Road.ToProject. That leads to the delivery scene, which Plant builds, and from there
 * on to the place, or home if it can't be had. Afterwards ProjectStore is asked whether the
 * unpacked files are still whole.
 */
using System.IO.Compression;
using App.Tests.Content;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Content;

namespace App.Tests.Shell;

public sealed class DeliveryTests : IDisposable
{
    readonly LogRecorder log = new();
    readonly FileServer server = new();

    public void Dispose()
    {
        server.Dispose();
        log.Dispose();
    }

    /// <summary>A server sends the wrong file again and again, or there is no place for the right one.</summary>
    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AGardenWhereNothingGrowsLeadsHome(bool lacksFolder)
    {
        // No file has the hash "0", so every download is taken for a wrong one.
        Prepare(new byte[5000], md5: "0");
        // A file now stands where the parent folder should be, so the folder for downloads can't
        // be made.
        if (lacksFolder) File.WriteAllText(Path.GetDirectoryName(Common.PATH)!, "");

        Road.ToProject("far");
        LittleRoad.WaitFor(Delivery.Scene);
        Play.Until(static () =>
        {
            Thread.Sleep(TimeSpan.FromMilliseconds(2)); // or the server would have no time for a second attempt
            return Scenes.Active.Name == LittleRoad.Home;
        }, "the child is home", seconds: 30);
        Assert.Contains("far can't be fetched: DownloadAssetBundleFailed", log.Errors);
        // One wrong file is no reason to give up, but the attempts must end. Without a folder the
        // number of requests doesn't matter.
        if (!lacksFolder) Assert.InRange(server.Asked.Count, 2, 10);
    }

    /// <summary>A server needs much longer than a child waits for nothing. It may break off, and can't go on from there.</summary>
    /// <param name="breaksAfter">So many parts of eight; 0 if it doesn't.</param>
    [GameTheory]
    [InlineData(0)]
    [InlineData(5)]
    public void AGardenThatGrowsSlowlyLeadsOn(int breaksAfter)
    {
        const int parts = 8;
        byte[] place = Pack();
        Prepare(place, LmFileUtil.GetMD5Hash(place));
        using var next = new SemaphoreSlim(0);
        server.Spoil = context =>
        {
            // Only the first request breaks off; the second one sends all eight parts.
            int end = breaksAfter > 0 && server.Asked.Count == 1 ? breaksAfter : parts;
            // The full length is announced even if the answer will break off, so the app can tell
            // that bytes are missing.
            context.Response.ContentLength64 = place.Length;
            for (int part = 0; part < end; part++)
            {
                // Each part waits until the test releases it, which lets the test look at the
                // flower between any two parts.
                next.Wait();
                context.Response.OutputStream.Write(place.AsSpan(LengthOf(part)..LengthOf(part + 1)));
                context.Response.OutputStream.Flush();
            }
            if (end < parts) context.Response.Abort();
            return true;
        };

        Road.ToProject("far");
        LittleRoad.WaitFor(Delivery.Scene);
        var (flower, download) = (SceneObject.First<GrowingFlower>()!, SceneObject.First<PackageDownloader>()!);
        float grown = 0;
        // With 5 the parts are 1 to 5 and then 1 to 8, since the second request begins at the
        // first byte again. With 0 they are just 1 to 8.
        foreach (int part in (int[])[.. Enumerable.Range(1, breaksAfter), .. Enumerable.Range(1, parts)])
        {
            // Nothing arrives in these two seconds, and the app must not take that for a failure.
            Play.Seconds(2);
            next.Release();
            Play.Until(() =>
            {
                Thread.Sleep(TimeSpan.FromSeconds(Play.Frame)); // the network works in real time
                return download.CurrentStateCompleteValue == LengthOf(part);
            }, $"part {part} is there");
            // The download fills 95 percent of the growth, so five parts of eight give 0.59. Part
            // 1 of the second attempt would be only 0.12, but the flower must not shrink and stays
            // at 0.59 until part 6.
            grown = Math.Max(grown, 0.95f * part / parts);
            Assert.Equal(grown, flower.Progress, 0.01f);
        }
        LittleRoad.WaitFor("Pond");

        // A loss of power may damage what was written last.
        Assert.False(ProjectStore.CanBeFetched("far"));
        string pond = Path.Combine(Folders.Persistent, bundle), version = Path.Combine(Path.GetDirectoryName(pond)!, "version.txt");
        byte[] whole = File.ReadAllBytes(pond);
        // The file is still there, only empty, so it isn't enough to check that it exists.
        File.WriteAllBytes(pond, []);
        Assert.True(ProjectStore.CanBeFetched("far"));
        // Only the first line of the version file is left. The empty bundle has to be noticed
        // without the other lines, and the whole one accepted without them.
        File.WriteAllText(version, File.ReadLines(version).First()); // as an older version has unpacked it
        Assert.True(ProjectStore.CanBeFetched("far"));
        File.WriteAllBytes(pond, whole);
        Assert.False(ProjectStore.CanBeFetched("far"));

        // Multiplying before dividing makes part 8 end exactly at the last byte. Each part begins
        // where the one before ends, so rounding loses nothing.
        int LengthOf(int part) => place.Length * part / parts;
    }

    const string bundle = "ServerData/Android/far/pond";

    /// <summary>A place with one scene.</summary>
    static byte[] Pack()
    {
        var packed = new MemoryStream();
        // The archive writes its directory when it is disposed, so the bytes may be taken only
        // after this block.
        using (var zip = new ZipArchive(packed, ZipArchiveMode.Create))
        {
            Add(ContentCatalogDesc.CatalogFileName, ContentCatalogue.Write(new Dictionary<string, Dictionary<string, string>> { [bundle] = new() { ["InitScene"] = "Pond.scene" } }));
            Add("pond", Engine.BundleFile.Write("pond", new Dictionary<string, byte[]> { ["Pond.scene"] = SceneWriter.Write(SceneObject.NewTemplate("Frog")) }));

            void Add(string name, byte[] bytes)
            {
                // An archive that is being created allows one open entry at a time, so each has to
                // be closed before the next.
                using var entry = zip.CreateEntry(name).Open();
                entry.Write(bytes);
            }
        }
        return packed.ToArray();
    }

    /// <summary>An app that came without the place, and a server that has it.</summary>
    void Prepare(byte[] place, string md5)
    {
        LittleRoad.Build();
        Folders.Persistent = TempFolder.Make();
        // The hash given here is the one a download is measured by; a caller can pass a wrong one
        // to make all downloads fail.
        var far = new ResourcesManifestData.AssetBundle { AssetBundleName = "far", Size = place.Length, Md5 = md5 };
        AssetBundleJsonWriter.WriteToFile(new ResourcesManifestData { AssetBundles = { ["far"] = far } }, Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME));
        AssetBundleJsonWriter.WriteToFile(new ResourcesPackagesData { Packages = { ["far"] = new() { AssetsAndBundles = { ["far"] = new() { Name = "far", IsAssetBundle = true } } } } },
            Common.GetInitialFileFullName(Common.RESOURCES_PACKAGE_FILE_NAME));
        // The manager is launched only now, as both manifests have to be in place when it reads
        // them.
        new SceneObject("Bundles").Add<AssetBundleManager>().LaunchSync();
        new SceneObject("Domains").Add<DomainManager>().Object.Keep();
        LumettoSigner.NowStandbyDomainUrl = server.Address;
        Common.CalCommonURL("zorbly");
        // The path has to match the address the app puts together from the server, the name zorbly
        // and the bundle, or the server would have nothing to send.
        server.Files["Public/Vaultfile/zorbly/AssetBundle/Android/far_0"] = place;
        Scenes.Build.Add(SceneSource.InCode(Delivery.Scene, Plant));
    }

    /// <summary>
    /// Builds the smallest scene in which a delivery can run. The references that a scene file
    /// would hold are set by hand.
    /// </summary>
    static void Plant()
    {
        var flower = new SceneObject("Flower").Add<GrowingFlower>();
        flower.Stalk = new SceneObject("Stalk", flower.Transform).Transform;
        flower.Bud = new SceneObject("Bud", flower.Transform).Transform;
        flower.Blossom = new SceneObject("Blossom", flower.Transform).Transform;
        new SceneObject("Garden").Add<Delivery>().Flower = flower;
    }
}
