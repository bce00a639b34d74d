using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

/// <summary>The finch at the wheel of the last run's car, ready to drive away into the evening.</summary>
sealed class RunnerLoadingScene : SceneDesign
{
    public override string Name => DataManager.SceneName + "加载";

    protected override void Build()
    {
        Root("Look").Add<SceneLook>().Look = RunnerLooks.Evening;
        var loading = Root("Loading");
        var view = new SceneObject("Camera", loading.Transform).Add(new Camera { Clear = CameraClear.Sky, FieldOfView = 34 });
        view.Transform.LocalPosition = new(0, 2.8f, 13);
        view.Transform.LocalEuler = new(5, 180, 0);

        // A piece of the evening's road, turned so that it leads away from the child.
        const float from = 2460;
        var road = new SceneObject("Road", loading.Transform);
        road.Add<MeshRenderer>().Mesh = Content.Get<Mesh>($"land/{from}");
        road.Transform.LocalPosition = new(0, 0, -16);
        road.Transform.LocalEuler = new(0, 180 - Land.Road.Yaw(from + 30), 0);
        foreach (float z in (float[])[-4, -24]) Put("Lights", loading.Transform, new(0, 0, z));
        foreach (var (x, z) in ((float, float)[])[(-7.5f, 0), (7.5f, -3), (-7.5f, -12), (7.5f, -15)])
            Put("Lantern", loading.Transform, new(x, 0, z), 1.4f, x > 0 ? 180 : 0);

        var screen = loading.Add<AsynLoading>();
        // It drives downwards as its holder sees it, so that one is tilted until this follows the road.
        var way = new SceneObject("Way", loading.Transform).Transform;
        way.LocalEuler = new(12, 0, 0);
        screen._car = new SceneObject("Car", way).Transform;
        screen._car.Euler = new(0, 160, 0);
        screen._carModel = Array.ConvertAll((string[])["Roadster", "Truck", "Racer"], model =>
        {
            var car = Put(model, screen._car, default);
            var driver = Put("Finch", car.Transform.Find("Root/Body/Seat")!, default).Get<Animator>()!;
            driver.Controller = Content.Get<RuntimeAnimatorController>("motions/RunnerDriver");
            car.Active = false;
            return car;
        });
        screen.audio = loading.Add<AudioSource>();
        screen.audio.Clip = Content.Get<AudioClip>("sounds/" + RoadSounds.DriveOff);
        screen.audio.PlayOnStart = false;
        screen.StartsItself = true;
    }
}
