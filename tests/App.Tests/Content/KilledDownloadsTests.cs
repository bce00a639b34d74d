/*
 * Runs the downloader in a process of its own, kills it after random times and starts it again
 * until every file of a batch has arrived. Meanwhile the server spoils about two answers in three,
 * and files are exchanged between runs. Change sets what the server offers, Save writes the
 * matching manifest, and the process gets that list with the target folder. In the end each file
 * must equal the latest content, and no leftovers may remain.
 */
using System.Diagnostics;
using System.Net;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Xunit.Abstractions;

namespace App.Tests.Content;

/// <summary>An app that is killed again and again downloads from a server that can't be relied on.</summary>
public sealed class KilledDownloadsTests(ITestOutputHelper output) : IDisposable
{
    /// <summary>How many files; set this to try many more by hand.</summary>
    const string countSetting = "ZORBLY_DOWNLOADS";
    /// <summary>
    /// Files come in batches of 15, and names whose last digit can be divided by 2 are served
    /// packed.
    /// </summary>
    const int atOnce = 15, packedOnes = 2;

    readonly FileServer server = new();
    readonly Random chance = new(7);
    readonly Dictionary<string, byte[]> contents = [];

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task AllFilesArriveWhole()
    {
        // Without the setting there are 9 files, which makes a single batch.
        int count = int.Parse(Environment.GetEnvironmentVariable(countSetting) ?? "9"), kills = 0;
        string folder = TempFolder.Make(), list = Path.Combine(TempFolder.Make(), Common.RESOURCES_MANIFEST_FILE_NAME);
        server.Spoil = Spoil;
        for (int first = 0; first < count; first += atOnce)
        {
            string[] names = [.. Enumerable.Range(first, Math.Min(atOnce, count - first)).Select(static i => $"bundle{i}")];
            foreach (string name in names) Change(name);
            while (Array.Exists(names, name => !IsThere(name)))
            {
                // Stops a test that makes no progress: with 9 files, at 270 kills.
                Assert.True(kills < 30 * count, "There is no end of it");
                // Written anew before each start, because an exchanged file has another checksum.
                Save(names, list);
                using var app = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(BundleFetcher).Assembly.Location, "fetch", server.Address, list, folder]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
                // The time to live begins after this line, so slow start-up of the process doesn't
                // use it up.
                Assert.Equal("begins", await app.StandardOutput.ReadLineAsync());
                // Up to 999 milliseconds; an app that finishes earlier isn't killed.
                using (var patience = new CancellationTokenSource(chance.Next(1000)))
                {
                    try { await app.WaitForExitAsync(patience.Token); }
                    catch (OperationCanceledException)
                    {
                        app.Kill();
                        kills++;
                    }
                }
                // Kill doesn't wait. Without this, the old process could still be touching the
                // folder while files are checked or the next one starts.
                await app.WaitForExitAsync();
                // The publisher exchanges a file that the app has only a part of.
                foreach (string name in names)
                    if (!IsThere(name) && chance.Next(5) == 0) Change(name);
            }
            foreach (string name in names)
            {
                Assert.Equal(contents[name], File.ReadAllBytes(PathOf(name)));
                // The good files are removed so that the check for an empty folder finds any part
                // or archive left over.
                File.Delete(PathOf(name));
            }
            Assert.Empty(Directory.GetFiles(folder));
        }
        output.WriteLine($"{count} files, {kills} kills, {server.Asked.Count} requests");

        // The ending is the VersionCode that Save puts into the manifest.
        string PathOf(string name) => Path.Combine(folder, name + "_1");
        bool IsThere(string name) => File.Exists(PathOf(name));
    }

    /// <summary>
    /// Works on the character's code: '0' is 48, so even digits have even codes. bundle4 and
    /// bundle10 are packed, bundle7 is not.
    /// </summary>
    static bool IsPacked(string name) => name[^1] % packedOnes == 0;
    static string OnServer(string name) => name + (IsPacked(name) ? "_1.7z" : "_1");

    void Change(string name)
    {
        byte[] content = new byte[chance.Next(100_000, 1_500_000)];
        chance.NextBytes(content);
        // The unpacked bytes are kept here for the checksum and the final comparison, even where
        // the server gets an archive.
        contents[name] = content;
        // A new dictionary takes the old one's place, so an answer being given on the server's
        // thread never meets one that is being changed.
        server.Files = new(server.Files) { [OnServer(name)] = IsPacked(name) ? BundleDownloadTests.Pack(content) : content };
        // All files share this date, so a change to one makes parts of the others look outdated
        // too.
        server.Changed += TimeSpan.FromMinutes(1);
    }

    void Save(string[] names, string list)
    {
        var manifest = new ResourcesManifest();
        foreach (string name in names)
            manifest.Data.AssetBundles[name] = new() { AssetBundleName = name, VersionCode = 1, IsCompress = IsPacked(name), Md5 = LmFileUtil.GetMD5Hash(contents[name]) };
        Assert.True(manifest.Save(list));
    }

    bool Spoil(HttpListenerContext context)
    {
        var response = context.Response;
        // Takes back the limit that an earlier answer may have set.
        server.BreakAfter = int.MaxValue;
        // Of twelve equal chances three break off, five give a wrong answer of their own kind, and
        // four leave the answer alone.
        switch (chance.Next(12))
        {
            case 0 or 1 or 2:
                // The limit may lie beyond the end of the file, and then the answer arrives whole.
                server.BreakAfter = chance.Next(700_000);
                return false;
            case 3: // it stalls
                response.ContentLength64 = 1000;
                response.OutputStream.Write(new byte[10]);
                response.OutputStream.Flush();
                Thread.Sleep(TimeSpan.FromMilliseconds(300));
                response.Abort();
                return true;
            case 4: // less than there is, and no word about it
                response.Headers["Last-Modified"] = server.Changed.ToString("r");
                // Contents have at least 100,000 bytes, so there are always 50,000 to send. They
                // may even belong to another file than the one asked for.
                response.OutputStream.Write(contents.Values.Last(), 0, 50_000);
                return true;
            case 5: // a network that wants a password first
                response.OutputStream.Write("<html>Log in</html>"u8);
                return true;
            case 6:
                response.StatusCode = (int)HttpStatusCode.ServiceUnavailable;
                response.OutputStream.Write("<html>Too busy</html>"u8);
                return true;
            case 7: // another part than it was asked for
                response.StatusCode = (int)HttpStatusCode.PartialContent;
                response.Headers["Content-Range"] = "bytes 7-1006/5000";
                response.OutputStream.Write(new byte[1000]);
                return true;
            default: return false;
        }
    }
}
