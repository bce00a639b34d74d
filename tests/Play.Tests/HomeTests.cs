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

        foreach (string button in (string[])["PlayFish", "PlayRunner", "PlayFishing", "PlayStreet"])
        {
            Until(() => IsReady(button), $"{button} is there");
            Press(Named(button));
            Visit(button);
        }

        // Two hands on two buttons: they lead to one place, and afterwards both work. The runner's button takes a moment to spring.
        Until(() => IsReady("PlayRunner") && IsReady("PlayFish"), "both are there");
        PlayButton runner = Named("PlayRunner"), fish = Named("PlayFish");
        Fingers.Tap(runner);
        Fingers.Tap(fish);
        Visit("one of two");
        Until(() => IsReady("PlayRunner"), "it is there again");
        Fingers.Tap(Named("PlayRunner"));
        Visit("the other one");
        log.HasNoErrors();
    }

    [GameFact]
    public void TheFinchLaughsAndAFishLeapsWhereAFingerTouchesThem()
    {
        WholeApp.Start();
        Until(static () => IsReady("PlayFish"), "home is there");
        Fingers.Tap(SceneObject.First<HomeFinch>()!);
        Assert.Equal("happy", SceneObject.First<HomeFinch>()!.Get<Animator>()!.NextState()?.Name);
        var show = SceneObject.First<LeapShow>()!;
        var pond = Camera.Main!.WorldToScreen(show.Pond);
        Fingers.Tap(pond.X, pond.Y);
        Assert.Contains(show.Fish, static fish => fish.Object.Active);
    }

    /// <summary>It gives way under the finger.</summary>
    static void Press(PlayButton button)
    {
        var place = Fingers.PlaceOf(button);
        InputFeed.Touch(0, TouchPhase.Began, place);
        Frames(6);
        Assert.True(button.Clay!.LocalScale.Y < 0.95f, $"{button.Name} is hard");
        InputFeed.Touch(0, TouchPhase.Ended, place);
        Frames();
    }

    /// <summary>Waits for the game behind a button, and is back home at the end.</summary>
    static void Visit(string button)
    {
        Until(() => Scenes.Active.BuildIndex < 0, $"the game behind {button} begins");
        Road.Home();
        Until(() => Scenes.Active.BuildIndex == 1, "home is reached again");
        Until(static () => SceneObject.All<Button>().Exists(static way => way.Name == "Parents" && way.Object.Active), "the parents' button is there again");
    }

    static bool IsReady(string name) => Scenes.Active.BuildIndex == 1 && Named(name) is { Reacts: true } button && button.Transform.LocalScale.X > 0.9f;

    static PlayButton Named(string name) => SceneObject.All<PlayButton>().Find(button => button.Name == name)!;
}
