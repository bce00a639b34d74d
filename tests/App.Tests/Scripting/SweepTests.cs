/*
 * Loads a copy of the test assembly as a script library, lets it leave things behind in the app,
 * and checks that it can still be unloaded. Run loads and calls by reflection, Visit and
 * VisitSaver use the library and make it leave, and the test is handed just a weak reference.
 * Memory.Frees on that reference comes last, once the app has been used again without the library.
 */
using System.Runtime.CompilerServices;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace App.Tests.Scripting;

public class SweepTests
{
    [GameFact]
    public void WhatScriptsLeaveBehindEndsWithTheirLibrary()
    {
        using var log = new LogRecorder();
        var language = Localizer.Current;
        var loader = AudioMaster.DefaultAudioLoader = new ResourceAudioLoader();
        var library = Visit();
        Assert.Equal(16, log.Errors.Distinct().Count());
        // Taken after the script's own errors; the second scene change and Tell must not add to
        // it.
        int errors = log.Errors.Count();
        Play.Frames(3);
        Scenes.Load(SceneSource.InCode("next", static () => { }));
        Play.Seconds(2);
        Tell();
        Assert.Same(language, Localizer.Current);
        Assert.Same(loader, AudioMaster.DefaultAudioLoader);
        Assert.Equal((false, 0), (AudioMaster.HasChannel("litter"), AudioMaster.Relationships.Count)); // they can't work without the script
        Assert.Same(loader, AudioMaster.Get("plain")!.AudioLoader);
        Assert.Equal(errors, log.Errors.Count());
        Assert.True(Memory.Frees(library));
    }

    [GameFact]
    public void WhatScriptsSaveStaysWithoutTheirLibrary()
    {
        Folders.Persistent = TempFolder.Make();
        var library = VisitSaver();
        KeychainPrefs.Save();
        KeychainPrefs.Load(reload: true);
        Assert.Equal(1, StreamPrefs.GetObject<Dictionary<string, object?>>("levels", null)!["reef"]);
        Assert.Equal([1, 1, 1], [KeychainPrefs.GetInt32("level"), QPA.AppSettings.GetInt("level"), DataSave.GetInt("level")]);
        Assert.True(Memory.Frees(library));
    }

    /// <summary>
    /// Not inlined, so that no local of this method keeps the library reachable from the caller's
    /// frame when it is to be freed.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference VisitSaver()
    {
        var library = Run(typeof(Saver), nameof(Saver.Save), out object? toy);
        Assert.Equal("duck", toy);
        // Leave names the stored values that were of the library's type Level; afterwards the test
        // reads them as plain numbers.
        Assert.Equal(["Level in StreamPrefs._dictionary", "Level in DictionaryBasedDataStorageProvider._dataDict"], library.Leave());
        return new(library.Assembly);
    }

    /// <summary>This very library of tests serves as one of scripts.</summary>
    static ScriptLibrary Run(Type script, string method, out object? result)
    {
        // Loading from bytes gives a second copy of the assembly, whose Litter isn't
        // typeof(Litter), so type and method are looked up by name.
        var library = new ScriptLibrary(new MemoryStream(File.ReadAllBytes(script.Assembly.Location)));
        result = library.Assembly.GetType(script.FullName!)!.GetMethod(method)!.Invoke(null, null);
        return library;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit()
    {
        var library = Run(typeof(Litter), nameof(Litter.Drop), out _);
        Play.Frames(2);
        Scenes.Load(SceneSource.InCode("first", static () => { }));
        Play.Seconds(2);
        Tell();
        Assert.Equal(33, library.Leave().Count);
        return new(library.Assembly);
    }

    /// <summary>
    /// Runs once before Leave and once after; the object "litter" must outlive both scene changes,
    /// or Find gives null and this throws.
    /// </summary>
    static void Tell()
    {
        NotificationManager<string>.Ins.DispatchEvent("news");
        zorbly.Common.NotificationCenter.Get().DispatchEvent("news");
        Lumetto.JypTools.NotificationManager<string>.Instance.DispatchEvent("news");
        SceneObject.Find("litter")!.Get<ISubmit>()!.OnSubmit(new());
        DataPrefs.NativeResumeAction?.Invoke();
        Lumetto.Product.NativeEntry.Ins.showAppStoreFinishAction?.Invoke();
        YLog.Info("news");
    }
}
