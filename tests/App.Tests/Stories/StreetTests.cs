using Lumetto.Zorbly.Mellowby;

namespace App.Tests.Stories;

public class StreetTests
{
    sealed class Guide : Singleton<Guide>;

    [GameFact]
    public void TheNewestManagerCountsAndIsFoundAgainAfterAnotherHasGone()
    {
        var first = new SceneObject("First").Add<Guide>();
        var second = new SceneObject("Second").Add<Guide>();
        Assert.Same(second, Guide.Instance);
        first.DestroyNow();
        Assert.Same(second, Guide.Instance);
    }

    [GameFact]
    public void TheControllerLivesThroughSceneChanges()
    {
        var controller = StoryController.Instance;
        Assert.Same(controller, StoryController.Instance);
        Assert.Same(Scenes.Kept, controller.Object.Scene);
        controller.EventInterGameTime("", true);
        Play.Seconds(2);
        Assert.Equal(2, controller.playGameTime, 0.05f);
    }
}
