/*
 * Places the events of a run along the road as zones at fixed distances. BuildZones holds the
 * timetable and hands places to small helpers; Trigger, Tip and Look make bare zones, while Gate,
 * Train, RoundTrain, Birds and Firework also bring models or effects and tie them to a zone. Gate
 * reads changes and driverJump, which BuildCar fills, so the car has to be built first.
 */
using Lumetto.Zorbly;
using Zorbly.Runner;
using static Lumetto.Zorbly.TriggersManager;

namespace Studio;

// Invisible places where something begins or ends.
sealed partial class RunnerScene
{
    void BuildZones()
    {
        // The second tip waits only if the child followed the first: from the middle lane, a swipe to the left couldn't answer it.
        Tip(TipType.右提示, 66);
        Tip(TipType.左提示, 135, Road.Lane, 2);
        Tip(TipType.上提示, 204);

        // Three groups keep the order 上坡, 平缓, 下坡, 平缓; the first has them at 216, 288, 432 and 492.
        foreach (var (at, type) in ((float, TriggerType)[])
            [(216, TriggerType.上坡), (288, TriggerType.平缓), (432, TriggerType.下坡), (492, TriggerType.平缓),
             (1776, TriggerType.上坡), (1860, TriggerType.平缓), (1920, TriggerType.下坡), (1992, TriggerType.平缓),
             (2016, TriggerType.上坡), (2136, TriggerType.平缓), (2160, TriggerType.下坡), (2256, TriggerType.平缓)]) Trigger(type, at);

        Look(RunnerLooks.Meadow, 15, "runner_rockets");
        Look(RunnerLooks.Sky, Land.TakeOff - 12, "runner_fly");
        Look(RunnerLooks.Coast, Land.Landing - 60, "runner_sea");
        Look(RunnerLooks.Evening, Land.ThirdGate + 12, "", 7);
        Look(RunnerLooks.Night, 2122, "runner_lamps", 6);

        Gate(Land.FirstGate, 1);
        Gate(Land.SecondGate, 2);
        Gate(Land.ThirdGate, 1);

        Zone("Glide", Land.TakeOff - 4).Add<Zhangai>()._prop = Zhangai.propType.不耗电;
        Zone("Ground", Land.Landing - 4).Add<Zhangai>()._prop = Zhangai.propType.耗电;
        foreach (float at in (float[])[396, 2010]) Trigger(TriggerType.再一次, at);
        Trigger(TriggerType.终点提示, Land.Finish - 130);

        // The evening sky begins to bloom.
        for (int i = 0; i < 17; i++) Firework(1716 + i * 45, i);
        Train(600, 726, -1);
        RoundTrain(160, 224, -18);
        RoundTrain(1956, 2026, 20);
        foreach (float at in (float[])[256, 476, 760, 1232, 1644]) Birds(at);
    }

    /// <summary>
    /// The place comes from the number alone, so it is the same in every run. The remainders keep
    /// the distance to the side within 15 to 26 and the height within 17 to 25: number 3 gives 15 +
    /// 21 % 12 = 24 and 17 + 15 % 9 = 23.
    /// </summary>
    void Firework(float at, int number)
    {
        var zone = Trigger(TriggerType.烟花, at);
        int side = number % 2 * 2 - 1;
        zone.position = new(side * (15 + number * 7 % 12), 17 + number * 5 % 9, 66);
        zone.rotation = default;
        zone.scale = 130;
        zone.belongFire = Content.Get<SceneObject>($"effects/Firework{number % RunnerEffects.Fireworks}").Copy(zone.Transform).Transform;
    }

