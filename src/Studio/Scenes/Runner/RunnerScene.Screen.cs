/*
 * Builds what is drawn flat over the drive: score, battery, back button and the sparks at the
 * finger. BuildScreen makes a camera and a canvas of their own, then calls BuildScore and
 * BuildMeter, which hang their parts on the screen. It needs the manager and the car, and must
 * itself run before the strokes of speed and the windows, which use the same screen.
 */
using Lumetto.Zorbly;

namespace Studio;

// What lies over the picture while the car drives.
sealed partial class RunnerScene
{
    /// <summary>
    /// Root of all that lies over the picture. It is null until BuildScreen has run.
    /// </summary>
    RectTransform screen = null!;

    void BuildScreen()
    {
        // A camera of its own, far from the road, sees the screen and the fireworks that burst on it.
        var view = Root("ScreenCamera").Add<Camera>();
        view.Transform.LocalPosition = new(0, -3000, 0);
        view.IsOrthographic = true;
        view.OrthographicSize = 5.4f;
        // Only depth is cleared, so the picture of the road stays visible behind the screen.
        view.Clear = CameraClear.Depth;
        view.Depth = 10;
        view.Far = 40;
        // This camera sees the Ui layer alone. That is why the particle effects below are put into
        // that layer by hand; left out of it, they would not be drawn here.
        view.CullingMask = 1 << Layers.Ui;
        view.HasUsualLight = true;

        screen = Screen("HUD");
        var canvas = screen.Object.Get<Canvas>()!;
        canvas.Place = CanvasPlace.Camera;
        canvas.Camera = view;
        canvas.Distance = 10;
        screen.Object.Layer = Layers.Ui;
        screen.Object.Add(new TestUpAndDown { _upPos = 0.1f, _upRotation = 3.3f, _downPos = 0.8f, _downRotation = 3.1f });

        BuildScore();
        BuildMeter();

        var back = Picture("Back", screen, new(0, 1), new(170, -112), 150);
        back.Object.Name = "BackHome";
        back.Object.Add<Button>().Clicked.Calls.Add(new() { Target = manager, Method = nameof(DataManager.GoBack) });
        // Small fingers land between the picture and the screen's very corner. Below it, the land begins.
        var corner = new SceneObject("Corner", back.Transform).Add(new Image { Color = Color.White.WithAlpha(0) });
        // The field is 420 by 300 around a point 80 left of and 75 above the picture's middle. It
        // reaches 290 to the left and 225 up, past the screen's corner, but only 130 to the right
        // and 75 down.
        corner.Box.Place(new(0.5f), new(-80, 75), new(420, 300));

        var finger = new SceneObject("Finger", screen);
        var sparks = Content.AddEffect("Sparks", finger.Transform, "SmallStar", new()
        {
            Rate = 30, StartColor = Paint.Any(0xffffff, 0xffe27a), PlayOnStart = false, Speed = new(0.2f, 0.9f),
            Life = new(0.3f, 0.6f), Size = new(0.12f, 0.3f), InRealTime = true,
        });
        sparks.Object.Layer = Layers.Ui;
        // BuildCar has to put DriveCar on the car before this. The sparks do not play by
        // themselves; their object is handed over here, along with the canvas.
        var drive = car.Object.Get<DriveCar>()!;
        drive.canvas = canvas;
        drive.finger = (RectTransform)finger.Transform;
    }

