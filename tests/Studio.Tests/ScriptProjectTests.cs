using System.Runtime.CompilerServices;
using Fernhold;
using Lumetto.CodingTools;
using Zorbly.Scripting;

namespace Studio.Tests;

/// <summary>The example of docs/scripts.md, packed by the studio and played by the app.</summary>
public class ScriptProjectTests
{
    [GameFact]
    public void ItsLibraryIsThereWhileItIsPlayedAndGoneAfterwards()
    {
        using var log = new LogRecorder();
        Prepare();
        for (int visit = 0; visit < 20; visit++)
        {
            var library = Visit(fails: visit % 5 == 4);
            Play.Until(() => !library.IsAlive, "the library is unloaded");
        }
        Assert.DoesNotContain(log.Lines, static line => line.Text.Contains("refers to them"));
    }

    static void Prepare()
    {
        Folders.Content = TempFolder.Make();
        Folders.Persistent = TempFolder.Make();
        new MeadowDesign().MakeProject(new Pack("", static (_, _) => { }), new ContentFolder(Folders.Content));
        Scenes.Build.Add(SceneSource.InCode("Home", static () => { }));
        Scenes.Load("Home");
        new VrelInitializer().Initialize();
        Play.Frames(2);
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Visit(bool fails)
    {
        bool isBack = false;
        Action<string, string> listener = (_, _) => isBack = true;
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.GAME_BACK, listener);
        ScriptProjects.Open("Meadow");
        ContentCatalogManager.LoadSceneAsync("InitScene");
        Play.Until(static () => SWorld.CurrentScene is not null, "the script scene plays");
        var scene = SWorld.CurrentScene!.GetType();
        Assert.NotSame(typeof(Meadow.MeadowScene), scene);
        if (fails) SceneObject.Find("Frog")!.DestroyNow(); // the script will miss it
        else Play.Until(() => isBack, "the frog is in the pond");
        Play.Seconds(2);
        NotificationManager<string, string>.Ins.RemoveEventListener(GameEvent.GAME_BACK, listener);
        Scenes.Load("Home");
        Play.Frames(2);
        Assert.Null(SWorld.CurrentScene);
        Dll.UnloadAll();
        return new(scene.Assembly);
    }
}
