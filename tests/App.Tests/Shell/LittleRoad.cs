/*
 * Builds a small app for the tests: home, a loading scene and one game, which is reachable through
 * the older XML list and through a content catalogue. Build comes first and can spoil one piece of
 * it by the name of a fault; then Leave sets out for the game and WaitFor runs the app until a
 * scene is there. The fields and the scene list are static, so what Build sets is shared by all
 * that runs after it.
 */
using System.Text;
using App.Tests.Audio;
using Fernhold;
using IOSPacker;
using Lumetto.CodingTools;
using Lumetto.Product;

namespace App.Tests.Shell;

/// <summary>Home, a loading scene and one little game in a bundle.</summary>
static class LittleRoad
{
    public const string Home = "凌风车手_欢迎界面", Game = "池塘";

    static readonly HomeEntry inBundle = new(HomeGame.Fishing, Game, "TestLoading");

    /// <summary>The same game with a content catalogue.</summary>
    static readonly HomeEntry inCatalogue = inBundle with { IsInCatalogue = true };

    /// <summary>So many times home can't be read from now on.</summary>
    public static int HomeFaults;

    static string BundleFile => Path.Combine(Folders.Streaming, "app/AssetBundle/Android/pond.bundle");

    /// <param name="fault">What is wrong with the game, if anything.</param>
    public static void Build(string fault = "")
    {
        // For a missing scene the list and the catalogue name Elsewhere, while the bundle still
        // holds Pond.scene.
        string scene = fault == "no scene" ? "Elsewhere" : fault == "failing scripts" ? "InitScene" : "Pond"; // the scripts play in the second, which lacks their parts
        // A stray bracket makes the list unreadable as XML. Without a record the list can be read,
        // but its only entry has an empty name and doesn't match the game.
        Package.Add("配置/游戏.xml", Encoding.UTF8.GetBytes($"""
            <ArrayOfAssetInfo{(fault == "damaged list" ? " <" : "")}><AssetInfo name="pond" category=".bundle" traditional="{(fault == "no record" ? "" : Game)}" extra="{scene}" /></ArrayOfAssetInfo>
            """));
        Package.Add("IOS合包Assetbundle加载器.template", fault == "damaged back button" ? [1, 2, 3] : SceneWriter.Write(BackButton()));
        var files = new Dictionary<string, byte[]> { [(fault == "no scene" ? "Pond" : scene) + ".scene"] = fault == "damaged scene" ? [1, 2, 3] : SceneWriter.Write(SceneObject.NewTemplate("Frog")) };
        byte[] whole = Engine.BundleFile.Write("pond", files);
        // This has to happen before the file is written. The catalogue's bundle is copied from
        // that file and is damaged along with it.
        if (fault == "damaged bundle") whole.AsSpan(13, 5).Fill(0xFF); // the length of the first path in its index
        Directory.CreateDirectory(Path.GetDirectoryName(BundleFile)!);
        // Opening a pipe that nobody writes to blocks the reader, so the bundle neither arrives
        // nor fails. Answer ends that by writing a single byte, which is no bundle.
        if (fault == "no answer") System.Diagnostics.Process.Start("mkfifo", BundleFile).WaitForExit(); // never written to
        else if (fault != "no bundle") File.WriteAllBytes(BundleFile, whole);

        Package.Configure("[app]");
        string project = ContentCatalogDesc.CatalogueIn(Folders.Streaming, Game), bundle = ContentCatalogDesc.DataRoot + Game + "/pond";
        Directory.CreateDirectory(Path.GetDirectoryName(project)!);
        if (fault != "no record") File.WriteAllBytes(project, ContentCatalogue.Write(new Dictionary<string, Dictionary<string, string>> { [bundle] = new() { ["InitScene"] = scene + ".scene" } }));
        byte[] scripts = File.ReadAllBytes(typeof(Meadow.MeadowScene).Assembly.Location);
        // Half an assembly is still a file that can be found and read, so the fault shows only
        // when it is loaded.
        File.WriteAllBytes(Path.Combine(Path.GetDirectoryName(project)!, ContentCatalogDesc.DllName), fault == "damaged scripts" ? scripts[..(scripts.Length / 2)] : scripts);
        VrelDomain.AddInitializers([new() { appDomainName = Game, initializerFullName = typeof(VrelDomainInitializer).FullName }]);
        // Copying the pipe would block the test itself, and without a bundle there is nothing to
        // copy.
        if (File.Exists(BundleFile) && fault != "no answer") File.Copy(BundleFile, Path.Combine(Folders.Streaming, bundle));

        Scenes.Build.AddRange(
        [
            SceneSource.InCode("First", static () => { }),
            new(Home, Home, static () =>
            {
                // Every reading counts down, also the one at the end of Build, so the number is
                // best set after it. At zero or below home can be read.
                if (HomeFaults-- > 0) throw new InvalidDataException("damaged");
                return [SceneObject.NewTemplate("House")];
            }),
            new("TestLoading", "TestLoading", () =>
            {
                // It is thrown when the scene is read, not while Build runs.
                if (fault == "damaged loading scene") throw new InvalidDataException("damaged");
                var loading = SceneObject.NewTemplate("Loading");
                loading.Add<SubpackageLoading>();
                return [loading];
            }),
        ]);
        // The thread that reads this scene never returns, so the load neither ends nor fails.
        if (fault == "no scene answer") Scenes.Build.Add(new("Pond", "Pond", static () => { Thread.Sleep(Timeout.InfiniteTimeSpan); return []; }));
        // The flag is static and would outlast a visit by catalogue. Clearing it at home lets the
        // next game start by the older way.
        Scenes.Loaded += static (scene, _) =>
        {
            if (scene.Name == Home) SubpackageLoading.isContentCatalogBundle = false;
        };
        new SceneObject("Escape").Add<LumoAndroidEscapeController>().Object.Keep();
        LmAudio.Init(new Tones());
        new HomeFlowInitializer().Initialize();
        // Home is entered last, when the scenes, the back key, the sound and the flow are ready
        // for it.
        Scenes.Load(Home);
        Play.Frames(2);
    }

    /// <summary>
    /// This only sets out. The caller has to let frames pass, for instance with WaitFor, before the
    /// game is there.
    /// </summary>
    public static void Leave(bool byCatalogue = false)
    {
        if (byCatalogue)
        {
            inCatalogue.Go();
            return;
        }
        inBundle.Go();
    }

    /// <summary>Lets the thread go that still waits for the bundle.</summary>
    public static void Answer() => File.WriteAllBytes(BundleFile, [1]);

    public static void WaitFor(string scene) => Play.Until(() => Scenes.Active.Name == scene, $"{scene} is there");

    /// <summary>
    /// Makes the template with the back button. The loader gets its button by hand, as no scene
    /// file sets it.
    /// </summary>
    static SceneObject BackButton()
    {
        var canvas = SceneObject.NewTemplate("BackButton", isRect: true);
        canvas.Add<PackerAssetBundleLoader>().backButton = new SceneObject("Back", canvas.Transform).Add<Button>();
        return canvas;
    }
}
