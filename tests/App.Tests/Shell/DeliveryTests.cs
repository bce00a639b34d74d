using App.Tests.Content;
using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Shell;

public class DeliveryTests
{
    /// <summary>A server sends the wrong file again and again, or there is no place for the right one.</summary>
    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AGardenWhereNothingGrowsLeadsHome(bool lacksFolder)
    {
        using var log = new LogRecorder();
        using var server = new FileServer();
        LittleRoad.Build();
        Folders.Persistent = TempFolder.Make();
        var far = new ResourcesManifestData.AssetBundle { AssetBundleName = "far", Size = 5000, Md5 = "0" };
        AssetBundleJsonWriter.WriteToFile(new ResourcesManifestData { AssetBundles = { ["far"] = far } }, Common.GetInitialFileFullName(Common.RESOURCES_MANIFEST_FILE_NAME));
        AssetBundleJsonWriter.WriteToFile(new ResourcesPackagesData { Packages = { ["far"] = new() { AssetsAndBundles = { ["far"] = new() { Name = "far", IsAssetBundle = true } } } } },
            Common.GetInitialFileFullName(Common.RESOURCES_PACKAGE_FILE_NAME));
        new SceneObject("Bundles").Add<AssetBundleManager>().LaunchSync();
        new SceneObject("Domains").Add<DomainManager>().Object.Keep();
        LumettoSigner.NowStandbyDomainUrl = server.Address;
        Common.CalCommonURL("zorbly");
        server.Files["Public/Vaultfile/zorbly/AssetBundle/Android/far_0"] = new byte[far.Size];
        if (lacksFolder) File.WriteAllText(Path.GetDirectoryName(Common.PATH)!, "");
        Scenes.Build.Add(SceneSource.InCode(Delivery.Scene, Plant));

        Road.ToProject("far");
        LittleRoad.WaitFor(Delivery.Scene);
        Play.Until(static () =>
        {
            Thread.Sleep(TimeSpan.FromMilliseconds(2)); // or the server would have no time for a second attempt
            return Scenes.Active.Name == LittleRoad.Home;
        }, "the child is home", seconds: 30);
        Assert.Contains("far can't be fetched: DownloadAssetBundleFailed", log.Errors);
        if (!lacksFolder) Assert.InRange(server.Asked.Count, 2, 10);
    }

    static void Plant()
    {
        var flower = new SceneObject("Flower").Add<GrowingFlower>();
        flower.Stalk = new SceneObject("Stalk", flower.Transform).Transform;
        flower.Bud = new SceneObject("Bud", flower.Transform).Transform;
        flower.Blossom = new SceneObject("Blossom", flower.Transform).Transform;
        new SceneObject("Garden").Add<Delivery>().Flower = flower;
    }
}
