/*
 * Drives HttpAsyDownload against a local server that can break off, change its file or give wrong
 * answers. Unfinished data waits beside the target in a ".download" file, which ends in a 32-byte
 * stamp; the target itself is replaced once the whole file has proved right. Most tests first
 * leave such a part with BreakOff, then call Download again and compare the result, the bytes
 * counted and the requests that the server noted.
 */
using Lumetto.Yiro;
using static Lumetto.Yiro.HttpAsyDownload;

namespace App.Tests.Content;

public sealed class DownloadTests : IDisposable
{
    /// <summary>
    /// The space makes the name depend on escaping: the server must find it again after unescaping
    /// the address.
    /// </summary>
    const string name = "little duck.bin";

    readonly FileServer server = new();
    readonly LogRecorder log = new();
    readonly string folder = TempFolder.Make();
    /// <summary>
    /// A fixed seed gives the same bytes in each run; another seed stands for a changed file.
    /// </summary>
    readonly byte[] content = Bytes(1, 300_000);

    public DownloadTests() => server.Files[name] = content;

    string Target => Path.Combine(folder, name);

    public void Dispose()
    {
        server.Dispose();
        log.Dispose();
    }

    static byte[] Bytes(int seed, int length)
    {
        byte[] bytes = new byte[length];
        new Random(seed).NextBytes(bytes);
        return bytes;
    }

    /// <summary>Also tells how many bytes were counted, with those kept.</summary>
    (emErrorCode Code, long Counted) Download(string? md5 = null, string file = name, long size = 0)
    {
        // The callbacks may come from another thread, so the sum is changed and read with
        // Interlocked. Kept and newly loaded bytes go into one number, which must equal the file's
        // length after a success.
        long counted = 0;
        var download = new HttpAsyDownload(server.Address) { Md5 = md5, Size = size };
        download.Start(folder, file, (_, bytes) => Interlocked.Add(ref counted, bytes), begin: kept => Interlocked.Add(ref counted, kept));
        Assert.True(SpinWait.SpinUntil(() => download.IsDone, TimeSpan.FromSeconds(20)));
        return (download.ErrorCode, Interlocked.Read(ref counted));
    }

    /// <summary>
    /// Leaves a part of at most 100,000 bytes behind. The noted requests are cleared, so that a
    /// test sees just those that follow.
    /// </summary>
    void BreakOff()
    {
        server.BreakAfter = 100_000;
        Assert.Equal(emErrorCode.DownloadError, Download().Code);
        server.BreakAfter = int.MaxValue;
        server.Asked.Clear();
    }

    [Fact]
    public void ABrokenOffDownloadGoesOnWhereItWas()
    {
        File.WriteAllText(Target, "old");
        BreakOff();
        Assert.Equal("old", File.ReadAllText(Target));
        // The last 32 bytes are the stamp and not content, so they don't count towards the place
        // to go on from.
        long kept = new FileInfo(Target + ".download").Length - 32;
        Assert.InRange(kept, 1, 100_000);
        Assert.Equal((emErrorCode.None, content.Length), Download());
        // The first question has no range, the second asks for the rest. With 60,000 bytes kept,
        // it would read "bytes=60000-".
        Assert.Equal([name, $"{name} bytes={kept}-"], server.Asked);
        Assert.Equal(content, File.ReadAllBytes(Target));
        Assert.Single(Directory.GetFiles(folder));
    }

    [Fact]
    public void AFileThatHasChangedBeginsAnew()
    {
        BreakOff();
        byte[] newer = server.Files[name] = Bytes(2, 200_000);
        // The date has to move with the content, since the server compares dates and not bytes.
        server.Changed = server.Changed.AddDays(1);
        Assert.Equal((emErrorCode.None, newer.Length), Download());
        Assert.Equal(newer, File.ReadAllBytes(Target));

        // It changes between the two questions.
        File.Delete(Target);
        BreakOff();
        server.Files[name] = content;
        // Spoil runs before the server reads its date. Moving it on the ranged request makes an
        // If-Range with the earlier date fail, so the server sends the whole file instead of the
        // rest.
        server.Spoil = context =>
        {
            if (context.Request.Headers["Range"] is not null) server.Changed = server.Changed.AddDays(1);
            return false;
        };
        Assert.Equal((emErrorCode.None, content.Length), Download());
        Assert.Equal(content, File.ReadAllBytes(Target));
    }

    [Fact]
    public void AnAppThatWasKilledBeforeTheLastStepAsksForNothingMore()
    {
        // This is a part that lacks nothing: all the content, then the date's ticks padded to 32
        // digits. Just the move to the target is left to do.
        File.WriteAllBytes(Target + ".download", [.. content, .. System.Text.Encoding.ASCII.GetBytes(server.Changed.Ticks.ToString("D32"))]);
        Assert.Equal((emErrorCode.None, content.Length), Download());
        Assert.Equal(content, File.ReadAllBytes(Target));
    }

