/*
 * Runs the path, file, streaming, Android asset, background write and XML helpers against real
 * temporary folders. Most tests build a small tree with Make, call one helper and compare the
 * outcome with Tree, which lists folders as well as files. LmFileUtil and Utility are checked side
 * by side because they report failure differently: the former mostly logs or returns null, the
 * latter throws to its caller.
 */
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Data;

public class FilesTests
{
    readonly string root = TempFolder.Make().Replace('\\', '/');

    /// <summary>
    /// Relies on WriteAllText creating missing folders, as in "a/sub/4.txt".
    /// </summary>
    string Make(string name, string content = "x")
    {
        string path = PathUtil.Build(root, name);
        LmFileUtil.WriteAllText(path, content);
        return path;
    }

    /// <summary>
    /// Paths are relative and sorted, so the result depends neither on the temporary folder nor on
    /// the listing order. Folders are included, which lets an unwanted empty one show up.
    /// </summary>
    string[] Tree(string folder) => [.. Directory.EnumerateFileSystemEntries(PathUtil.Build(root, folder), "*", SearchOption.AllDirectories)
        .Select(path => Path.GetRelativePath(PathUtil.Build(root, folder), path).Replace('\\', '/')).Order()];

    /// <summary>
    /// Without segments the path comes back untouched, backslash included. With them, separators
    /// become '/', empty segments are skipped, and a rooted one such as "/b" discards what stood
    /// before it.
    /// </summary>
    [Theory]
    [InlineData("a\\b", new string[0], "a\\b")]
    [InlineData("a\\b", new[] { "c\\d" }, "a/b/c/d")]
    [InlineData("a/", new[] { "b", "", "c" }, "a/b/c")]
    [InlineData("a", new[] { "/b", "c" }, "/b/c")]
    [InlineData("", new[] { "b" }, "b")]
    public void PathsJoinWithSlashes(string path, string[] segments, string joined) => Assert.Equal(joined, PathUtil.Build(path, segments));

    /// <summary>
    /// Everything up to "assets/" after the '!' is cut off and the rest gets forward slashes. A
    /// path outside a package comes back whole.
    /// </summary>
    [Theory]
    [InlineData("jar:file:///app/base.apk!/assets/Vrel\\a.json", "Vrel/a.json", true)]
    [InlineData("/data/app.apk!assets/b.cfg", "b.cfg", true)]
    [InlineData("/home/content/a.json", "/home/content/a.json", false)]
    public void PackagedPathsAreTold(string path, string parsed, bool isPacked) =>
        Assert.Equal((parsed, isPacked), (LmFileUtil.StreamingAssetsParsePath(path, out bool packed), packed));

    [Fact]
    public void CopyLeavesOutMetaSvnAndEmptyFolders()
    {
        // The extension is matched by case, so "2.META" is copied. Folder "only" holds nothing but
        // a .meta file, so it must not appear in the target.
        foreach (string name in new[] { "a/1.txt", "a/1.txt.meta", "a/2.META", "a/.svn/x", "a/only/3.meta", "a/sub/4.txt" }) Make(name);
        LmFileUtil.Copy(root + "/a", root + "/b", overwrite: true);
        Assert.Equal(["1.txt", "2.META", "sub", "sub/4.txt"], Tree("b"));
    }

    [Fact]
    public void OlderGamesCopyWholeFoldersAndHearOfFailures()
    {
        foreach (string name in new[] { "a/1.txt", "a/2.meta", "a/sub/3.meta", "a/sub/4.txt", "b" }) Make(name);
        // Here ".txt" is the extension to leave out, and .meta files are copied. "b" starts as a
        // plain file and must give way to the folder.
        Utility.CopyDirectory(root + "/a", root + "/b", overwrite: false, ".txt");
        Assert.Equal(["2.meta", "sub", "sub/3.meta"], Tree("b"));
        // The second run meets its own copies, and without overwrite that is an error, not a skip.
        Assert.Throws<IOException>(() => Utility.CopyDirectory(root + "/a", root + "/b", overwrite: false, ".txt"));
        // A file stands where the parent folder would have to be.
        Assert.ThrowsAny<IOException>(() => Utility.WriteAllText(root + "/a/1.txt/below", "x"));
    }

    [GameFact]
    public void AWriteOfNothingLeavesTheFileAndIsLogged()
    {
        using var log = new LogRecorder();
        string earned = Make("earned");
        LmFileUtil.WriteAllBytes(earned, null);
        LmFileUtil.WriteAllText(earned, null);
        Assert.Throws<ArgumentNullException>(() => Utility.WriteAllBytes(earned, null!)); // it tells its caller
        Assert.Throws<ArgumentNullException>(() => Utility.WriteAllText(earned, null));
        Assert.Equal(("x", 2), (File.ReadAllText(earned), log.Errors.Count()));
        // A null path is ignored without a message, so the count stays at 2.
        LmFileUtil.WriteAllText(null, null);
        Assert.Equal(2, log.Errors.Count());
    }

    [Fact]
    public void AFolderCanBeCopiedIntoItself()
    {
        Make("a/1");
        // The target lies inside the source. The copy must not pick up what it has just written,
        // or "copy" would contain another "copy".
        LmFileUtil.Copy(root + "/a", root + "/a/copy", overwrite: true);
        Assert.Equal(["1", "copy", "copy/1"], Tree("a"));
    }

