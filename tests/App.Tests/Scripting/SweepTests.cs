using System.Runtime.CompilerServices;
using Lumetto.CodingTools;

namespace App.Tests.Scripting;

public class SweepTests
{
    [GameFact]
    public void WhatScriptsLeaveBehindEndsWithTheirLibrary()
    {
        using var log = new LogRecorder();
        var library = Visit();
        Assert.Equal(6, log.Errors.Distinct().Count());
        int errors = log.Errors.Count();
        Play.Frames(3);
        Scenes.Load(SceneSource.InCode("next", static () => { }));
        Play.Frames(3);
        NotificationManager<string>.Ins.DispatchEvent("news");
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
        Play.Frames(2);
        NotificationManager<string>.Ins.DispatchEvent("news");
        Assert.Equal(6, library.Leave().Count);
        return new(library.Assembly);
    }
}
