using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

/// <summary>The packed runner without the way into it.</summary>
static class RunnerVisit
{
    public static DriveCar Car => DriveCar.Instance;

    /// <summary>Opens the scene, and drives if nothing else is wanted. Tips are known already.</summary>
    public static void Start(bool drives = true, bool knowsTips = true)
    {
        Folders.Persistent = TempFolder.Make();
        Bundle.Load(Path.Combine(Folders.Streaming, "app", "AssetBundle", "Android", Directory.GetFiles(Path.Combine(Folders.Streaming, "app", "AssetBundle", "Android"), "runner*")[0]));
        Enter();
        if (!drives) return;
        var tips = TipManager.Instance;
        tips.isLeftFinish = tips.isRightFinish = tips.isUpFinish = knowsTips;
        DataManager.Instance.StopAllRoutines();
        DataManager.Instance._beginAnimation!.Active = false;
        DataManager.Instance.BeginMove(true);
        Play.Seconds(1);
    }

    public static void Enter()
    {
        Scenes.Load(DataManager.SceneName);
        Play.Until(() => DriveCar.Instance != null, "the scene is there");
        Play.Frames(2);
    }

    /// <summary>Puts the car and its pacer on the road, so far from the start.</summary>
    public static void PutAt(int point)
    {
        var car = Car;
        var pacer = PositionHelp.Instance;
        var path = PathManager.paths1;
        car.index = point;
        pacer.index = point + 1;
        car.Transform.Position = path[point];
        pacer.Transform.Position = path[point + 1];
        car.Transform.Forward = pacer.Transform.Forward = path[point + 1] - path[point];
    }

    /// <summary>Puts the first thing of a kind right before the car.</summary>
    public static Zhangai Throw(Zhangai.propType kind)
    {
        var thing = SceneObject.All<Zhangai>().First(thing => thing._prop == kind && !thing.isEnter);
        Throw(thing);
        return thing;
    }

    public static void Throw(Zhangai thing)
    {
        thing.Transform.SetParent(null);
        thing.Transform.Position = Car.Transform.Position;
        Play.Frames(4);
        Assert.True(thing.isEnter);
    }
}