    /// <summary>It comes towards the car as soon as that passes the first place.</summary>
    void Train(float call, float from, int lane)
    {
        // The rails hang from the piece of land at this place, so its own position is taken off
        // the point of the road. That plain subtraction counts on a piece that isn't turned or
        // scaled.
        var rails = new SceneObject("Rails", PieceAt(from)).Transform;
        rails.LocalPosition = Land.Road.At(from, lane * Road.Lane) - rails.Parent!.LocalPosition;
        rails.LocalEuler = new(0, Land.Road.Yaw(from) + 90, 0); // its x runs back along the road
        var train = Put("Locomotive", rails, default, 1.25f, 90);
        var answer = RunnerProps.Answer(train, Zhangai.propType.火车, new(1.5f, 3, 3.6f));
        answer.trainSpeed = 13;
        // Called at 600 for rails at 726, the train has 126 units of the car's way to get going.
        Trigger(TriggerType.火车触发点, call).zhangai = answer;
    }

    /// <summary>A toy train that goes round and round as soon as the car comes.</summary>
    void RoundTrain(float call, float at, float side)
    {
        var hill = PutBeside("Roundabout", at, side, 2.3f, 1.35f);
        // Turning this empty centre carries the locomotive round, 4.2 away from it. It stays
        // inactive until its trigger, 64 or 70 units before the hill, is reached.
        var middle = new SceneObject("Middle", hill.Transform);
        middle.Add<Spinning>().Speed = -55;
        middle.Get<Spinning>()!.Height = 0;
        Put("Locomotive", middle.Transform, new(4.2f, 0.15f, 0), 0.9f);
        middle.Active = false;
        Trigger(TriggerType.场景环绕火车, call).huocheTemplate = middle;
    }

    /// <summary>A flock over the road that makes way.</summary>
    void Birds(float at)
    {
        var flock = Zone("Birds", at);
        flock.Add<Zhangai>()._prop = Zhangai.propType.小鸟组合;
        foreach (var place in (Vector3[])[new(-3.4f, 1.2f, 17), new(-1.2f, 2, 19), new(1.4f, 1.5f, 16), new(3.2f, 2.3f, 20), new(0.3f, 2.9f, 22)])
        {
            var bird = Put("Bird", flock.Transform, place, 1.3f, 180 + place.X * 20);
            bird.Add(new TweenAnimation
            {
                PlaysAtStart = false,
                Steps =
                [
                    new()
                    {
                        // Outer birds fly farther to their side, and the whole flock drifts by 3:
                        // x -3.4 gives -17.4, x 3.2 gives 22.2. Higher birds climb more and take
                        // longer.
                        Kind = TweenKind.Move, End = new(place.X * 6 + 3, 11 + place.Y * 2, 26), IsRelative = true,
                        Seconds = 1.8f + place.Y * 0.2f, Ease = Ease.InOutSine,
                    },
                ],
            });
        }
    }

    /// <summary>
    /// Hands back the component, so that callers can fill in what the type needs, such as timeScale
    /// or zhangai.
    /// </summary>
    TriggersManager Trigger(TriggerType type, float at, float side = 0, float width = 13)
    {
        var trigger = Zone(type.ToString(), at, side, width).Add(new TriggersManager { type = type });
        return trigger;
    }

    void Tip(TipType type, float at, float side = 0, float width = 13) => Zone(type.ToString(), at, side, width).Add<TipTrigger>().type = type;

    void Look(Look look, float at, string line, float seconds = 4)
    {
        Zone("Look", at).Add(new LookZone { Look = look, Line = line, Seconds = seconds });
    }

    /// <summary>A gate, and behind it some time to look at the new car.</summary>
    void Gate(float at, int car)
    {
        // The calls pass 1, 2 and 1, in the order of models Truck, Racer and Truck. Time is slowed
        // between 14 and 28 units behind the gate.
        PutBeside("Gate", at, 0, 0);
        Zone("Door", at).Add(new Door { CarIndex = car, speed1 = 0.35f, speed2 = 1.1f, _changeEffect = changes, fenxTween = driverJump });
        Trigger(TriggerType.时间减速, at + 14).timeScale = 0.3f;
        Trigger(TriggerType.时间减速恢复, at + 28);
    }
}
