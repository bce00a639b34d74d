using Lumetto.Zorbly;

namespace Studio;

// What lies over the picture while the car drives.
sealed partial class RunnerScene
{
    RectTransform screen = null!;

    void BuildScreen()
    {
        // A camera of its own, far from the road, sees the screen and the fireworks that burst on it.
        var view = Root("ScreenCamera").Add<Camera>();
        view.Transform.LocalPosition = new(0, -3000, 0);
        (view.IsOrthographic, view.OrthographicSize, view.Clear, view.Depth, view.Far) = (true, 5.4f, CameraClear.Depth, 10, 40);
        (view.CullingMask, view.HasUsualLight) = (1 << Layers.Ui, true);

        screen = Screen("HUD");
        var canvas = screen.Object.Get<Canvas>()!;
        (canvas.Place, canvas.Camera, canvas.Distance) = (CanvasPlace.Camera, view, 10);
        screen.Object.Layer = Layers.Ui;
        var rig = screen.Object.Add<TestUpAndDown>();
        (rig._upPos, rig._upRotation, rig._downPos, rig._downRotation) = (0.1f, 3.3f, 1.1f, 1.8f);

        BuildScore();
        BuildMeter();

        var back = Picture("Back", screen, new(0, 1), new(170, -112), 150);
        back.Object.Name = "BackHome";
        back.Object.Add<Button>().Clicked.Calls.Add(new() { Target = manager, Method = nameof(DataManager.GoBack) });

        var finger = new SceneObject("Finger", screen);
        var sparks = RunnerEffects.Stream(Content, "Sparks", finger.Transform, "SmallStar", 30, 0xffffff, 0xffe27a);
        (sparks.Object.Layer, sparks.PlayOnStart, sparks.Speed, sparks.Life, sparks.Size, sparks.InRealTime) = (Layers.Ui, false, new(0.2f, 0.9f), new(0.3f, 0.6f), new(0.12f, 0.3f), true);
        var drive = car.Object.Get<DriveCar>()!;
        (drive.canvas, drive.finger) = (canvas, (RectTransform)finger.Transform);
    }

    void BuildScore()
    {
        var score = new SceneObject("Score", screen);
        var plateBox = (RectTransform)score.Transform;
        plateBox.Pivot = new(1, 1);
        plateBox.Place(new(1), new(-150, -75), new(290, 120));
        var plate = Picture("ButtonWide", score.Transform, new(0.5f), default, 132);
        plate.TakesPointers = false;
        var icon = Picture("Rocket", score.Transform, new(0, 0.5f), new(34, 4), 150);
        icon.TakesPointers = false;
        var counter = manager.Object.Add<ScoreManager>();
        counter.scoreText = UiKit.Label("Count", score.Transform, 76, 0xffffff);
        counter.scoreText.Box.Place(new(0.5f), new(36, 4), new(170, 100));

        var pop = RunnerEffects.Burst(Content, "Pop", icon.Transform, "SmallStar", 7, [0xffffff, 0xffe27a]);
        (pop.Object.Layer, pop.Speed, pop.Life, pop.Size, pop.InRealTime) = (Layers.Ui, new(1, 2.6f), new(0.3f, 0.5f), new(0.15f, 0.36f), true);

        counter.tweens = new FireMove[8];
        for (int i = 0; i < counter.tweens.Length; i++)
        {
            var rocket = Picture("Rocket", screen, new(0.5f), new(0, -190), 130);
            (rocket.Enabled, rocket.TakesPointers) = (false, false);
            var flight = rocket.Object.Add<FireMove>();
            (flight.rect, flight._uiEffect, flight.image, flight.scoreLighting) = (icon.Transform, pop, rocket, pop.Transform);
            flight.fires = [.. Enumerable.Range(0, RunnerEffects.Fireworks).Select(number => Content.Get<SceneObject>($"effects/Firework{number}"))];
            var tail = RunnerEffects.Stream(Content, "Tail", rocket.Transform, "SmallStar", 40, 0xffe27a, 0xff9a4a);
            (tail.Object.Layer, tail.Speed, tail.Life, tail.Size) = (Layers.Ui, new(0.1f, 0.5f), new(0.3f, 0.6f), new(0.15f, 0.3f));
            tail.Object.Active = false;
            flight.tuoweiEffect = tail.Object;
            counter.tweens[i] = flight;
        }
        counter.pos = Array.ConvertAll<(float X, float Y), Transform>([(0, 250), (-520, 300), (520, 290), (-270, 140), (270, 150), (-700, 120), (700, 110), (0, 60)], place =>
        {
            var point = new SceneObject("Burst", screen);
            ((RectTransform)point.Transform).Place(new(0.5f), new(place.X, place.Y), new(10));
            return point.Transform;
        });
    }

    void BuildMeter()
    {
        var meter = Picture("Battery", screen, new(1), new(-300, -252), 84);
        meter.Object.Name = "Slider";
        meter.TakesPointers = false;
        var track = new SceneObject("Track", meter.Transform);
        ((RectTransform)track.Transform).Place(new(0.5f), new(-5, 0), new(234, 42));
        var fill = new SceneObject("Fill", track.Transform).Add<Image>();
        (fill.Color, fill.TakesPointers) = (Color.Hex(0x6fe06a), false);
        fill.Box.Fill();
        var bolt = Picture("Bolt", meter.Transform, new(0, 0.5f), new(12, 0), 96);
        bolt.TakesPointers = false;
        var warning = Picture("Bolt", meter.Transform, new(0, 0.5f), new(12, 0), 96);
        (warning.Color, warning.TakesPointers) = (Color.Hex(0xff5a4a), false);
        var pulse = warning.Object.Add<TweenAnimation>();
        (pulse.PlaysAtStart, pulse.Steps) = (true, [new() { Kind = TweenKind.Scale, End = new(1.5f), Seconds = 0.3f, Times = -1, IsYoyo = true }]);
        warning.Object.Active = false;

        var power = meter.Object.Add<PowerManager>();
        power.power = meter.Object.Add<Slider>();
        power.power.Fill = fill.Box;
        power.power.Value = 1;
        power.lowPowerEffect = warning.Object;

        var goal = new SceneObject("PowerMovePos", screen);
        ((RectTransform)goal.Transform).Place(new(1), new(-300, -252), new(10));
        var cube = Picture("Bolt", screen, new(0.5f), default, 260);
        (cube.Object.Name, cube.Object.Active, cube.TakesPointers) = ("powerCube", false, false);
    }
}
