/*
 * Puts the runner's scene together: look, transition, camera and manager first, then the parts in
 * a fixed order. Later steps use the fields that earlier ones fill.
 */
using Lumetto.Zorbly;

namespace Studio;

/// <summary>The runner's scene: managers, car, road and screen.</summary>
sealed partial class RunnerScene : SceneDesign
{
    public override string Name => DataManager.SceneName;

    DataManager manager = null!;
    Transform car = null!;

    protected override void Build()
    {
        Root("Look").Add(new SceneLook { Look = RunnerLooks.Meadow });
        var cover = Content.Get<SceneObject>(StreetTransition.Name).Copy(Root("Transition").Transform);
        cover.Get<Lumetto.Zorbly.Mellowby.ControlUV>()!.whiteAnimaTime = 0.3f;

        var view = Root("Camera").Add<Camera>();
        view.Object.Tag = Camera.MainTag;
        view.Clear = CameraClear.Sky;
        view.Near = 0.5f;
        view.Object.Add<ShakeCamera>().camTransform = view.Transform;

        manager = Root("Manager").Add<DataManager>();
        manager.cameraInfo = Root("CameraInfo").Transform;
        manager.Object.Add<ObjectShow>();
        manager.Object.Add<PropsManager>();

        BuildRoad();
        BuildCar();
        BuildProps();
        BuildZones();
        BuildWaves();
        BuildScenery();
        // Needs the car and the manager. The strokes of speed and the windows hang on the screen
        // made here, and the charging window also looks for the meter's PowerManager, so these
        // three keep their order.
        BuildScreen();
        BuildSpeed();
        BuildWindows();
        BuildFinish();
        BuildSound();
    }
}
