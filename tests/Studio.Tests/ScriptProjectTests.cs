/*
 * Packs the meadow with its script library and plays it through the app, to check when scripts are
 * loaded, replaced, refused and unloaded. Prepare comes first in each test: it sets fresh folders,
 * packs the place and starts the script side. Visit then plays one whole round and returns just a
 * weak reference to the library, so that a test can watch it go. The tests look at the app's
 * static state, such as SWorld.CurrentScene and VrelDomain.Domains, which works because each of
 * them runs in a process of its own.
 */
using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Text;
using Fernhold;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Content;
using Zorbly.Scripting;

namespace Studio.Tests;

/// <summary>The place that docs/scripts.md builds, packed by the studio and played by the app.</summary>
public class ScriptProjectTests
{
    /// <summary>
    /// Made once in each process, and so for each test. Prepare fills it with the file to download.
    /// </summary>
    static readonly string server = TempFolder.Make();

    [GameFact]
    public void ItsLibraryIsThereWhileItIsPlayedAndGoneAfterwards()
    {
        using var log = new LogRecorder();
        Prepare();
        for (int visit = 0; visit < 20; visit++)
        {
            // Visits 4, 9, 14 and 19 fail, so unloading is tested after a script error too, and
            // good visits follow bad ones.
            var library = Visit(fails: visit % 5 == 4);
            Play.Until(() => !library.IsAlive, "the library is unloaded", seconds: 1000); // the collector works in real time
        }
        Assert.DoesNotContain(log.Lines, static line => line.Text.Contains("refers to them"));
    }

    [GameFact]
    public void APlaceThatLeadsIntoAnotherTakesItsScriptsAlong()
    {
        using var log = new LogRecorder();
        Prepare();
        string meadow = Path.Combine(Folders.Streaming, "ServerData/Android/Meadow");
        foreach (string place in (string[])["Garden", "Quiet"])
        {
            string copy = Directory.CreateDirectory(meadow.Replace("Meadow", place)).FullName;
            foreach (string file in Directory.GetFiles(meadow)) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
        }
        // Quiet becomes a place without scripts. The star also takes files whose names merely
        // begin with the library's.
        foreach (string file in Directory.GetFiles(meadow.Replace("Meadow", "Quiet"), ContentCatalogDesc.DllName + "*")) File.Delete(file);
        bool anyPlays = false;
        SWorld.OnSceneChanged += () => anyPlays = SWorld.CurrentScene is not null;
        // Covers the way from scripts to other scripts, to none, and back again.
        foreach (string place in (string[])["Meadow", "Garden", "Meadow", "Quiet", "Meadow"])
        {
            var scene = ScriptProjects.Enter(place)!;
            Play.Until(() => scene.IsDone, "the child is there");
            // A domain is named after its place in small letters. The list must hold the entered
            // place's domain and no other, so the last place's must be gone by now.
            string[] scripts = place == "Quiet" ? [] : [place.ToLowerInvariant()];
            Assert.Equal(scripts, VrelDomain.Domains.Select(static domain => domain.Name));
            Assert.False(scripts is [] && anyPlays, "Another place's scripts play");
        }
        Assert.Null(ScriptProjects.Enter("Nowhere"));
    }

    /// <summary>An edition without the place: it comes from a server, and its scripts run only if they are those that the app knows.</summary>
    [GameFact]
    public void AProjectThatWasDownloadedPlaysLikeAPackedOne()
    {
        using var log = new LogRecorder();
        Prepare();
        new AssetBundleManagerInitializer().Initialize();
        Play.Until(static () => AssetBundleManager.Ins!.WaitForLaunch(), "the lists are read");
        string packed = Path.Combine(Folders.Streaming, "ServerData/Android/Meadow"), added = Path.Combine(Folders.Persistent, "ServerData/Android/Meadow");
        // The .sha256 files stay behind, so the app still knows which scripts it may run. They
        // alone don't make a place, as the next check shows.
        foreach (string file in Directory.GetFiles(packed).Where(static file => !file.EndsWith(".sha256", StringComparison.Ordinal))) File.Delete(file);
        Assert.Null(ProjectStore.FolderOf("Meadow"));

        string download = Directory.GetFiles(server, "*", SearchOption.AllDirectories).Single(), place = Common.GetFileFullName(Path.GetFileName(download));
        Directory.CreateDirectory(Common.PATH);
        // Leaves out the first byte, which damages the download. Install must then remove it and
        // leave no folder; the File.Copy below relies on that, since it throws if its target
        // exists.
        File.WriteAllBytes(place, File.ReadAllBytes(download)[1..]);
        Assert.Equal(emErrorCode.PreprocessError, ProjectStore.Install("Meadow"));
        Assert.False(File.Exists(place) || Directory.Exists(added));
        File.Copy(download, place);
        Assert.Equal(emErrorCode.None, ProjectStore.Install("Meadow"));
        Visit(fails: false);

        string library = Path.Combine(added, ContentCatalogDesc.DllName);
        // One more space is enough to make this a library that the app doesn't know, so no domain
        // may be loaded from it.
        File.AppendAllText(library, " ");
        Assert.False(ScriptProjects.Open("Meadow"));
        Assert.Null(VrelDomain.GetDomain("meadow"));
        Assert.Contains(log.Errors, line => line.Contains("doesn't run"));
        File.Delete(library);
        Assert.False(ScriptProjects.Open("Meadow"));
    }

