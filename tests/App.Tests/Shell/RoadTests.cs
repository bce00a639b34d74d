using IOSPacker;
using Lumetto.CodingTools;

namespace App.Tests.Shell;

public sealed class RoadTests : IDisposable
{
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AChildGoesIntoAGameAndHomeAgainAndAgain(bool byCatalogue)
    {
        Road.Build();
        int objects = 0;
        for (int round = 0; round < 10; round++)
        {
            Road.Leave(byCatalogue);
            Road.WaitFor("Pond");
            Assert.NotNull(SceneObject.Find("Frog"));
            if (round % 3 == 0) PackerAssetBundleLoader.Main.BackToInitScene();
            else if (round % 3 == 1) Fingers.Press(Key.Escape);
            else GameEvent.GameBack("Pond");
            Road.WaitFor("TestLoading");
            Road.WaitFor(Road.Home);
            Play.Frames(2);

            Assert.Null(SubpackageLoading.SceneAssetBundle);
            Assert.False(Scenes.Has("Pond"));
            int now = SceneObject.All<Transform>().Count;
            if (round > 0) Assert.Equal(objects, now);
            objects = now;
        }
        Assert.Empty(log.Errors);
    }

    /// <summary>At each moment of the way: before the bundle is asked for, while it is read, and while the scene waits.</summary>
    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void AChildMayTurnBackWhileAGameLoads(bool byCatalogue)
    {
        Road.Build();
        foreach (int frames in (int[])[1, 5, 13, 14, 15, 20, 60])
        {
            Road.Leave(byCatalogue);
            Road.WaitFor("TestLoading");
            Play.Frames(frames);
            Fingers.Press(Key.Escape);
            Play.Frames(3);
            Fingers.Press(Key.Escape); // once more changes nothing
            Road.WaitFor(Road.Home);
            Assert.Null(SubpackageLoading.SceneAssetBundle);
        }
        Road.Leave(byCatalogue);
        Road.WaitFor("Pond");
        Assert.Empty(log.Errors);
    }

    [GameTheory]
    [InlineData("no record", false)]
    [InlineData("no record", true)]
    [InlineData("damaged list", false)]
    [InlineData("no bundle", false)]
    [InlineData("no bundle", true)]
    [InlineData("damaged bundle", false)]
    [InlineData("damaged bundle", true)]
    [InlineData("no scene", false)]
    [InlineData("no scene", true)]
    [InlineData("damaged scene", false)]
    [InlineData("damaged scene", true)]
    public void AGameThatCannotBeHadLeadsHome(string fault, bool byCatalogue)
    {
        Road.Build(fault);
        for (int round = 0; round < 2; round++)
        {
            Road.Leave(byCatalogue);
            Road.WaitFor("TestLoading");
            Road.WaitFor(Road.Home);
            Assert.Null(SubpackageLoading.SceneAssetBundle);
        }
        Assert.NotEmpty(log.Errors);
    }

    [GameFact]
    public void ABundleThatNeverComesKeepsNobodyWaiting()
    {
        Road.Build("no answer");
        for (int round = 0; round < 2; round++)
        {
            Road.Leave();
            Road.WaitFor("TestLoading");
            Road.WaitFor(Road.Home);
        }
        Road.Answer();
    }
}