    void BuildScore()
    {
        var score = new SceneObject("Score", screen);
        var plateBox = (RectTransform)score.Transform;
        // The pivot is the upper right corner, so the offset in the next line places that corner
        // and not the plate's middle.
        plateBox.Pivot = new(1, 1);
        plateBox.Place(new(1), new(-150, -75), new(290, 120));
        var plate = Picture("ButtonWide", score.Transform, new(0.5f), default, 132);
        plate.TakesPointers = false;
        var icon = Picture("Rocket", score.Transform, new(0, 0.5f), new(34, 4), 150);
        icon.TakesPointers = false;
        var counter = manager.Object.Add(new ScoreManager { scoreText = UiKit.Label("Count", score.Transform, 76, 0xffffff) });
        counter.scoreText!.Box.Place(new(0.5f), new(36, 4), new(170, 100));

        var pop = Content.AddBurst("Pop", icon.Transform, "SmallStar", 7, new()
        {
            Duration = 0.1f, StartColor = Paint.Any(0xffffff, 0xffe27a), Speed = new(1, 2.6f), Life = new(0.3f, 0.5f), Size = new(0.15f, 0.36f),
            InRealTime = true,
        });
        pop.Object.Layer = Layers.Ui;

        // Eight rockets are made once and kept, each with its own tail. All share the icon as
        // their goal and the one burst on it, so pops that come close together use the same
        // particles.
        counter.tweens = new FireMove[8];
        for (int i = 0; i < counter.tweens.Length; i++)
        {
            var rocket = Picture("Rocket", screen, new(0.5f), new(0, -190), 130);
            // Only the image is off. The object stays active, unlike the tail's, which is switched
            // off whole and given to the flight.
            rocket.Enabled = false;
            rocket.TakesPointers = false;
            var flight = rocket.Object.Add(new FireMove
            {
                rect = icon.Transform, _uiEffect = pop, image = rocket, scoreLighting = pop.Transform,
                fires = SkyPictures.Templates(Content),
            });
            var tail = Content.AddEffect("Tail", rocket.Transform, "SmallStar", new()
            {
                Rate = 40, StartColor = Paint.Any(0xffe27a, 0xff9a4a), Speed = new(0.1f, 0.5f), Life = new(0.3f, 0.6f),
                Size = new(0.15f, 0.3f),
            });
            tail.Object.Layer = Layers.Ui;
            tail.Object.Active = false;
            flight.tuoweiEffect = tail.Object;
            counter.tweens[i] = flight;
        }
        (float X, float Y)[] bursts =
            [(0, 300), (-500, 330), (500, 185), (-250, 190), (250, 200), (-740, 170), (745, 160), (-250, 420), (235, 395)];
        // Bursts are written in pixels from the middle of a 1920 by 1080 screen and become shares
        // of the real one: (-740, 170) turns into about 0.115 across and 0.657 up.
        counter.pos = Array.ConvertAll(bursts, place =>
        {
            var point = new SceneObject("Burst", screen);
            ((RectTransform)point.Transform).Place(new(0.5f + place.X / 1920, 0.5f + place.Y / 1080), default, new(10)); // in the sky of every window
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
        var fill = new SceneObject("Fill", track.Transform).Add(new Image { Color = Color.Hex(0x6fe06a), TakesPointers = false });
        fill.Box.Fill();
        var bolt = Picture("Bolt", meter.Transform, new(0, 0.5f), new(12, 0), 96);
        bolt.TakesPointers = false;
        // Lies exactly over the plain bolt and is added after it, so the red one covers it when
        // shown. Its endless pulse is ready, but the object stays inactive and goes to
        // PowerManager as the low power effect.
        var warning = Picture("Bolt", meter.Transform, new(0, 0.5f), new(12, 0), 96);
        warning.Color = Color.Hex(0xff5a4a);
        warning.TakesPointers = false;
        warning.Object.Add(new TweenAnimation
        {
            PlaysAtStart = true,
            Steps = [new() { Kind = TweenKind.Scale, End = new(1.5f), Seconds = 0.3f, Times = -1, IsYoyo = true }],
        });
        warning.Object.Active = false;

        var power = meter.Object.Add<PowerManager>();
        power.power = meter.Object.Add<Slider>();
        power.power.Fill = fill.Box;
        // The meter starts full; the fill set just above is what shows the value.
        power.power.Value = 1;
        power.StepsPerSecond = 2; // a fifth is left at the charge props, which nobody can miss
        power.lowPowerEffect = warning.Object;

        // Has the same anchor and offset as the battery, so the two must be moved together.
        var goal = new SceneObject("PowerMovePos", screen);
        ((RectTransform)goal.Transform).Place(new(1), new(-300, -252), new(10));
        // Starts hidden in the middle of the screen, and takes no pointers, so it cannot block a
        // button under it.
        var cube = Picture("Bolt", screen, new(0.5f), default, 260);
        cube.Object.Name = "powerCube";
        cube.Object.Active = false;
        cube.TakesPointers = false;
    }
}
