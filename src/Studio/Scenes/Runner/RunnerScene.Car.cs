using Lumetto.Zorbly;

namespace Studio;

// The car, its driver, and the pacer that they follow.
sealed partial class RunnerScene
{
    SceneObject[] changes = [];
    static readonly string[] models = ["Roadster", "Truck", "Racer"];

    void BuildCar()
    {
        var pacer = Root("Pacer");
        new SceneObject("Target", pacer.Transform);
        pacer.Add<PositionHelp>();
        AddBody(pacer);

        car = Root("Car").Transform;
        car.Object.Tag = "Player";
        car.LocalEuler = pacer.Transform.LocalEuler = new(0, Land.Road.Yaw(6), 0);
        car.LocalPosition = Land.Road.At(6);
        pacer.Transform.LocalPosition = Land.Road.At(8);
        var box = car.Object.Add<BoxCollider>();
        (box.Center, box.Size) = (new(0, 0.8f, 0), new(1.7f, 1.5f, 2.6f));
        AddBody(car.Object);
        var surfer = car.Object.Add<GroundAgent>();
        (surfer.Speed, surfer.Acceleration, surfer.TurnSpeed, surfer.Enabled) = (31, 150, 200, false);

        var eye = new SceneObject("Eye", car).Transform;
        (eye.LocalPosition, eye.LocalEuler) = (new(0, 3.4f, -5), new(0, 180, 0));

        var body = new SceneObject("车", car);
        body.Add<Animator>().Controller = Content.Get<RuntimeAnimatorController>("motions/RunnerCar");
        var lean = new SceneObject(RunnerMotions.Lean, new SceneObject("Root", body.Transform).Transform).Transform;
        var tilt = new SceneObject("Tilt", lean).Transform;

        var drive = car.Object.Add<DriveCar>();
        drive._cars = Array.ConvertAll(models, model =>
        {
            var place = new SceneObject(model + "Place", tilt);
            var dust = RunnerEffects.Stream(Content, "Dust", place.Transform, "Puff", 16, 0xfff3d0);
            (dust.Transform.LocalPosition, dust.Shape, dust.ShapeSize) = (new(0, 0.15f, -1.2f), ParticleShape.Box, new(0.9f, 0.05f, 0.1f));
            (dust.Speed, dust.Pull, dust.Life, dust.Size) = (0, new(0, 1.5f, 0), new(0.25f, 0.45f), new(0.3f, 0.7f));
            dust.StartColor = new(Color.Hex(0xfff3d0, 0.7f));
            var shape = Put(model, place.Transform, default);
            if (model == "Truck") Load(shape.Transform.Find("Root/Body")!);
            place.Active = false;
            return place;
        });
        var driver = Put("Finch", tilt, default).Get<Animator>()!;
        driver.Controller = Content.Get<RuntimeAnimatorController>("motions/RunnerDriver");
        driver.Object.Add<DriverSeat>();
        body.Add<CarMotion>();
        drive._prop = Content.Get<SceneObject>("props/" + RunnerProps.Charger);

        var feeler = new SceneObject("Feeler", car).Add<FenxRotate>();
        (feeler.Transform.LocalPosition, feeler._transform, feeler._zv, feeler.Enabled) = (new(0, 7, 0), car, body.Transform, false);
        var ride = car.Object.Add<WaveRide>();
        (ride.Feeler, ride.Eye) = (feeler, eye);
        ride.Spray = RunnerEffects.Stream(Content, "Spray", lean, "Puff", 60, 0xffffff, 0xd6f7ff);
        (ride.Spray.PlayOnStart, ride.Spray.Shape, ride.Spray.ShapeSize) = (false, ParticleShape.Box, new(1, 0.1f, 0.6f));
        (ride.Spray.Speed, ride.Spray.Pull, ride.Spray.Life, ride.Spray.Size) = (new(1, 5), new(0, 3, 0), new(0.25f, 0.5f), new(0.5f, 1.1f));
        drive.fenfenAnim = driver;

        drive.leftTween = tilt.Object.Add<TweenAnimation>();
        drive.leftTween.Steps =
        [
            new() { Id = "13", Kind = TweenKind.Scale, End = new(1.12f, 0.86f, 1.06f), Seconds = 0.1f, Times = 2, IsYoyo = true },
            new() { Id = "14", Kind = TweenKind.Scale, End = new(1.08f, 0.82f, 1.06f), Seconds = 0.14f, Times = 2, IsYoyo = true },
        ];

        BuildEffects(drive, lean);

        drive.shadow = new SceneObject("Shadow", car);
        var shadow = drive.shadow.Add<SpriteRenderer>();
        shadow.Sprite = Content.Get<Sprite>("pictures/Shadow");
        (shadow.Transform.LocalPosition, shadow.Transform.LocalEuler, shadow.Transform.LocalScale) = (new(0, 0.07f, 0), new(90, 0, 0), new(3.6f, 4.8f, 1));
    }