    [Fact]
    public void WhatIsNotTheFileNeverTakesItsPlace()
    {
        File.WriteAllText(Target, "old");
        // Three failures with codes of their own: a wrong checksum, a 404 whose page must not be
        // saved as the file, and a name that leads out of the folder.
        Assert.Equal(emErrorCode.Md5, Download(md5: "0123").Code);
        Assert.Equal(emErrorCode.NoResponse, Download(file: "nowhere").Code);
        Assert.Equal(emErrorCode.DownloadError, Download(file: "../outside").Code);
        BreakOff();
        // Ranged requests get a part that begins at byte 5 whatever was asked. Appending it would
        // yield a broken file, so the client has to compare Content-Range with its own place.
        server.Spoil = context =>
        {
            if (context.Request.Headers["Range"] is null) return false;
            context.Response.StatusCode = 206;
            context.Response.Headers["Content-Range"] = $"bytes 5-{content.Length - 1}/{content.Length}";
            context.Response.OutputStream.Write(content, 5, content.Length - 5);
            return true;
        };
        Assert.Equal(emErrorCode.DownloadError, Download().Code);
        Assert.Equal("old", File.ReadAllText(Target));
        // The spoiler is still at work, so this succeeds only because the refused attempt dropped
        // its part and the new one asks without a range.
        Assert.Equal((emErrorCode.None, content.Length), Download(md5: LmFileUtil.GetMD5Hash(content)));
        Assert.Equal(content, File.ReadAllBytes(Target));
    }

    /// <summary>The checksum tells at the end whether the parts belong together.</summary>
    [Fact]
    public void WithoutDatesAProvenFileGoesOnWhereItWas()
    {
        const int step = 100_000;
        string md5 = LmFileUtil.GetMD5Hash(content);
        // No answer carries a Last-Modified date, and each sends at most 100,000 of the 300,000
        // bytes, so at least three answers are needed. Going on is possible because the MD5 is
        // known.
        server.Spoil = context =>
        {
            // "bytes=100000-" loses its prefix and its final dash, which leaves 100000.
            int from = context.Request.Headers["Range"] is { } range ? int.Parse(range["bytes=".Length..^1]) : 0;
            context.Response.StatusCode = from == 0 ? 200 : 206;
            if (from > 0) context.Response.Headers["Content-Range"] = $"bytes {from}-{content.Length - 1}/{content.Length}";
            context.Response.ContentLength64 = content.Length - from;
            context.Response.OutputStream.Write(content, from, Math.Min(step, content.Length - from));
            if (from + step < content.Length) context.Response.Abort();
            return true;
        };
        for (int attempt = 1; Download(md5).Code != emErrorCode.None; attempt++) Assert.InRange(attempt, 1, 20); // what was on its way is lost each time
        Assert.Equal(content, File.ReadAllBytes(Target));
    }

    [Fact]
    public void AServerThatSendsMoreThanTheFileHasFillsNoDisk()
    {
        long most = 0;
        server.Spoil = context =>
        {
            // Chunked answers announce no length, so the size given to Download is the one limit
            // the client has. The loop offers 200 times the content, 60 MB.
            context.Response.SendChunked = true;
            try
            {
                for (int i = 0; i < 200; i++)
                {
                    context.Response.OutputStream.Write(content);
                    if (File.Exists(Target + ".download")) most = Math.Max(most, new FileInfo(Target + ".download").Length);
                }
            }
            catch (Exception error) when (error is System.Net.HttpListenerException or IOException) { } // hung up
            return true;
        };
        // The count must end at 0: whatever was reported on the way has to be taken back when the
        // part is thrown away.
        Assert.Equal((emErrorCode.DownloadError, 0), Download(size: content.Length));
        // The file may hold the expected content and its stamp, 300,032 bytes, but nothing beyond.
        Assert.InRange(most, 0, content.Length + 32);
        Assert.Empty(Directory.GetFiles(folder));
    }

    [Fact]
    public void AbortingTellsAtOnceAndKeepsWhatHasCome()
    {
        using var release = new ManualResetEventSlim();
        server.Spoil = context =>
        {
            context.Response.Headers["Last-Modified"] = server.Changed.ToString("r");
            context.Response.ContentLength64 = content.Length;
            context.Response.OutputStream.Write(content, 0, 50_000);
            context.Response.OutputStream.Flush();
            // Holds the answer open after 50,000 bytes, so that the download is surely still
            // running when it is aborted.
            release.Wait();
            context.Response.Abort();
            return true;
        };
        int failures = 0;
        var download = new HttpAsyDownload(server.Address);
        download.Start(folder, name, error: _ => failures++);
        Assert.True(SpinWait.SpinUntil(() => download.CompletedLength == 50_000, TimeSpan.FromSeconds(20)));
        download.Abort();
        // A second call must not report again; failures stays at 1.
        download.Abort();
        // Checked without waiting and while the server still hangs: Abort itself must set the
        // state and call the error callback.
        Assert.Equal((true, emErrorCode.Abort, 1), (download.IsDone, download.ErrorCode, failures));
        release.Set();
        server.Spoil = null;
        Assert.Equal((emErrorCode.None, content.Length), Download());
        // The 50,000 bytes that came before the abort are not asked for again.
        Assert.Equal($"{name} bytes=50000-", server.Asked[^1]);
    }
}