    [Fact]
    public void RecursiveMoveKeepsExistingFilesUnlessTold()
    {
        Make("a/1", "new");
        Make("a/sub/2", "new");
        Make("b/1", "old");
        LmFileUtil.RecursiveMove(root + "/a", root + "/b", overwrite: false);
        Assert.Equal(("old", "new"), (LmFileUtil.LoadTextFile(root + "/b/1"), LmFileUtil.LoadTextFile(root + "/b/sub/2")));
        // The file that was kept back stays in the source, and the emptied "sub" folder stays too.
        Assert.Equal(["1", "sub"], Tree("a"));
    }

    [Fact]
    public void MovingAFolderReplacesTheOldOneOnlyWhenItSucceeds()
    {
        Make("new/1");
        Make("old/2");
        LmFileUtil.Move(root + "/new", root + "/old");
        Assert.Equal(["1"], Tree("old"));

        Make("old/inner/3");
        // Replacing "old" would destroy the source inside it, so the move must fail with the old
        // content intact.
        Assert.ThrowsAny<IOException>(() => LmFileUtil.Move(root + "/old/inner", root + "/old"));
        Assert.Equal(["1", "inner", "inner/3"], Tree("old"));
        // A folder set aside during the failed move must not be left beside "old".
        Assert.Equal(["old"], Directory.GetDirectories(root).Select(Path.GetFileName));
    }

    [Fact]
    public void ListingsFilterByExactExtension()
    {
        Make("a/1.txt");
        Make("a/2.TXT");
        Assert.Equal(["1"], LmFileUtil.GetFilesNameWithoutExtension(root + "/a", [".txt"])!);
        // A null filter matches nothing rather than everything, while a missing folder gives null
        // instead of an empty list.
        Assert.Empty(LmFileUtil.GetFiles(root + "/a", (List<string>?)null)!);
        Assert.Null(LmFileUtil.GetFiles(root + "/none"));
    }

    [Fact]
    public void DigestsAndSizes()
    {
        string file = Make("a", "abc");
        Assert.Equal("900150983CD24FB0D6963F7D28E17F72", LmFileUtil.GetMD5HashFromFile(file));
        Assert.Equal((3, 0), (LmFileUtil.GetFileSize(file), LmFileUtil.GetFileSize(root + "/none")));
    }

    [GameTheory]
    [InlineData("../secret")]
    [InlineData("a\\..\\..\\secret")]
    [InlineData("/etc/hostname")]
    public void NamesCannotLeaveTheStreamingFolder(string name)
    {
        string home = TempFolder.Make();
        Folders.Content = home;
        Directory.CreateDirectory(Folders.Streaming);
        File.WriteAllText(Path.Combine(home, "secret"), "x");
        File.WriteAllText(Path.Combine(Folders.Streaming, "open"), "x");
        Assert.Null(LmFileUtil.ReadFromStreamingAssets(name));
        // A permitted name still reads, so the null above isn't caused by an unusable folder.
        Assert.NotNull(LmFileUtil.ReadFromStreamingAssets("open"));
    }

    [GameFact]
    public void PackageReaderFallsBackToTheExpansion()
    {
        // An empty array from the package counts as not found. The reader then asks the expansion,
        // where the name carries the "assets/" prefix.
        AndroidHost.Handler = (_, method, arguments) => (method, arguments[0]) switch
        {
            ("readFromAssets", "a") => Array.Empty<byte>(),
            ("readForApkExpansion", "assets/a") => new byte[] { 7 },
            _ => null,
        };
        Assert.Equal([7], AndroidStreamingAssetSyncLoader.LoadFile("/app.apk!assets/a")!);
        Assert.Null(AndroidStreamingAssetSyncLoader.LoadFile("b"));
    }

    /// <summary>
    /// An empty name makes the path end in '/', which is a folder, so the write fails. The callback
    /// must run even then, with the failure in the log.
    /// </summary>
    [GameTheory, InlineData("new/file", true), InlineData("", false)]
    public void TheMainThreadHearsOfABackgroundWrite(string name, bool isWritten)
    {
        using var log = new LogRecorder();
        // The callback reaches the main thread through this component, so it has to exist before
        // the write starts.
        new SceneObject("{ThreadHelper}").Add<ThreadHelper>();
        // Managed thread ids are never 0, so 0 can stand for "not called yet".
        int thread = 0;
        FileUtility.WriteAllBytesAsync(root + "/" + name, [1], () => thread = Environment.CurrentManagedThreadId);
        Play.Until(() => thread != 0, "the write is over");
        Assert.Equal((Environment.CurrentManagedThreadId, isWritten), (thread, File.Exists(root + "/" + name)));
        Assert.Equal(isWritten, !log.Errors.Any());
    }

    /// <summary>
    /// Public because XmlSerializer refuses types that aren't.
    /// </summary>
    public class Entry
    {
        public string Name = "";
    }

    [Fact]
    public void XmlReadsBackAndRefusesDocumentTypes()
    {
        string xml = XmlUtility.SerializeXml(new Entry { Name = "小熊" })!;
        Assert.Contains("encoding=\"utf-8\"", xml);
        // The three bytes are the UTF-8 byte order mark, which the reader has to accept before the
        // declaration.
        Assert.Equal("小熊", XmlUtility.DeserializeXml<Entry>([0xEF, 0xBB, 0xBF, .. LmFileUtil.GetBytes(xml)])!.Name);
        Assert.Null(XmlUtility.DeserializeXml<Entry>("<!DOCTYPE Entry [<!ENTITY e \"x\">]><Entry><Name>&e;</Name></Entry>"));
    }
}
