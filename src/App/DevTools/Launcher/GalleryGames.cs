using System.Reflection;
using Lumetto.CodingTools;
using Zorbly.Scripting;

namespace Zorbly.DevTools;

/// <summary>The scenes that show what the engine can do, if the gallery has been built beside this program.</summary>
sealed class GalleryGames : LocalGames
{
    readonly Dictionary<string, SceneSource> scenes = [];

    public override string Title => "Gallery";

    public override List<GameInfo> List()
    {
        if (scenes.Count == 0 && Sources.Find("src/Gallery/bin/Release/net10.0/Gallery.dll") is { } file) Read(Assembly.LoadFrom(file));
        return [.. scenes.Keys.Select(static name => Describe(name, name, []))];
    }

    /// <summary>By name, since this library stands below the gallery.</summary>
    void Read(Assembly gallery)
    {
        foreach (object scene in (Array)gallery.GetType("Gallery.GalleryScene")!.GetProperty("All")!.GetValue(null)!)
        {
            string name = (string)scene.GetType().GetProperty("Name")!.GetValue(scene)!;
            var build = scene.GetType().GetMethod("Build")!.CreateDelegate<Action>(scene);
            scenes[name] = SceneSource.InCode(ScriptProjects.FirstScene, build);
        }
    }

    public override IEnumerator Open(GameInfo game, string options, Action<string> tell, Action ready)
    {
        foreach (var scene in scenes.Values) Scenes.Withdraw(scene);
        Scenes.Offer(scenes[game.name]);
        ready();
        yield break;
    }
}
