using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace Zorbly.Fishing;

/// <summary>Between the shop and the pond: loads the other scene behind a closed screen.</summary>
static class SceneChange
{
    public static IEnumerator To(string scene)
    {
        var load = ContentCatalogManager.LoadSceneAsync(scene, activateOnLoad: false);
        // A mask that is still opening would not be told to close.
        while (SceneTrans.IsRuning()) yield return null;
        bool isClosed = false;
        SceneTrans.Shrink(() => isClosed = true, transitionTime: 0.5f, autoExpand: false);
        while (!isClosed || !load.IsDone) yield return Wait.EndOfFrame;
        if (load.Result is { } next) yield return next.Activate(); // which ends this here
        SceneTrans.Kill();
        Road.Home();
    }
}
