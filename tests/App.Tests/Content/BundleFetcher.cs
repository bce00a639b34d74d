using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Content;

/// <summary>Downloads what a manifest lists and the folder lacks, as often as it takes, until it is killed.</summary>
static class BundleFetcher
{
    public static void Run(string server, string manifestFile, string folder)
    {
        var manifest = Common.LoadResourcesManifestByPath(manifestFile);
        Console.Out.WriteLine("begins");
        while (manifest.Data.AssetBundles.Values.Where(bundle => !File.Exists(Path.Combine(folder, bundle.AssetBundleNameWithVersion()))).Select(static bundle => bundle.AssetBundleName).ToList() is { Count: > 0 } missing)
        {
            var job = new AssetBundleDownloader(server, AssetBundleDownloader.CONCURRENCE_DOWNLOAD_NUMBER);
            job.Start(folder, missing, manifest);
            while (!job.IsDone) Thread.Sleep(TimeSpan.FromMilliseconds(1));
        }
    }
}
