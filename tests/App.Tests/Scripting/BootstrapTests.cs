/*
 * Checks how script domains are set up from a configuration and kept by name. The first test
 * writes a configuration with bad entries and a main domain that never finishes loading, then
 * watches errors, initializers and scene changes. The second loads and registers domains directly
 * to test their names. Both move the content folder to a temporary place first, so the files they
 * write stay apart from the app's own.
 */
using Fernhold;
using Lumetto.CodingTools;

namespace App.Tests.Scripting;

public class BootstrapTests
{
    /// <summary>Loads for ever.</summary>
    public sealed class SleepyLoader : IAppDomainLoader
    {
        /// <summary>
        /// Being asynchronous, the loader is asked through LoadAsync, and nothing ever completes
        /// the info that it returns.
        /// </summary>
        public bool IsAsyncLoader => true;
        public VrelDomain? Load(string codeName) => null;
        public VrelDomainLoadInfo LoadAsync(string codeName) => new();
    }

    public sealed class Careful : IAppDomainInitializer
    {
        /// <summary>
        /// Static, because the initializer is created from its name in the configuration and the
        /// test never holds the instance.
        /// </summary>
        public static int Prepared;
        public void OnAppDomainLoaded(ScriptLibrary domain) => Prepared++;
    }

    static byte[] Library => File.ReadAllBytes(typeof(Meadow.MeadowScene).Assembly.Location);

    [GameFact]
    public void ABadEntryCostsOnlyItselfAndASlowMainDomainDoesntKeepTheWorld()
    {
        using var log = new LogRecorder();
        Folders.Content = TempFolder.Make();
        Directory.CreateDirectory(Path.Combine(Folders.Streaming, "Vrel"));
        // The first entry has no name and the second names a type that is no initializer; together
        // they cost two errors. The third is sound and has to work in spite of them.
        File.WriteAllText(Path.Combine(Folders.Streaming, "Vrel/config.json"), $$"""
            {
              "mainAssemblyName": "main", "appDomainLoader": { "release": "{{typeof(SleepyLoader).FullName}}" },
              "initializers": [
                { "appDomainName": "" },
                { "appDomainName": "Pond", "initializerFullName": "{{typeof(SceneObject).FullName}}", "assemblyName": "Engine" },
                { "appDomainName": "Meadow", "initializerFullName": "{{typeof(Careful).FullName}}", "assemblyName": "App.Tests" }
              ]
            }
            """);
        new VrelInitializer().Initialize();
        Assert.Equal(2, log.Errors.Count());
        // The configuration says Meadow and the name here is in small letters, yet the initializer
        // must run: case doesn't count.
        VrelDomain.RegisterAppDomain("meadow", Library);
        Assert.Equal(1, Careful.Prepared);

        int changes = 0;
        SWorld.OnSceneChanged += () => changes++;
        Scenes.Load(SceneSource.InCode("first", static () => { }));
        // The scene waits for the main domain, but not for ever: nothing changes within 59
        // seconds, and by 61 the scene has come, with an error in the log.
        Play.Seconds(59);
        Assert.Equal(0, changes);
        Play.Seconds(2);
        Assert.Equal(1, changes);
        Assert.Contains(log.Errors, static error => error.Contains("main script domain"));
    }

    [GameFact]
    public void ANameIsTakenOnceAndNeverLeadsOutOfItsFolder()
    {
        using var log = new LogRecorder();
        Folders.Content = TempFolder.Make();
        string outside = Path.Combine(Folders.Streaming, "Release.dll");
        Directory.CreateDirectory(Folders.Streaming);
        // A real library lies outside the domain's folder, so a name that climbs out could find
        // something to load. Expected are an error and no registered domain.
        File.WriteAllBytes(outside, Library);
        AppDomainLoader.CustomHeadPath = Folders.Streaming;
        Assert.True(VrelDomain.Load("../..", new AppDomainLoader())!.IsError);
        Assert.Empty(VrelDomain.Domains);

        VrelDomain.RegisterAppDomain("Pond", Library);
        Assert.Throws<ArgumentException>(() => VrelDomain.RegisterAppDomain("pond", Library));
        VrelDomain.UnRegisterAppDomain("POND");
        Assert.Empty(VrelDomain.Domains);
    }
}
