/*
 * Builds the player's car as a tree of objects and connects its parts to the game components.
 * BuildCar makes the pacer and the car, then has Car, Driver, BuildWaveRide, Hops and BuildEffects
 * add the models, the finch, the spray, the small jumps and the particles. It sets car, changes
 * and driverJump, which the zones, the finish and the sound use, so it has to run before them.
 * Much of what is built here starts hidden or silent and waits for game code to switch it on.
 */
using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

// The car, its driver, and the pacer that they follow.
sealed partial class RunnerScene
{
    /// <summary>
    /// Empty until BuildEffects fills it, first the change to the truck, then the one to the racer.
    /// Gate hands the whole array to its Door.
    /// </summary>
    SceneObject[] changes = [];
    /// <summary>
    /// Set by Driver and handed on by Gate; it is null before BuildCar has run.
    /// </summary>
    TweenAnimation driverJump = null!;
    /// <summary>
    /// The order is shared: _cars, _weiqi, _carSpeedUpEffects and the motors in BuildSound are all
    /// filled by this index. A new name also needs a model and a sound under sound/runner.
    /// </summary>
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
        // The pacer starts two units ahead of the car and faces the same way.
        pacer.Transform.LocalPosition = Land.Road.At(8);
        // Half of 1.5 around a centre at 0.8 reaches from 0.05 to 1.55, so the box ends just above
        // the car's origin and doesn't scrape along the road.
        car.Object.Add(new BoxCollider { Center = new(0, 0.8f, 0), Size = new(1.7f, 1.5f, 2.6f) });
        AddBody(car.Object);
        car.Object.Add(new GroundAgent { Speed = 31, Acceleration = 150, TurnSpeed = 200, Enabled = false });

        var eye = new SceneObject("Eye", car).Transform;
        eye.LocalPosition = new(0, 3.4f, -5);
        eye.LocalEuler = new(0, 180, 0);

        // Movements are kept apart by nesting, so that they add up instead of overwriting each
        // other: the Animator sits on 车, and the hops play on Tilt. Cars and driver hang from Tilt
        // and hop along, while spray and effects hang from Lean and don't.
        var body = new SceneObject("车", car);
        body.Add<Animator>().Controller = Content.Get<RuntimeAnimatorController>("motions/RunnerCar");
        var lean = new SceneObject(RunnerMotions.Lean, new SceneObject("Root", body.Transform).Transform).Transform;
        var tilt = new SceneObject("Tilt", lean).Transform;

        var drive = car.Object.Add<DriveCar>();
        drive._cars = Array.ConvertAll(models, model => Car(model, tilt));
        var driver = Driver(tilt);
        body.Add<CarMotion>();
        drive._prop = Content.Get<SceneObject>("props/" + RunnerProps.Charger);
        BuildWaveRide(body, lean);
        drive.fenfenAnim = driver;
        drive.leftTween = Hops(tilt.Object);
        BuildEffects(drive, lean);

