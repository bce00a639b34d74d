/*
 * Prepares the views for the start, a failure and the end of a run, then the festival at the
 * finish and the sound. BuildFinish and BuildFestival make camera objects that start inactive and
 * hand them to the manager or the screen, which can show them when their time comes. The code
 * reads car, manager and screen, so these have to be there first, and BuildSound also needs the
 * finished DriveCar.
 */
using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

// How a run begins and ends.
sealed partial class RunnerScene
{
    void BuildFinish()
    {
        // Takes over the car's place and heading, so the opening motion plays relative to where
        // the car stands. Moving the start in BuildCar moves it too.
        manager._beginAnimation = Root("Opening");
        manager._beginAnimation.Transform.LocalPosition = car.LocalPosition;
        manager._beginAnimation.Transform.LocalEuler = car.LocalEuler;
        manager._beginAnimation.Add<Animator>().Controller = Content.Get<RuntimeAnimatorController>("motions/Opening");
        var flight = new SceneObject("Root", manager._beginAnimation.Transform).Add(new FollowCamera
        {
            FieldOfView = 50, LookAt = car,
        });
        flight.Aim.TrackedOffset = new(0, 1.7f, 0);
        manager._beginAnimation.Active = false;

        var fail = Root("FailView");
        var sad = fail.Add(new FollowCamera { FieldOfView = 40, Follow = car });
        sad.Body.FollowOffset = new(1.4f, 1.9f, 5.2f);
        sad.LookAt = car;
        sad.Aim.TrackedOffset = new(0, 1.3f, 0);
        fail.Active = false;
        // TestUpAndDown must already be on the screen, or this line throws.
        screen.Object.Get<TestUpAndDown>()!.cameraMove = fail;

        BuildFestival();
    }

    /// <summary>The car stops among its friends, before the stage, and the sky above is free for what was collected.</summary>
    void BuildFestival()
    {
        const float place = Land.Finish + 16;
        var finish = Zone("Finish", Land.Finish).Add(new Zhangai
        {
            _prop = Zhangai.propType.终点,
            fires = [.. Enumerable.Range(0, RunnerEffects.Fireworks).Select(number => Content.Get<SceneObject>($"effects/Firework{number}"))],
        });
        // The points hang 50 ahead of the finish zone, and their scale of 170 gives the fireworks
        // their width. Festival copies the list further down, so points added after that would be
        // missing there.
        foreach (var (side, height) in ((float, float)[])[(-17, 19), (0, 24), (17, 18), (-9, 14), (10, 14)])
        {
            var point = new SceneObject("Launch", finish.Transform).Transform;
            point.LocalPosition = new(side, height, 50);
            point.LocalScale = new(170);
            finish.firePos.Add(point);
        }

        var ending = Root("Ending");
        var view = ending.Add(new FollowCamera { FieldOfView = 50, Shape = 1.5f });
        // Behind the car, which would hide the guests if it came from behind the view.
        view.Transform.LocalPosition = Land.Road.At(place - 25, 1, 2.7f);
        view.LookAt = Root("StageMiddle").Transform;
        view.LookAt.LocalPosition = Land.Road.At(place, 0, 5.4f);
        // Half a turn and 25 degrees more than the road's heading, so the parked car looks back at
        // the view at a slant. The view named here is 14 before the car, 11 closer than where the
        // camera starts.
        ending.Add(new Parking { Place = Land.Road.At(place, 0.2f), View = Land.Road.At(place - 14, 1, 2.7f), Turn = Land.Road.Yaw(place) + 205 });
        ending.Active = false;
        manager._endingAnimation = ending;
        ending.Add(new Festival { Places = [.. finish.firePos], Fires = [.. finish.fires], Hand = SkyHand() });

        PutBeside("Stage", place + 13, 0, 0, 1.1f);
        // Guests more than 10 behind the car's place stand on the stage, 1.3 up; the others stay
        // on the ground. The turn grows with the distance to the side: the first rabbit, at -4.2,
        // gets -12.6 degrees.
        foreach (var guest in (Guest[])
            [new("Rabbit", 2, -4.2f, 1.6f), new("Hippo", 3, -7.4f, 1.7f), new("Hedgehog", 2, 4.4f, 1.6f), new("Rabbit", 3.5f, 7.2f, 1.5f),
             new("Hedgehog", 13, -4, 1.5f), new("Turtle", 13, 3, 1.5f), new("Hippo", 13, -6.7f, 1.5f)])
            MakeTouchable(PutBeside(guest.Name, place + guest.At, guest.Side, guest.At > 10 ? 1.3f : 0, guest.Size, guest.Side * 3));
        // Both sides are mirrored by the sign; the lantern needs half a turn on the positive side
        // instead.
        foreach (int side in (int[])[-1, 1])
        {
            PutBeside("Stall", place + 6, side * 12.5f, 0, 1.7f, side * 30);
            PutBeside("Balloons", place + 1, side * 9.6f, 0, 1.5f);
            PutBeside("Lantern", place + 9, side * 9, 0, 1.6f, side > 0 ? 180 : 0);
        }
        PutBeside("Lights", place + 5, 0, 0, 1.35f);
    }

    /// <summary>Taps at the sky: there the child's rockets go.</summary>
    SceneObject SkyHand()
    {
        var hand = Picture("Hand", screen, new(0.72f, 0.68f), default, 260);
        // Without this the hand would catch the very taps that it asks for.
        hand.TakesPointers = false;
        hand.Object.Active = false;
        Loop(hand.Object, new() { Kind = TweenKind.Move, End = new(-40, 60, 0), IsRelative = true, Seconds = 0.35f, IsYoyo = true });
        return hand.Object;
    }

    void BuildSound()
    {
        var sound = Root("Sound");
        RunnerSounds.Place(sound, Content);
        sound.Add(new SpokenLines { Chinese = RunnerSounds.Lines(Content, "zh"), English = RunnerSounds.Lines(Content, "en") });
        sound.Add<BlazewickSoundManager>();
        car.Object.Add<Horn>();
        for (int i = 0; i < models.Length; i++)
        {
            // The motor sits on the car's own holder from Car, which is inactive until that car is
            // shown. Its clip is found by the name in small letters, such as sound/runner/truck.
            var motor = car.Object.Get<DriveCar>()!._cars[i].Add<Motor>();
            motor.Source = motor.Object.Add<AudioSource>();
            motor.Source.Clip = Content.Get<AudioClip>("sound/runner/" + models[i].ToLowerInvariant());
            motor.Source.Loop = true;
        }
    }
}
