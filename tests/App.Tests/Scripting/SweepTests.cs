using System.Runtime.CompilerServices;
using Lumetto;
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Scripting;

public class SweepTests
{
    [GameFact]
    public void WhatScriptsLeaveBehindEndsWithTheirLibrary()
    {
        using var log = new LogRecorder();
        var language = Localizer.Current;
        var library = Visit();
        Assert.Equal(12, log.Errors.Distinct().Count());
        int errors = log.Errors.Count();
        Play.Frames(3);
        Scenes.Load(SceneSource.InCode("next", static () => { }));
        Play.Seconds(2);
        Tell();
        Assert.Same(language, Localizer.Current);
        Assert.Equal(errors, log.Errors.Count());
        Assert.True(Memory.Frees(library));
    }

    /// <summary>This very library of tests serves as one of scripts.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit()
    {
        var library = new ScriptLibrary(new MemoryStream(File.ReadAllBytes(typeof(Litter).Assembly.Location)));
        library.Assembly.GetType(typeof(Litter).FullName!)!.GetMethod(nameof(Litter.Drop))!.Invoke(null, null);
        Play.Frames(2);
        Scenes.Load(SceneSource.InCode("first", static () => { }));
        Play.Seconds(2);
        Tell();
        Assert.Equal(14, library.Leave().Count);
        return new(library.Assembly);
    }

    static void Tell()
    {
        NotificationManager<string>.Ins.DispatchEvent("news");
        zorbly.Common.NotificationCenter.Get().DispatchEvent("news");
        Lumetto.JypTools.NotificationManager<string>.Instance.DispatchEvent("news");
        DataPrefs.NativeResumeAction?.Invoke();
        Lumetto.Product.NativeEntry.Ins.showAppStoreFinishAction?.Invoke();
        YLog.Info("news");
    }
}