        // The shadow hangs from the car itself and not from 车, so it stays on the road while the
        // body hops. It lies flat, a little above the surface, so that the two don't flicker
        // through each other.
        drive.shadow = new SceneObject("Shadow", car);
        var shadow = drive.shadow.Add(new SpriteRenderer { Sprite = Content.Get<Sprite>("pictures/Shadow") });
        shadow.Transform.LocalPosition = new(0, 0.07f, 0);
        shadow.Transform.LocalEuler = new(90, 0, 0);
        shadow.Transform.LocalScale = new(3.6f, 4.8f, 1);
    }

    /// <summary>One of the cars, with the dust behind it. Game code shows the one that is driven.</summary>
    SceneObject Car(string model, Transform parent)
    {
        // Dust and model share this holder, so switching it shows or hides both at once.
        var place = new SceneObject(model + "Place", parent);
        var dust = Content.AddEffect("Dust", place.Transform, "Puff", new()
        {
            Rate = 16, Shape = ParticleShape.Box, ShapeSize = new(0.9f, 0.05f, 0.1f), Speed = 0, Pull = new(0, 1.5f, 0),
            Life = new(0.25f, 0.45f), Size = new(0.3f, 0.7f), StartColor = new(Color.Hex(0xfff3d0, 0.7f)),
        });
        dust.Transform.LocalPosition = new(0, 0.4f, -1.2f); // puffs that touch the road would be cut off
        var shape = Put(model, place.Transform, default);
        if (model == "Truck") Load(shape.Transform.Find("Root/Body")!);
        place.Active = false;
        return place;
    }

    Animator Driver(Transform seat)
    {
        // The finch is a child of Tilt, beside the cars and not inside one, so he stays when the
        // cars are swapped.
        var driver = Put("Finch", seat, default).Get<Animator>()!;
        driver.Controller = Content.Get<RuntimeAnimatorController>("motions/RunnerDriver");
        driver.Object.Add<DriverSeat>();
        // The seat tells where the driver is, so his joy at a gate is in his size.
        driverJump = driver.Object.Add(new TweenAnimation
        {
            PlaysAtStart = false,
            Steps = [new() { Kind = TweenKind.Scale, End = new(0.85f, 1.4f, 0.85f), Seconds = 0.16f, Times = 4, IsYoyo = true }],
        });
        return driver;
    }

    /// <summary>Follows the swell, with spray while the car is in it.</summary>
    void BuildWaveRide(SceneObject body, Transform lean)
    {
        // Feeler and spray both start switched off; WaveRide holds the two.
        var feeler = new SceneObject("Feeler", car).Add<FenxRotate>();
        feeler.Transform.LocalPosition = new(0, 7, 0);
        feeler._transform = car;
        feeler._zv = body.Transform;
        feeler.Enabled = false;
        var ride = car.Object.Add(new WaveRide
        {
            Feeler = feeler, Spray = Content.AddEffect("Spray", lean, "Puff", new()
            {
                Rate = 60, StartColor = Paint.Any(0xffffff, 0xd6f7ff), PlayOnStart = false, Shape = ParticleShape.Box,
                ShapeSize = new(1, 0.1f, 0.6f), Speed = new(1, 5), Pull = new(0, 3, 0), Life = new(0.25f, 0.5f), Size = new(0.5f, 1.1f),
            }),
        });
        ride.Spray!.Transform.LocalPosition = new(0, 0.6f, -0.6f);
    }

    /// <summary>What the car does when it changes lanes or lands.</summary>
    static TweenAnimation Hops(SceneObject tilt)
    {
        // Each step goes out and back, so a tilt of 0.16 seconds is over after 0.32 and leaves
        // nothing behind. The Ids tell the steps apart: 11 and 12 are mirrored tilts, 13 and 14
        // squash the car, and hop lifts it by 0.6.
        var hops = tilt.Add<TweenAnimation>();
        hops.Steps =
        [
            new() { Id = "11", Kind = TweenKind.Turn, End = new(0, 0, 5), Seconds = 0.16f, Times = 2, IsYoyo = true },
            new() { Id = "12", Kind = TweenKind.Turn, End = new(0, 0, -5), Seconds = 0.16f, Times = 2, IsYoyo = true },
            new() { Id = "13", Kind = TweenKind.Scale, End = new(1.12f, 0.86f, 1.06f), Seconds = 0.1f, Times = 2, IsYoyo = true },
            new() { Id = "14", Kind = TweenKind.Scale, End = new(1.08f, 0.82f, 1.06f), Seconds = 0.14f, Times = 2, IsYoyo = true },
            new() { Id = "hop", Kind = TweenKind.Move, End = new(0, 0.6f, 0), Seconds = 0.16f, Times = 2, IsYoyo = true },
        ];
        return hops;
    }

    /// <summary>What was collected travels on the truck's bed.</summary>
    void Load(Transform body)
    {
        Loaded[] load =
            [new(-0.4f, -1.3f, 12), new(0.35f, -1.25f, -14), new(-0.1f, -0.75f, 4), new(0.4f, -0.7f, -22), new(-0.5f, -0.7f, 20)];
        foreach (var (x, z, turn) in load)
        {
            var rocket = new SceneObject("Load", body).Transform;
            rocket.Object.Add<MeshRenderer>().Mesh = Content.Get<Mesh>("meshes/" + RunnerProps.Cracker);
            rocket.LocalPosition = new(x, 0.32f, z);
            // Angles come from the same few numbers, to make the heap look careless: the first
            // rocket, with x -0.4 and turn 12, gets (6, -36, 12).
            rocket.LocalEuler = new(turn / 2, x * 90, turn);
            rocket.LocalScale = new(0.78f);
        }
    }

    void BuildEffects(DriveCar drive, Transform lean)
    {
        var effects = new SceneObject(RunnerMotions.Effects, lean).Add<EffectManager>();
        var start = new SceneObject("Start", effects.Transform);
        var flags = Content.AddEffect("Confetti", start.Transform, "SmallStar", new()
        {
            Rate = 26, StartColor = Paint.Any(0xff5a5f, 0xffd34e, 0x4fb8ff, 0x7dff9a), Shape = ParticleShape.Box,
            ShapeSize = new(5, 0.3f, 3), Speed = 0, Pull = new(0, -2.5f, 0), Life = new(1.6f, 2.2f), Size = new(0.25f, 0.45f),
            Spin = new(-200, 200),
        });
        flags.Transform.LocalPosition = new(0, 7, 4);
        // The confetti streams by rate, so its holder is the switch.
        start.Active = false;

        effects._hitGuangquan = Spark("Ring", 22, new(0, 1, 0), 0xffffff, 0xffe27a, 0xff9ad0).Transform;
        effects._carHit = Spark("Hit", 16, new(0, 1, 1.6f), 0xffe27a, 0xffffff).Object;
        effects._carLeftTurn = Spark("LeftTurn", 7, new(0.9f, 0.2f, -1), 0xfff3d0, 0xffe27a).Object;
        effects._carRightTurn = Spark("RightTurn", 7, new(-0.9f, 0.2f, -1), 0xfff3d0, 0xffe27a).Object;
        effects._openSan = Spark("Umbrella", 24, new(0, 3.6f, 0), 0xffffff, 0xffd34e, 0xff6a5e).Object;
        effects._lightingEffect = Spark("Light", 34, new(0, 1, 1), 0xfff27a, 0x7fe3ff, 0xffffff).Object;
        drive.fireEffect = Spark("Fire", 9, new(0, 1.2f, 1.6f), 0xffe27a, 0xff8a5a, 0xffffff);
        // Keep this order, since Door gets the array without names.
        changes = [Change("ToTruck", 0xffe27a, 0x7fe3ff), Change("ToRacer", 0x7fe3ff, 0xff9ad0)];

        AddExhausts(drive, effects);

        var glider = new SceneObject(RunnerMotions.Glider, effects.Transform);
        glider.Transform.LocalPosition = new(0, 1.7f, -0.2f);
        // A scale of zero hides the glider until something enlarges this holder; the model inside
        // keeps its own size of 1.15.
        glider.Transform.LocalScale = default;
        Put("Glider", glider.Transform, default, 1.15f);

        // These bursts live in the car's space, so the sparks travel along with it instead of
        // staying behind on the road.
        ParticleSystem Spark(string name, int count, Vector3 place, params int[] paints) =>
            Content.AddBurst(name, effects.Transform, "SmallStar", count, new()
            {
                Duration = 0.1f, StartColor = Paint.Any(paints), Shape = ParticleShape.Ball, ShapeSize = new(0.4f), InWorld = false,
                Speed = new(2, 5.5f), Life = new(0.3f, 0.6f), Size = new(0.3f, 0.65f), Spin = new(-200, 200),
            }, place);

        SceneObject Change(string name, params int[] paints)
        {
            // Smoke and stars come by rate under one inactive holder, so activating that starts
            // both.
            var change = new SceneObject(name, effects.Transform);
            var puff = Content.AddEffect("Puff", change.Transform, "Puff", new()
            {
                Rate = 45, StartColor = Paint.Any(0xffffff), InWorld = false, ShapeSize = new(1), Speed = new(0.5f, 2),
                Life = new(0.35f, 0.6f), Size = new(1.6f, 2.6f),
            });
            puff.Transform.LocalPosition = new(0, 0.9f, 0);
            var stars = Content.AddEffect("Stars", change.Transform, "SmallStar", new()
            {
                Rate = 40, StartColor = Paint.Any(paints), InWorld = false, ShapeSize = new(0.8f), Speed = new(2, 5),
                Life = new(0.4f, 0.8f), Size = new(0.4f, 0.9f),
            });
            stars.Transform.LocalPosition = new(0, 1, 0);
            change.Active = false;
            return change;
        }
    }

    /// <summary>Each car has its own smoke, and flames for when it is fast.</summary>
    void AddExhausts(DriveCar drive, EffectManager effects)
    {
        // Both arrays run parallel to models, one entry for each car, although the effects sit at
        // the same places for all of them.
        effects._weiqi = new SceneObject[models.Length];
        drive._carSpeedUpEffects = new SceneObject[models.Length];
        for (int i = 0; i < models.Length; i++)
        {
            var smoke = Content.AddEffect("Exhaust", effects.Transform, "Puff", new()
            {
                Rate = 7, Speed = new(0.3f, 0.8f), Life = new(0.3f, 0.5f), Size = new(0.3f, 0.55f),
                StartColor = new(Color.White.WithAlpha(0.55f)),
            });
            smoke.Transform.LocalPosition = new(0.4f, 0.5f, -1.7f);
            // Smoke is held back by its inactive object. The flame below has an active object but
            // doesn't play at start, so it has to be played, not just activated.
            smoke.Object.Active = false;
            effects._weiqi[i] = smoke.Object;
            var flame = Content.AddEffect("Boost", effects.Transform, "Glow", new()
            {
                Rate = 40, StartColor = Paint.Any(0xff7a2a, 0xffc23a, 0xff5a8a),
                SharedMaterial = Content.Get<Material>("materials/Glow"), PlayOnStart = false, Speed = new(0.5f, 1.5f),
                Life = new(0.15f, 0.28f), Size = new(0.45f, 0.9f), ShapeSize = new(0.22f),
            });
            flame.Transform.LocalPosition = new(0, 0.7f, -1.9f);
            drive._carSpeedUpEffects[i] = flame.Object;
        }
    }

    static void AddBody(SceneObject thing)
    {
        // Gravity is off and rotation frozen, so physics neither pulls the thing down nor tips it
        // over; its height and heading are left to other code.
        thing.Add(new Body { UseGravity = false, IsSmooth = true, Frozen = Freeze.Rotation });
    }

    readonly record struct Loaded(float X, float Z, float Turn);
}