    /// <summary>One that doesn't load gives way to the packed scripts.</summary>
    [GameTheory]
    [InlineData(false, "Garden")]
    [InlineData(true, "Meadow")]
    public void ASignedUpdatePlaysFromTheNextVisitOn(bool isDamaged, string place)
    {
        Prepare();
        // The key pair is new in each run. The app gets the public half through the host's
        // readFromAssets, and the private half signs the update below.
        using var publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        AndroidHost.Handler = (_, method, _) => method == "readFromAssets"
            ? Encoding.UTF8.GetBytes($"[app]\nvrel_publisher_key = {Convert.ToBase64String(publisher.ExportSubjectPublicKeyInfo())}") : null;
        // The update is the packed library with its first UTF-16 "Meadow" overwritten by "Garden".
        // Both take 12 bytes, so nothing after them moves. The name that comes with GAME_BACK
        // later tells which of the two libraries played.
        byte[] library = File.ReadAllBytes(Path.Combine(Folders.Streaming, "ServerData/Android/Meadow", ContentCatalogDesc.DllName));
        // Its scene says that it was in a garden.
        Encoding.Unicode.GetBytes("Garden").CopyTo(library, library.AsSpan().IndexOf(Encoding.Unicode.GetBytes("Meadow")));
        // Cut before it is signed, so the signature fits and the damage shows only when the
        // library is loaded.
        if (isDamaged) library = library[..(library.Length / 2)];
        // The signature covers the place and version as well as the bytes. The version must be the
        // one that the server below gives in its .txt and .sig answers.
        byte[] signature = publisher.SignData([.. "Meadow 1.0.0.10\n"u8, .. library], HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
        using var web = new WebServer(context => context.Response.OutputStream.Write(Path.GetExtension(context.Request.Url!.AbsolutePath) switch
        {
            ".txt" => "1.0.0.10"u8,
            ".sig" => Encoding.UTF8.GetBytes("1.0.0.10 " + Convert.ToBase64String(signature)),
            _ => library,
        }));
        var update = new SceneObject().Add<SimpleHttpAppDomainUpdateScript>();
        update.StartUpdate(web.Address, "Meadow", SimpleHttpAppDomainUpdater.DEFAULT_PATH, "Release");
        Play.Until(() => update.Done, "the update is over", seconds: 1000); // the network works in real time

        string left = "";
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.GAME_BACK, (_, place) => left = place);
        ScriptProjects.Enter("Meadow");
        Play.Until(static () => SWorld.CurrentScene is not null, "the script scene plays");
        TapFlowers();
        Assert.Equal(place, left);
    }

    /// <summary>
    /// The folders must be set before the place is packed into them. Home is the scene that Visit
    /// returns to, which takes the script scene away.
    /// </summary>
    static void Prepare()
    {
        Folders.Content = TempFolder.Make();
        Folders.Persistent = TempFolder.Make();
        new ContentFolder(Folders.Content).AddGames(PageExample.Resources(), [PageExample.Design], new ContentFolder(server));
        Scenes.Build.Add(SceneSource.InCode("Home", static () => { }));
        Scenes.Load("Home");
        new VrelInitializer().Initialize();
        Play.Frames(2);
    }

    static void TouchFlowers()
    {
        foreach (var flower in SceneObject.All<SphereCollider>())
        {
            Fingers.Tap(flower);
            Play.Seconds(1);
        }
    }

    /// <summary>
    /// Kept out of line so that its locals, which refer to the library's types, are gone when it
    /// returns. Inlined, they could keep the library alive in the caller, which waits for it to be
    /// freed.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(bool fails)
    {
        bool isBack = false;
        // Held in a variable because the same delegate must be given to RemoveEventListener.
        Action<string, string> listener = (_, _) => isBack = true;
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.GAME_BACK, listener);
        ScriptProjects.Open("Meadow");
        ContentCatalogManager.LoadSceneAsync("InitScene");
        Play.Until(static () => SWorld.CurrentScene is not null, "the script scene plays");
        var scene = SWorld.CurrentScene!.GetType();
        // The test project has this class too. The scene's type must come from the loaded library
        // instead.
        Assert.NotSame(typeof(Meadow.MeadowScene), scene);
        if (fails)
        {
            // Found by name and set by reflection, because the loaded library's MeadowParts is
            // another type than the one known here. Without its Rabbit the scene can't finish, so
            // GAME_BACK doesn't come.
            var parts = SceneObject.Find("Parts")!.Components.First(static part => part.GetType().Name == nameof(Meadow.MeadowParts));
            parts.GetType().GetField(nameof(Meadow.MeadowParts.Rabbit))!.SetValue(parts, null);
        }
        TapFlowers();
        Assert.Equal(!fails, isBack);
        Play.Seconds(2);
        NotificationManager<string, string>.Ins.RemoveEventListener(GameEvent.GAME_BACK, listener);
        Scenes.Load("Home");
        // Lets the change to Home take effect, so that no script scene is current when the
        // libraries are unloaded.
        Play.Frames(2);
        Assert.Null(SWorld.CurrentScene);
        Dll.UnloadAll();
        return new(scene.Assembly);
    }

    static void TapFlowers()
    {
        TouchFlowers();
    }
}
