/*
 * Runs AssetBundleDownloader against a local FileServer and a temporary folder. Pack makes the
 * compressed files that the server hands out, and Manifest describes them; on the server a bundle
 * is called name_version.7z, and unpacked on disk name_version. The tests follow a job from Start
 * until IsDone, then compare the files on disk, the lists of completed and failed names, and the
 * requests the server saw.
 */
using System.Buffers.Binary;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using SharpCompress.Compressors.LZMA;

namespace App.Tests.Content;

public sealed class BundleDownloadTests : IDisposable
{
    /// <summary>
    /// Runs of seven equal bytes that wrap past 255: the last is 4999 / 7 = 714, stored as 202.
    /// Reversed, the data has the same length but another hash.
    /// </summary>
    static readonly byte[] duck = [.. Enumerable.Range(0, 5000).Select(static i => (byte)(i / 7))];

    readonly FileServer server = new();
    readonly LogRecorder log = new();
    readonly string folder = TempFolder.Make();

    public void Dispose()
    {
        server.Dispose();
        log.Dispose();
    }

    internal static byte[] Pack(byte[] plain)
    {
        using var packed = new MemoryStream();
        using var data = new MemoryStream();
        byte[] properties, size = new byte[8];
        // The packer has to be disposed before data is read, since closing it writes out the end
        // of the compressed stream.
        using (var packer = LzmaStream.Create(new LzmaEncoderProperties(), false, data))
        {
            packer.Write(plain);
            properties = packer.Properties;
        }
        BinaryPrimitives.WriteInt64LittleEndian(size, plain.Length);
        // The layout is the coder's properties, the unpacked length as eight little-endian bytes,
        // then the compressed data.
        return [.. properties, .. size, .. data.ToArray()];
    }

    static ResourcesManifest Manifest(params string[] packed)
    {
        var manifest = new ResourcesManifest();
        // Whatever its name, an entry carries duck's sizes and hash, so a file with other content
        // fails the check after unpacking.
        foreach (string name in packed)
            manifest.Data.AssetBundles[name] = new() { AssetBundleName = name, VersionCode = 3, IsCompress = true, CompressSize = Pack(duck).Length, Size = duck.Length, Md5 = LmFileUtil.GetMD5Hash(duck) };
        return manifest;
    }

    [Fact]
    public void GoodFilesArriveUnpackedAndBadOnesAreLeftOut()
    {
        byte[] packed = Pack(duck);
        server.Files["duck_3.7z"] = packed;
        server.Files["broken_3.7z"] = packed[..(packed.Length / 2)];
        server.Files["other_3.7z"] = Pack([.. duck.Reverse()]);
        server.Files["list.txt"] = duck;
        File.WriteAllText(Path.Combine(folder, "other_3"), "old");
        var job = new AssetBundleDownloader(server.Address, 2);
        Assert.False(job.Start(folder, "duck", null));
        // The repeated "duck" is fetched once. "missing" and "list.txt" aren't in the manifest and
        // are asked for under their bare names. The callback throws to show that a faulty listener
        // doesn't stop the job.
        Assert.True(job.Start(folder, ["broken", "duck", "other", "duck", "missing", "list.txt"], Manifest("duck", "broken", "other"), static (_, _) => throw new InvalidOperationException()));
        Assert.True(SpinWait.SpinUntil(() => job.IsDone, TimeSpan.FromSeconds(20)));
        Assert.Equal(["duck_3.7z", "list.txt"], job.CompleteDownloads.Order());
        Assert.Equal(["broken_3.7z", "missing", "other_3.7z"], job.FailedDownloads.Order());
        // Three manifest entries add their packed size; the two names without an entry add nothing
        // to the total.
        Assert.Equal((emErrorCode.DownloadFailed, 3L * packed.Length), (job.ErrorCode, job.TotalSize));
        Assert.Equal(duck, File.ReadAllBytes(Path.Combine(folder, "duck_3")));
        // The download for this bundle had the wrong hash, so the file that was there before must
        // stay as it was.
        Assert.Equal("old", File.ReadAllText(Path.Combine(folder, "other_3")));
        Assert.Equal(["duck_3", "list.txt", "other_3"], Directory.GetFiles(folder).Select(Path.GetFileName).Where(static file => !file!.EndsWith(".download")).Order());
    }

    /// <summary>The app was killed while it unpacked.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APackedFileThatHasArrivedIsNotSentAgain(bool hasChanged)
    {
        server.Files["duck_3.7z"] = Pack([.. duck.Reverse()]);
        if (!hasChanged) server.Files["duck_3.7z"] = Pack(duck);
        var download = new HttpAsyDownload(server.Address);
        download.Start(folder, "duck_3.7z");
        Assert.True(SpinWait.SpinUntil(() => download.IsDone, TimeSpan.FromSeconds(20)));
        if (hasChanged)
        {
            // Replaces the file and its time after the first download, so the packed copy in the
            // folder is out of date.
            server.Files["duck_3.7z"] = Pack(duck);
            server.Changed += TimeSpan.FromHours(1);
        }
        // Measured before the job starts, because the job removes the packed file after unpacking
        // it.
        long size = new FileInfo(Path.Combine(folder, "duck_3.7z")).Length;
        var job = new AssetBundleDownloader(server.Address, 2);
        job.Start(folder, ["duck"], Manifest("duck"));
        Assert.True(SpinWait.SpinUntil(() => job.IsDone, TimeSpan.FromSeconds(20)));
        Assert.False(job.IsFailed);
        Assert.Equal(duck, File.ReadAllBytes(Path.Combine(folder, "duck_3")));
        // The first entry is the download above. If nothing changed, the job ends up asking from
        // byte size onwards, which is just past the last byte, so no content is sent twice;
        // otherwise it fetches the whole file.
        Assert.Equal(hasChanged ? ["duck_3.7z", "duck_3.7z"] : ["duck_3.7z", "duck_3.7z", $"duck_3.7z bytes={size}-"], server.Asked);
        Assert.Single(Directory.GetFiles(folder));
    }

    [Fact]
    public void AnAbortedJobCanBeStartedAgain()
    {
        string[] names = [.. Enumerable.Range(0, 40).Select(static i => $"file{i}")];
        foreach (string name in names) server.Files[name] = duck;
        var items = names.Select(static name => new AssetDownloadItem(name, duck.Length, IsCompress: false)).ToList();
        var job = new AssetBundleDownloader(server.Address, 3);
        for (int i = 0; i < 10; i++)
        {
            job.Start(folder, items);
            // Pauses of 0 to 9 milliseconds let the aborts fall at different stages of the work.
            Thread.Sleep(TimeSpan.FromMilliseconds(i));
            job.Abort();
            Assert.True(job.IsDone);
        }
        job.Start(folder, items);
        Assert.True(SpinWait.SpinUntil(() => job.IsDone, TimeSpan.FromSeconds(20)));
        // Equal sizes show that bytes counted in the aborted rounds don't linger in CompletedSize.
        Assert.Equal((false, job.TotalSize), (job.IsFailed, job.CompletedSize));
        Assert.All(names, name => Assert.Equal(duck, File.ReadAllBytes(Path.Combine(folder, name))));
    }
}
