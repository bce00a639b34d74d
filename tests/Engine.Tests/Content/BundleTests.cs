/*
 * Packs a mesh and a scene into a bundle in memory and checks loading, unloading, name lookup and
 * damaged input. Make builds the bundle "garden" that most tests use. A bundle must be unloaded
 * before its name can be opened again, so the tests pair Load with Unload. Errors are not thrown
 * but logged, and a LogRecorder collects them.
 */
namespace Engine.Tests.Content;

public class BundleTests
{
    [GameFact]
    public void ABundleBringsItsAssetsAndScenesAndTakesTheScenesAlong()
    {
        using var log = new LogRecorder();
        byte[] file = Make();
        var bundle = Bundle.Load(file)!;
        Assert.Null(Bundle.Load(file)); // open already

        Scenes.Load("pond");
        Game.Step();
        var bush = SceneObject.Find("pond/bush")!.Get<MeshRenderer>()!;
        Assert.Equal(3, bush.Mesh!.Positions.Length);
        // One mesh answers to its path without ending, to its bare name, and to its file name in
        // other letter case.
        foreach (string name in (string[])["meshes/bush", "bush", "Bush.mesh"]) Assert.Same(bush.Mesh, bundle.Load<Mesh>(name));
        Assert.Single(bundle.LoadAll<Mesh>());

        bundle.Unload(withAssets: false);
        // The variable still holds a reference; the comparison with null reports that the bundle
        // is unloaded. Assert.Null would look at the reference itself and fail.
        Assert.True(bundle == null);
        Assert.False(Scenes.Has("pond"));
        // The loaded scene still uses the mesh, and withAssets: false leaves it alive.
        Assert.NotNull(bush.Mesh);

        Bundle.Load(file)!.Unload(withAssets: true);
        bundle = Bundle.Load(file)!;
        var mesh = bundle.Load<Mesh>("meshes/bush");
        bundle.Unload(withAssets: true);
        Assert.True(mesh == null);
        Assert.Equal(["The bundle can't be loaded: bundle garden is open already"], log.Errors);
    }

    [GameFact]
    public void ScenesWithOneNameLeaveEachOtherAlone()
    {
        Bundle[] bundles = [.. new[] { "cars", "fish" }.Select(static name => Bundle.Load(
            BundleFile.Write(name, new Dictionary<string, byte[]> { ["InitScene.scene"] = SceneWriter.Write(SceneObject.NewTemplate(name)) }))!)];
        Scenes.Load(bundles[0].Scenes[0]);
        Play.Frames();
        Assert.NotNull(SceneObject.Find("cars"));
        bundles[1].Unload(withAssets: false);
        // Both bundles bring a scene named InitScene, so unloading one must remove only its own
        // entry.
        Assert.True(Scenes.Has("InitScene"));
        bundles[0].Unload(withAssets: false);
        Assert.False(Scenes.Has("InitScene"));
    }

    [GameFact]
    public void OnlyWhatIsUsedStaysInMemory()
    {
        var bundle = Bundle.Load(Make())!;
        var forgotten = Use(bundle);
        // A freed object may need more than one collection to go, so this tries up to ten times
        // and stops as soon as the mesh is gone.
        for (int i = 0; i < 10 && forgotten.IsAlive; i++)
        {
            Resources.UnloadUnused();
            GC.Collect();
        }
        Assert.False(forgotten.IsAlive);
        var used = bundle.Load<Mesh>("meshes/bush");
        var done = Resources.UnloadUnused();
        Play.Until(() => done.IsDone, "all unused is gone");
        // The variable is still used here, which keeps the mesh referenced during the unloading,
        // so the same instance must come back.
        Assert.Same(used, bundle.Load<Mesh>("meshes/bush"));

        // Runs in a frame of its own that isn't inlined, so no local of the test keeps the mesh
        // alive.
        [System.Runtime.CompilerServices.MethodImpl(System.Runtime.CompilerServices.MethodImplOptions.NoInlining)]
        static WeakReference Use(Bundle bundle) => new(bundle.Load<Mesh>("meshes/bush"));
    }

    [GameFact]
    public void DamagedAndMissingBundlesGiveNothingAndALine()
    {
        using var log = new LogRecorder();
        byte[] file = Make();
        Assert.Null(Bundle.Load(file[..^1]));
        Assert.Null(Bundle.Load(file[..20]));
        Assert.Null(Bundle.Load("no scene at all"u8.ToArray()));
        Assert.Null(Bundle.Load("nowhere.bundle"));
        var load = Bundle.LoadInBackground("nowhere.bundle");
        Play.Until(() => load.IsDone, "the background load ends");
        Assert.Null(load.Asset);
        // One error for each failure: a byte too short, cut to 20 bytes, plain text, and a missing
        // file in both ways of loading.
        Assert.Equal(5, log.Errors.Count());

        // Whatever byte of the index is wrong, a game may ask for the bundle.
        int end = file.AsSpan().IndexOf("pond.scene"u8) + "pond.scene".Length + sizeof(int);
        foreach (byte wrong in (byte[])[0, 2, 0x7F, 0xFF])
            for (int i = 0; i < end; i++)
            {
                // Starts from a fresh copy, so just one byte differs at a time.
                byte[] damaged = [.. file];
                damaged[i] = wrong;
                // The result may be a bundle or null; what counts is that nothing throws. One that
                // opens is unloaded at once, or the next with its name would be refused as open
                // already.
                Bundle.Load(damaged)?.Unload(withAssets: true);
            }
    }

    [GameFact]
    public void AFreedAssetIsReadAnewAlsoWithoutAFrame()
    {
        var bundle = Bundle.Load(Make())!;
        var mesh = bundle.Load<Mesh>("meshes/bush")!;
        mesh.Unload();
        // No frame passes after Unload, so the load must notice by itself that the stored mesh is
        // gone and read it again.
        var again = bundle.LoadInBackground<Mesh>("meshes/bush").Finish();
        Assert.True(again != null);
        Assert.Same(again, bundle.Load<Mesh>("Meshes/Bush.mesh"));
    }

    static byte[] Make()
    {
        // The source names the bundle and the path within it, and so ties the mesh in the scene to
        // the file packed below.
        var mesh = new Mesh { Positions = new Vector3[3], Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY], Colors = new Vector4[3], Triangles = [0, 1, 2], Source = "garden:meshes/bush.mesh" };
        var pond = SceneObject.NewTemplate("pond");
        new SceneObject("bush", pond.Transform).Add<MeshRenderer>().Mesh = mesh;
        return BundleFile.Write("garden", new Dictionary<string, byte[]> { ["meshes/bush.mesh"] = MeshFile.Write(mesh), ["pond.scene"] = SceneWriter.Write(pond) });
    }
}
