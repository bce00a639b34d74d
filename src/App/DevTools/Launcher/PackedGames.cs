/*
 * Lists the games that the app carries and gets the chosen one ready. List joins the bundles,
 * which are infos grouped by name, with the projects of GlobalData; Open tells the two apart by
 * looking for the name among the bundles. A bundle is loaded into SubpackageLoading, while a
 * project is compiled first if its sources are on this machine, and then opened by ScriptProjects.
 * Success ends in ready, failure in a message through tell.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Zorbly;
using Lumetto.zorblyV2;
using Zorbly.Scripting;

namespace Zorbly.DevTools;

/// <summary>What came with the app: games and stories in bundles, and projects with scripts, which are built anew from their sources.</summary>
sealed class PackedGames : LocalGames
{
    public override string Title => "Zorbly";

    /// <summary>
    /// Grouping keeps the order of the infos, and that matters: the first of a group describes the
    /// bundle and its opening scene, the others are its further scenes.
    /// </summary>
    static IEnumerable<IGrouping<string?, AssetInfo>> Bundles => GlobalData.GetSubpackage1AssetInfos().Concat(GlobalData.GetSubpackage2AssetInfos()).GroupBy(static info => info.name);

    public override List<GameInfo> List() =>
    [
        .. Bundles.Select(static scenes => Describe(scenes.Key!, $"{scenes.First().traditional} · {scenes.Key}", scenes.Skip(1).Select(static scene => Scene(scene.extra!, scene.extra!)))),
        .. GlobalData.GetGameInfos().Select(static game => Describe(game.name, game.chineseName, game.scenes.Select(static scene => Scene(scene.label, scene.value)))),
    ];

    /// <summary>Bundles begin with a scene of any name.</summary>
    public override string SceneOf(GameInfo game, string label) =>
        label == ScriptProjects.FirstScene && Bundles.FirstOrDefault(scenes => scenes.Key == game.name)?.First() is { } bundle ? bundle.extra! : label;

    public override IEnumerator Open(GameInfo game, string options, Action<string> tell, Action ready)
    {
        var bundle = Bundles.FirstOrDefault(scenes => scenes.Key == game.name)?.First();
        SubpackageLoading._subpackageName = UMengEventControl.CurrentGame = bundle?.traditional ?? game.name;
        if (bundle is not null)
        {
            var load = Bundle.LoadInBackground(SubpackageLoading.FileOf(bundle.traditional!)!);
            yield return load;
            SubpackageLoading.SceneAssetBundle = load.Asset;
            if (load.Asset != null) ready();
            else tell("There is no bundle " + bundle.name);
            yield break;
        }
        // Where the sources aren't found, this is left out and ScriptProjects.Open goes on alone.
        if (ScriptSource.Find(game.name) is { } source)
        {
            tell($"Compiling {game.name}…");
            var built = source.Compile();
            // Waits over frames instead of blocking, so that the message can be seen. Result is
            // read only once the task has ended.
            yield return Wait.Until(() => built.IsCompleted);
            if (built.Result is { } mistakes)
            {
                tell(mistakes);
                yield break;
            }
            // Has to happen before ScriptProjects.Open, so that the scripts just compiled are the
            // ones it finds.
            Fernhold.VrelDomain.Load(game.name, source)?.Domain?.Bridge.SetLaunchOptions(options);
        }
        SubpackageLoading.isContentCatalogBundle = true;
        if (ScriptProjects.Open(game.name)) ready(); // which leaves scripts alone that are there already
        else tell($"The scripts of {game.name} can't be loaded");
    }
}
