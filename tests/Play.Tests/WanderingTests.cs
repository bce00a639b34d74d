using Lumetto.Yiro.Lib;

namespace Play.Tests;

/// <summary>Two hands and the back key, anywhere in the app: whatever a child has done, it gets home.</summary>
public class WanderingTests
{
    [GameTheory]
    [InlineData(6), InlineData(33)]
    public void AChildAlwaysGetsHome(int seed)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        for (int part = 0; part < 3; part++)
        {
            Wanderer.Play(seed + part, 30);
            Assert.True(Wanderer.GoesHome(), $"Locked in {Scenes.Active.Name}:\n{string.Join('\n', Wanderer.Diary)}");
            Seconds(1);
            Until(static () => Time.Scale == 1, "time runs");
            Assert.Null(SceneObject.First<SceneTrans>()); // it would cover home
        }
        log.HasNoExceptions();
    }
}
