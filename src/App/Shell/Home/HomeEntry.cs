using Lumetto.CodingTools;
using Lumetto.Zorbly;
using Lumetto.zorblyV2;
using UserLogCollection;
using Zorbly.Content;
using Zorbly.Scripting;
using LoadSceneManager = Lumetto.CodingTools.LoadSceneManager;

namespace Zorbly.Home;

/// <summary>A way from home into a game.</summary>
/// <param name="Game">Whose little show is played as long as it isn't there.</param>
/// <param name="Name">In the catalogue of games, or the project's name if it has a content catalogue of its own.</param>
/// <param name="Loading">The scene that is seen on the way, there and back.</param>
/// <param name="IsInCatalogue">It comes by a content catalogue, not in a bundle.</param>
sealed record HomeEntry(HomeGame? Game, string Name, string Loading, bool IsInCatalogue = false)
{
    public bool IsThere => !Road.IsBroken(Name) && (IsInCatalogue ? ProjectStore.FolderOf(Name) is not null || ProjectStore.CanBeFetched(Name) : File.Exists(SubpackageLoading.FileOf(Name)));

    public void Go()
    {
        SubpackageLoading._subpackageName = Name;
        if (IsInCatalogue && ProjectStore.CanBeFetched(Name))
        {
            Delivery.Begin(Name, Go);
            return;
        }
        if (Game is null) UseBaseDataCollection.storyUIGoInCount++;
        else UseBaseDataCollection.gameUIGoInCount++;
        UMengEventControl.CurrentGame = Name;
        SubpackageLoading.isContentCatalogBundle = IsInCatalogue;
        if (IsInCatalogue)
        {
            MainScene.AddListener(Loading, OpenCatalogue);
            LoadSceneManager.LoadScene(ScriptProjects.FirstScene, Loading, sceneIsAssetBundle: true, loadingIsAssetBundle: false);
        }
        else if (Scenes.Load(Loading) is { } load)
            load.Completed += _ => { if (load.IsBroken) Road.GiveUp($"Scene {Loading} can't be entered"); };
        else Road.GiveUp($"There is no scene {Loading}");
    }

    /// <summary>With its scripts, before the loading scene asks for the first scene.</summary>
    public void OpenCatalogue()
    {
        if (!ScriptProjects.Open(Name)) Road.GiveUp($"The scripts of {Name} can't be loaded");
    }
}
