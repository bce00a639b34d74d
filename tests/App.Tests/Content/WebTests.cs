/*
 * Tests downloads, uploads and waits against small HTTP servers that run inside the test. A
 * request made through DownloadTool lives as a scene object, so these tests play frames until that
 * object is gone and then compare what the callbacks told or what is on disk. Engine.WebRequest,
 * BetterWWW and the form upload are driven directly. Unfinished downloads with a known length are
 * kept beside the target with the ending .temp, and several tests check that neither this part nor
 * an older target is spoiled by a failure.
 */
using System.Net;
using System.Text;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Content;

public class WebTests
{
    /// <summary>
    /// Plain ASCII, 41 characters long, so an index into the text is also a byte offset in a range
    /// request.
    /// </summary>
    const string story = "Once upon a time there was a little duck.";

    static void Write(HttpListenerContext context, string text) => context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(text));

    static string Read(HttpListenerContext context) => new StreamReader(context.Request.InputStream).ReadToEnd();

    /// <summary>Sends back what it got, tells a story (in parts if asked), and knows nothing else.</summary>
    static void Answer(HttpListenerContext context)
    {
        switch (context.Request.Url!.AbsolutePath)
        {
            case "/echo": Write(context, $"{context.Request.HttpMethod} {context.Request.Headers["Mood"]} {Read(context)}"); break;
            case "/story":
                // Cuts "bytes=" off the front and the dash off the end, so "bytes=10-" gives 10. A
                // range with an end position would not parse.
                int from = context.Request.Headers["Range"] is { } range ? int.Parse(range["bytes=".Length..^1]) : 0;
                if (from > 0)
                {
                    // For a start of 10 the header reads "bytes 10-40/41": the last position is
                    // inclusive, hence the length minus one.
                    context.Response.StatusCode = 206;
                    context.Response.Headers["Content-Range"] = $"bytes {from}-{story.Length - 1}/{story.Length}";
                }
                Write(context, story[from..]);
                break;
            case "/whole": Write(context, story); break;
            default:
                context.Response.StatusCode = 404;
                Write(context, "no such page");
                break;
        }
    }

    /// <summary>
    /// The tool's object goes away after success, failure and abort alike, so its absence marks the
    /// end. With several requests under way this waits for the last of them.
    /// </summary>
    static void WaitForEnd() => Play.Until(static () => SceneObject.Find("DownloadTool") == null, "the request is over");

    [GameFact]
    public void AToolTellsItsResultOnceAndGoes()
    {
        using var server = new WebServer(Answer);
        var told = new List<string>();
        float progress = 0;
        DownloadTool.HeaderPost(server.Address + "echo", "{}", new() { ["Mood"] = "happy" }).DownloadText(told.Add).OnDownloadedProgress(now => progress = now);
        WaitForEnd();
        DownloadTool.Post(server.Address + "echo", new Dictionary<string, string> { ["a b"] = "ü&" }).Upload(told.Add);
        WaitForEnd();
        DownloadTool.Get(server.Address + "nowhere").DownloadText(told.Add).OnFailure(error => told.Add($"{error}"));
        WaitForEnd();
        DownloadTool.Get(server.Address + "echo").DownloadText(told.Add).OnFailure(error => told.Add($"{error}")).Abort();
        WaitForEnd();
        // The second answer has two spaces because that request sends no Mood header. Its form
        // text has the space as a plus sign and ü as its two UTF-8 bytes. The failed and the
        // aborted request tell an error and no text.
        Assert.Equal(["POST happy {}", "POST  a+b=%C3%BC%26", "Null", "Abort"], told);
        Assert.Equal(1, progress);

        // Listeners that abort when all has come, or fail.
        told.Clear();
        // The variable must exist before the listener is attached, because the listener aborts the
        // very request it listens to.
        var late = DownloadTool.Get(server.Address + "whole");
        // The abort comes when progress is already 1, yet it still counts: the text is not told.
        // The first failure listener throws, and the second must be called all the same.
        late.OnDownloadedProgress(now => { if (now == 1) late.Abort(); }).OnFailure(static _ => throw new InvalidOperationException()).OnFailure(error => told.Add($"{error}")).DownloadText(told.Add);
        WaitForEnd();
        // A progress listener that throws must not cost the caller the text.
        DownloadTool.Get(server.Address + "whole").OnDownloadedProgress(static _ => throw new InvalidOperationException()).DownloadText(told.Add);
        WaitForEnd();
        Assert.Equal(["Abort", story], told);
    }

    /// <summary>
    /// Both pages start from the same ten-character part. "story" answers 206 with the other 31
    /// characters to append; "whole" ignores the range and sends all 41, which must replace the
    /// part, or the file would begin with those ten characters twice.
    /// </summary>
    [GameTheory]
    [InlineData("story")]
    [InlineData("whole")] // a server that knows no parts
    public void ABrokenOffFileIsCompleted(string page)
    {
        using var server = new WebServer(Answer);
        string file = Path.Combine(TempFolder.Make(), "a", "story.txt");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file + ".temp", story[..10]);
        // A 404 page must neither be appended to the part nor remove it, so that a later request
        // can still continue from there.
        DownloadTool.Get(server.Address + "nowhere").DownloadFile(file, null, story.Length);
        WaitForEnd();
        Assert.Equal(story[..10], File.ReadAllText(file + ".temp"));

        DownloadTool.Get(server.Address + page).DownloadFile(file, null, story.Length);
        WaitForEnd();
        Assert.Equal(story, File.ReadAllText(file));
        Assert.False(File.Exists(file + ".temp"));
    }

    [GameFact]
    public void APartOfAnOlderFileIsNotCompletedFromANewerOne()
    {
        using var server = new FileServer();
        string file = Path.Combine(TempFolder.Make(), "duck");
        // Both versions have the same length and differ only in their bytes, so a file mixed from
        // the two would show in the comparison of contents but not in its size.
        byte[] old = new byte[300_000], changed = [.. Enumerable.Repeat((byte)7, old.Length)];
        // The first round completes the file from the same version, the second from a changed one.
        // In both, the connection breaks after at most 100,000 of 300,000 bytes and leaves a part.
        foreach (byte[] next in (byte[][])[old, changed])
        {
            server.Files["duck"] = old;
            server.BreakAfter = 100_000;
            DownloadTool.Get(server.Address + "duck").DownloadFile(file, null, old.Length);
            WaitForEnd();
            Assert.InRange(new FileInfo(file + ".temp").Length, 1, 100_000);
            server.Files["duck"] = next;
            // The new date is what tells the two versions apart, as the length stays the same.
            if (next == changed) server.Changed = server.Changed.AddDays(1);
            server.BreakAfter = int.MaxValue;
            DownloadTool.Get(server.Address + "duck").DownloadFile(file, null, old.Length);
            WaitForEnd();
            Assert.Equal(next, File.ReadAllBytes(file));
            // Even when the file has changed, the last request must not have asked for the range
            // from byte 0.
            Assert.DoesNotContain("duck bytes=0-", server.Asked[^1]);
        }
    }

    [GameFact]
    public void AFileIsReplacedOnlyByAWholeOne()
    {
        using var server = new WebServer(Answer);
        // The target has .temp inside its own name, and no length is given to DownloadFile here.
        string file = Path.Combine(TempFolder.Make(), "story.temp.txt");
        File.WriteAllText(file, "old");
        DownloadTool.Get(server.Address + "nowhere").DownloadFile(file, null);
        WaitForEnd();
        Assert.Equal("old", File.ReadAllText(file));
        DownloadTool.Get(server.Address + "story").DownloadFile(file, null);
        WaitForEnd();
        Assert.Equal(story, File.ReadAllText(file));
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(file)!));
    }

    [GameFact]
    public void ATargetThatCannotBeWrittenIsTold()
    {
        using var server = new WebServer(Answer);
        // Two targets that cannot be written: one is itself a folder, the other would lie inside
        // something that is a plain file.
        string folder = TempFolder.Make(), taken = Directory.CreateDirectory(folder + "/taken").FullName;
        File.WriteAllText(folder + "/file", "");
        var told = new List<DownloadError>();
        DownloadTool.Get(server.Address + "story").DownloadFile(taken, null).OnFailure(told.Add);
        DownloadTool.Get(server.Address + "story").DownloadFile(folder + "/file/x", null, story.Length).OnFailure(told.Add);
        // Both requests run at once. They are expected to tell the same error, so it does not
        // matter which ends first.
        WaitForEnd();
        Assert.Equal([DownloadError.DataError, DownloadError.DataError], told);
    }

    [GameFact]
    public void LocalFilesAreReadByTheirVeryNamesAndWithoutFrames()
    {
        // Percent sign, space, hash and ü have a meaning or need escaping in a URL. The "%20"
        // belongs to the name and must not turn into a space.
        string file = Path.Combine(TempFolder.Make(), "100%20 #1 ü.txt");
        File.WriteAllText(file, story);
        using var request = new Engine.WebRequest(file.ToWWWUrl()).Send();
        // No frames are played here, so the request has to finish without the game loop.
        Assert.True(SpinWait.SpinUntil(() => request.IsDone, TimeSpan.FromSeconds(20)));
        Assert.Equal(("", story), (request.Error, request.Text));
    }

    [GameFact]
    public void AWaitEndsInTimeWhateverTheServerDoes()
    {
        using var release = new ManualResetEventSlim();
        // The handler holds its answer back until the event is set, so only the timeout of half a
        // second can end the wait.
        using var server = new WebServer(_ => release.Wait());
        using var log = new LogRecorder();
        var told = new List<string>();
        var wait = new BetterWWW(server.Address, _ => told.Add("done"), _ =>
        {
            told.Add("failed");
            throw new InvalidOperationException();
        }, timeout: 0.5f);
        new SceneObject("Waiter").Add<Camera>().StartRoutine(Steps());
        Play.Seconds(0.4f);
        Assert.Empty(told);
        // Now 0.7 seconds have passed. The failure callback has run and thrown, and the routine
        // must still go on after its yield.
        Play.Seconds(0.3f);
        Assert.Equal(["failed", "on"], told); // once, though it fails
        release.Set();

        IEnumerator Steps()
        {
            yield return wait;
            told.Add("on");
        }
    }

    [Fact]
    public void FilesAreSentAsAFormDoes()
    {
        string got = "";
        // Content type and body are joined into one text. The body starts with a line break, so
        // the boundary can later be cut out up to the first '\r'.
        using var server = new WebServer(context => got = context.Request.ContentType + Read(context));
        string file = Path.Combine(TempFolder.Make(), "a\"b.txt");
        File.WriteAllText(file, "quack");
#pragma warning disable SYSLIB0014 // scripts still make such requests
        var request = System.Net.WebRequest.CreateHttp(server.Address);
#pragma warning restore SYSLIB0014
        // The second file does not exist and leaves no part in the body. The quote in the first
        // one's name arrives as %22, since a bare quote would end the filename value.
        request.UploadFile(new() { ["a"] = "1" }, [new() { fieldName = "file", filePath = file }, new() { filePath = "missing" }]);
        using (request.BetterGetResponse()) { }
        string boundary = got["multipart/form-data; boundary=".Length..got.IndexOf('\r')];
        Assert.Equal($"multipart/form-data; boundary={boundary}\r\n--{boundary}\r\nContent-Disposition: form-data; name=\"a\"\r\n\r\n1"
            + $"\r\n--{boundary}\r\nContent-Disposition: form-data; name=\"file\"; filename=\"a%22b.txt\"\r\nContent-Type: application/octet-stream\r\n\r\nquack\r\n--{boundary}--", got);
    }

    [GameFact]
    public void WhatGoesWrongEndsInTimeWithAnErrorAndHarmsNoFile()
    {
        using var release = new ManualResetEventSlim();
        string? injected = null;
        using var server = new WebServer(context =>
        {
            // Keeps the first such header seen in any request, so one leak cannot be overwritten
            // by later requests.
            injected ??= context.Request.Headers["X-Injected"];
            // "round" redirects to itself without end. Other pages promise 100 bytes and send the
            // ten of "half of it", so their body stays incomplete.
            if (context.Request.Url!.AbsolutePath == "/round") context.Response.Redirect("/round");
            else context.Response.ContentLength64 = 100;
            Write(context, "half of it");
            context.Response.OutputStream.Flush();
            if (context.Request.Url!.AbsolutePath == "/stalls") release.Wait();
        });
        string file = Path.Combine(TempFolder.Make(), "story.txt");
        File.WriteAllText(file, "old");

        // Sends one request that is bound to fail and returns its error. Each time the old target
        // must be untouched and alone in its folder, so no partial file is left either.
        string Fail(string page, string mood = "fine", float patience = 30)
        {
            using var request = new Engine.WebRequest(server.Address + page) { Patience = patience, Receiver = new FileReceiver(file), Headers = { ["Mood"] = mood } }.Send();
            Assert.True(SpinWait.SpinUntil(() => request.IsDone, TimeSpan.FromSeconds(60)));
            Assert.Equal("old", File.ReadAllText(file));
            Assert.Single(Directory.GetFiles(Path.GetDirectoryName(file)!));
            return request.Error;
        }

        Assert.Contains("302", Fail("round"));
        // A line break in a header value must fail the request with an error naming the header,
        // and the text after the break must not reach the server as a header of its own.
        Assert.Contains("Mood", Fail("any", "a\r\nX-Injected: 1"));
        Assert.Null(injected);
        // The ten bytes arrive and then nothing more, so one second of patience has to end the
        // request while the handler still waits.
        Assert.Contains("Nothing came", Fail("stalls", patience: 1));
        release.Set();
    }
}