    /// <summary>What was collected travels on the truck's bed.</summary>
    void Load(Transform body)
    {
        foreach (var (x, z, turn) in ((float, float, float)[])[(-0.4f, -1.3f, 12), (0.35f, -1.25f, -14), (-0.1f, -0.75f, 4), (0.4f, -0.7f, -22), (-0.5f, -0.7f, 20)])
        {
            var rocket = new SceneObject("Load", body).Transform;
            rocket.Object.Add<MeshRenderer>().Mesh = Content.Get<Mesh>("meshes/" + RunnerProps.Cracker);
            (rocket.LocalPosition, rocket.LocalEuler, rocket.LocalScale) = (new(x, 0.32f, z), new(turn / 2, x * 90, turn), new(0.78f));
        }
    }

    void BuildEffects(DriveCar drive, Transform lean)
    {
        var effects = new SceneObject(RunnerMotions.Effects, lean).Add<EffectManager>();
        var start = new SceneObject("Start", effects.Transform);
        var flags = RunnerEffects.Stream(Content, "Confetti", start.Transform, "SmallStar", 26, 0xff5a5f, 0xffd34e, 0x4fb8ff, 0x7dff9a);
        (flags.Transform.LocalPosition, flags.Shape, flags.ShapeSize) = (new(0, 7, 4), ParticleShape.Box, new(5, 0.3f, 3));
        (flags.Speed, flags.Pull, flags.Life, flags.Size, flags.Spin) = (0, new(0, -2.5f, 0), new(1.6f, 2.2f), new(0.25f, 0.45f), new(-200, 200));
        start.Active = false;

        effects._hitGuangquan = Spark("Ring", 22, new(0, 1, 0), 0xffffff, 0xffe27a, 0xff9ad0).Transform;
        effects._carHit = Spark("Hit", 16, new(0, 1, 1.6f), 0xffe27a, 0xffffff).Object;
        effects._lightingEffect = Spark("Light", 34, new(0, 1, 1), 0xfff27a, 0x7fe3ff, 0xffffff).Object;
        drive.fireEffect = Spark("Fire", 9, new(0, 1.2f, 1.6f), 0xffe27a, 0xff8a5a, 0xffffff);
        changes = [Change("ToTruck", 0xffe27a, 0x7fe3ff), Change("ToRacer", 0x7fe3ff, 0xff9ad0)];

        effects._weiqi = new SceneObject[models.Length];
        drive._carSpeedUpEffects = new SceneObject[models.Length];
        for (int i = 0; i < models.Length; i++)
        {
            var smoke = RunnerEffects.Stream(Content, "Exhaust", effects.Transform, "Puff", 7, 0xffffff);
            (smoke.Transform.LocalPosition, smoke.Speed, smoke.Life, smoke.Size) = (new(0.4f, 0.5f, -1.7f), new(0.3f, 0.8f), new(0.3f, 0.5f), new(0.3f, 0.55f));
            smoke.StartColor = new(Color.White.WithAlpha(0.55f));
            smoke.Object.Active = false;
            effects._weiqi[i] = smoke.Object;
            var flame = RunnerEffects.Stream(Content, "Boost", effects.Transform, "Glow", 40, 0xff7a2a, 0xffc23a, 0xff5a8a);
            (flame.Transform.LocalPosition, flame.PlayOnStart, flame.Speed) = (new(0, 0.7f, -1.9f), false, new(0.5f, 1.5f));
            (flame.Life, flame.Size, flame.ShapeSize) = (new(0.15f, 0.28f), new(0.45f, 0.9f), new(0.22f));
            drive._carSpeedUpEffects[i] = flame.Object;
        }

        var glider = new SceneObject(RunnerMotions.Glider, effects.Transform);
        (glider.Transform.LocalPosition, glider.Transform.LocalScale) = (new(0, 1.7f, -0.2f), default);
        Put("Glider", glider.Transform, default, 1.15f);

        ParticleSystem Spark(string name, int count, Vector3 place, params int[] paints)
        {
            var spark = RunnerEffects.Burst(Content, name, effects.Transform, "SmallStar", count, paints);
            (spark.Transform.LocalPosition, spark.Shape, spark.ShapeSize, spark.InWorld) = (place, ParticleShape.Ball, new(0.4f), false);
            (spark.Speed, spark.Life, spark.Size, spark.Spin) = (new(2, 5.5f), new(0.3f, 0.6f), new(0.3f, 0.65f), new(-200, 200));
            return spark;
        }

        SceneObject Change(string name, params int[] paints)
        {
            var change = new SceneObject(name, effects.Transform);
            var puff = RunnerEffects.Stream(Content, "Puff", change.Transform, "Puff", 45, 0xffffff);
            (puff.InWorld, puff.ShapeSize, puff.Speed, puff.Life, puff.Size, puff.Transform.LocalPosition) = (false, new(1), new(0.5f, 2), new(0.35f, 0.6f), new(1.6f, 2.6f), new(0, 0.9f, 0));
            var stars = RunnerEffects.Stream(Content, "Stars", change.Transform, "SmallStar", 40, paints);
            (stars.InWorld, stars.ShapeSize, stars.Speed, stars.Life, stars.Size, stars.Transform.LocalPosition) = (false, new(0.8f), new(2, 5), new(0.4f, 0.8f), new(0.4f, 0.9f), new(0, 1, 0));
            change.Active = false;
            return change;
        }
    }

    static void AddBody(SceneObject thing)
    {
        var body = thing.Add<Body>();
        (body.UseGravity, body.IsSmooth, body.Frozen) = (false, true, Freeze.Rotation);
    }
}
