using Host;
using Lumetto.Yiro;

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
        Folders.Persistent = Directory.CreateTempSubdirectory().FullName;
        Screen.Resize(width, height);
        var host = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, "en", "a test"));
        AndroidHost.Handler = host.Call;
        Scenes.ReadBuild();
        Scenes.Load(0);
        Testing.Play.Until(() => Scenes.Active.BuildIndex == 1, "home is reached");
        var stage = SceneObject.First<HomeStage>()!;

        foreach (var button in SceneObject.All<PlayButton>())
        {
            Testing.Play.Until(() => button.Transform.LocalScale.X > 0.9f && button.Reacts, $"{button.Name} is there");
            Press(button);
            Testing.Play.Until(() => stage.IsPlaying, $"{button.Name} begins its show");
            Testing.Play.Until(() => !stage.IsPlaying, $"{button.Name} ends its show");
        }

        // Two hands on two buttons: one show, and afterwards both work. The runner's button takes a moment to spring.
        PlayButton runner = Named("PlayRunner"), fish = Named("PlayFish");
        Press(runner);
        Press(fish);
        Testing.Play.Until(() => stage.IsPlaying, "a show begins");
        Testing.Play.Until(() => !stage.IsPlaying, "it ends");
        Press(runner);
        Testing.Play.Until(() => stage.IsPlaying, "the other button works, too");
        Assert.Empty(log.Errors);
        Directory.Delete(Folders.Persistent, recursive: true);
    }

    static PlayButton Named(string name) => SceneObject.All<PlayButton>().Find(button => button.Name == name)!;
    static void Press(PlayButton button) => Fingers.Tap(button.Transform.Position.X, button.Transform.Position.Y);
}
