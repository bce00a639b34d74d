/*
 * Covers what the car meets on its way: roadblocks, the train, rockets and the sea. Each test puts
 * the car near a stretch of the path or throws a prop at it with Throw, which moves the prop onto
 * the car, runs four frames and demands that it was entered. What follows is read from the car,
 * the prop and the score.
 */
using Lumetto.Zorbly;
using static App.Tests.Games.Runner.RunnerVisit;

namespace App.Tests.Games.Runner;

public class RoadTests
{
    [GameTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void ARoadblockIsKnockedAwayAndHoldsUpOnlyWhoIsUnprotected(bool isProtected)
    {
        Start();
        PutAt(60);
        // Protection changes one thing only: the car keeps its extra speed. The block's mesh
        // disappears in both cases.
        DataManager.Instance.isProtect = isProtected;
        Car.SpeedUp();
        var block = Throw(Zhangai.propType.路障);
        Assert.Equal(isProtected, Car.isSpeedUp);
        Play.Seconds(0.5f);
        Assert.False(block.zhangaiMesh!.Enabled);
    }

    /// <summary>It would fill the whole picture for a moment.</summary>
    [GameFact]
    public void ATrainThatIsHitDrivesPastTheCameraAndNotThroughIt()
    {
        Start();
        PutAt(200);
        Car.Left();
        var train = SceneObject.All<Zhangai>().Single(static thing => thing._prop == Zhangai.propType.火车);
        Play.Until(() => train.isEnter, "the train is hit", 10);
        Vector3 seen = default;
        // In the camera's own space a negative Z lies behind it. The last value read is kept, so
        // the next check sees where the train was as it passed: more than 2 to one side.
        Play.Until(() => (seen = Camera.Main!.Transform.ToLocal(train.Transform.Position)).Z < 0, "it is beside the camera", 2);
        Assert.True(MathF.Abs(seen.X) > 2, $"it is at {seen}");
    }

    [GameFact]
    public void ARocketIsCountedOnceAndWhenItHasReachedTheCounter()
    {
        Start();
        PutAt(360);
        var rockets = SceneObject.All<Zhangai>().FindAll(static thing => thing._prop == Zhangai.propType.炮仗);
        // A rocket that is already entered isn't counted, so those standing along the road can't
        // add to the score.
        foreach (var other in rockets) other.isEnter = true; // only the thrown one counts
        int before = ScoreManager.Instance.Score;
        var rocket = rockets[0];
        rocket.isEnter = false;
        Throw(rocket);
        // Four frames after the hit the rocket is still on its way to the counter.
        Assert.Equal(before, ScoreManager.Instance.Score);
        Play.Seconds(0.6f);
        // The same rocket again, now after it has been counted; the total must still rise by one
        // only.
        Throw(rocket);
        Play.Seconds(0.6f);
        Assert.Equal(before + 1, ScoreManager.Instance.Score);
        Assert.Contains(rocket.Object, PropsPools.Instance.paozhanPool);
    }

    [GameTheory]
    [InlineData(DriveCar.Path.左边)]
    [InlineData(DriveCar.Path.中间)]
    [InlineData(DriveCar.Path.右边)]
    public void TheCarLeavesTheSeaInTheLaneInWhichItCameAndCatchesAllRocketsThere(DriveCar.Path lane)
    {
        Start();
        PutAt(408);
        if (lane == DriveCar.Path.左边) Car.Left();
        if (lane == DriveCar.Path.右边) Car.Right();
        Play.Until(() => Car.nav.Enabled, "the sea", 6);
        var (from, rockets) = (Car.Transform.Position, SceneObject.All<Zhangai>().FindAll(static thing => thing._prop == Zhangai.propType.炮仗));
        // Places are noted before the crossing, so they stay right even if a rocket is moved once
        // it is caught.
        var places = rockets.ConvertAll(static rocket => rocket.Transform.Position);
        Play.Until(() => !Car.isInBolang, "the beach", 12);
        // The car crosses the sea along X, and lanes lie side by side along Z. Rockets count as
        // met if they were within 1 of the car's Z on entry and at least 3 away from both ends of
        // the crossing.
        var met = rockets.Where((_, i) => MathF.Abs(places[i].Z - from.Z) < 1 && places[i].X > from.X + 3 && places[i].X < Car.Transform.Position.X - 3).ToList();
        Assert.NotEmpty(met);
        Assert.All(met, static rocket => Assert.True(rocket.isEnter, "The car drives through a rocket"));
        // Back on land the path takes over from the navigation for the car, and its pacer moves by
        // itself again.
        Assert.Equal((true, true, false), (Car.useAutoMove, PositionHelp.Instance.useAutoMove, Car.nav.Enabled));
        Assert.Equal((Car._speedBase, 2 * Car._speedBase), (Car._controlSpeed, Car._rotateSpeed));
        // The middle lane counts as 1, so the lanes lie at -1, 0 and 1 times pathOffset. Z is
        // negated because it shrinks towards the right here.
        Assert.Equal(((int)lane - 1) * Car.pathOffset, -Car.Transform.Position.Z + PathManager.paths1[Car.index].Z, 0.8f);
    }

    [GameFact]
    public void ABumpAtSeaSlowsTheCarThoughItWasFast()
    {
        Start();
        PutAt(415);
        Play.Until(() => Car.nav.Enabled, "the sea", 6);
        Car.SpeedUp();
        Play.Frames(3);
        Assert.Equal(40, Car.nav.Speed);
        Throw(Zhangai.propType.路障);
        Play.Frames(5);
        // The bump wins over the speed-up: 40 drops to 13 although the car was fast a moment ago.
        Assert.Equal(13, Car.nav.Speed);
    }
}
