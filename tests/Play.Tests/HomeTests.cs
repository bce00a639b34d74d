namespace Play.Tests;

/// <summary>The whole app without a window, as fast as the machine can.</summary>
public class HomeTests
{
    [GameTheory]
    [InlineData(1920, 1080)]
    [InlineData(1200, 1080)]
    public void EachWayToPlayAnswersAndLeadsBack(int width, int height)
    {
        using var log = new LogRecorder();
        Screen.Resize(width, height);
        WholeApp.Start();
        Until(() => Scenes.Active.BuildIndex == 1, "home is reached");
        var stage = SceneObject.First<HomeStage>()!;

        foreach (var button in SceneObject.All<PlayButton>())
        {
            Until(() => button.Transform.LocalScale.X > 0.9f && button.Reacts, $"{button.Name} is there");
            Fingers.Tap(button);
            Until(() => stage.IsPlaying, $"{button.Name} begins its show");
            Until(() => !stage.IsPlaying, $"{button.Name} ends its show");
        }

        // Two hands on two buttons: one show, and afterwards both work. The runner's button takes a moment to spring.
        PlayButton runner = Named("PlayRunner"), fish = Named("PlayFish");
        Fingers.Tap(runner);
        Fingers.Tap(fish);
        Until(() => stage.IsPlaying, "a show begins");
        Until(() => !stage.IsPlaying, "it ends");
        Fingers.Tap(runner);
        Until(() => stage.IsPlaying, "the other button works, too");
        Assert.Empty(log.Errors);
    }

    static PlayButton Named(string name) => SceneObject.All<PlayButton>().Find(button => button.Name == name)!;
}
