using Lumetto.Zorbly;

namespace Studio;

// How a run begins and ends.
sealed partial class RunnerScene
{
    void BuildFinish()
    {
        manager._beginAnimation = Root("Opening");
        (manager._beginAnimation.Transform.LocalPosition, manager._beginAnimation.Transform.LocalEuler) = (car.LocalPosition, car.LocalEuler);
        manager._beginAnimation.Add<Animator>().Controller = Content.Get<RuntimeAnimatorController>("motions/Opening");
        var flight = new SceneObject("Root", manager._beginAnimation.Transform).Add<FollowCamera>();
        (flight.FieldOfView, flight.LookAt, flight.Aim.TrackedOffset) = (50, car, new(0, 1.7f, 0));
        manager._beginAnimation.Active = false;

        var fail = Root("FailView");
        var sad = fail.Add<FollowCamera>();
        (sad.FieldOfView, sad.Follow, sad.Body.FollowOffset, sad.LookAt, sad.Aim.TrackedOffset) = (40, car, new(2.6f, 2, 5.4f), car, new(0, 1.3f, 0));
        fail.Active = false;
        screen.Object.Get<TestUpAndDown>()!.cameraMove = fail;

        BuildFestival();
    }

    /// <summary>The car stops among its friends, before the stage, and the sky above is free for what was collected.</summary>
    void BuildFestival()
    {
        const float place = Land.Finish + 16;
        var finish = Zone("Finish", Land.Finish).Add<Zhangai>();
        finish._prop = Zhangai.propType.终点;
        finish.fires = [.. Enumerable.Range(0, RunnerEffects.Fireworks).Select(number => Content.Get<SceneObject>($"effects/Firework{number}"))];
        foreach (var (side, height) in ((float, float)[])[(-17, 19), (0, 24), (17, 18), (-9, 14), (10, 14)])
        {
            var point = new SceneObject("Launch", finish.Transform).Transform;
            (point.LocalPosition, point.LocalScale) = (new(side, height, 50), new(170));
            finish.firePos.Add(point);
        }

        var ending = Root("Ending");
        var view = ending.Add<FollowCamera>();
        (view.FieldOfView, view.Transform.LocalPosition, view.LookAt) = (50, Land.Road.At(place - 14, 1, 2.7f), Root("StageMiddle").Transform);
        view.LookAt.LocalPosition = Land.Road.At(place, 0, 5.4f);
        var park = ending.Add<Parking>();
        (park.Place, park.Turn) = (Land.Road.At(place, 0.2f), Land.Road.Yaw(place) + 205);
        ending.Active = false;
        manager._endingAnimation = ending;
        var show = ending.Add<Festival>();
        (show.Places, show.Fires) = ([.. finish.firePos], [.. finish.fires]);

        PutBeside("Stage", place + 13, 0, 0, 1.1f);
        foreach (var (who, ahead, side, size) in ((string, float, float, float)[])
            [("Rabbit", 2, -4.2f, 1.6f), ("Hippo", 3, -7.4f, 1.7f), ("Hedgehog", 2, 4.4f, 1.6f), ("Rabbit", 3.5f, 7.2f, 1.5f),
             ("Hedgehog", 13, -4, 1.5f), ("Turtle", 13.5f, -0.6f, 1.5f), ("Hippo", 13, 3.6f, 1.5f)])
            PutBeside(who, place + ahead, side, ahead > 10 ? 1.3f : 0, size, side * 3).Add<Onlooker>();
        foreach (int side in (int[])[-1, 1])
        {
            PutBeside("Stall", place + 6, side * 12.5f, 0, 1.7f, side * 30);
            PutBeside("Balloons", place + 1, side * 9.6f, 0, 1.5f);
            PutBeside("Lantern", place + 9, side * 9, 0, 1.6f, side > 0 ? 180 : 0);
        }
        PutBeside("Lights", place + 5, 0, 0, 1.35f);
    }

    void BuildSound()
    {
        var sound = Root("Sound");
        RunnerSounds.Place(sound, Content);
        var voices = sound.Add<SpokenLines>();
        (voices.Chinese, voices.English) = (RunnerSounds.Lines(Content, "zh"), RunnerSounds.Lines(Content, "en"));
        sound.Add<BlazewickSoundManager>();
        var horn = car.Object.Add<Horn>();
        horn.Sound = car.Object.Add<AudioSource>();
        (horn.Sound.Clip, horn.Sound.PlayOnStart) = (Content.Get<AudioClip>("sound/effects/horn"), false);
        for (int i = 0; i < models.Length; i++)
        {
            var motor = car.Object.Get<DriveCar>()!._cars[i].Add<Motor>();
            motor.Source = motor.Object.Add<AudioSource>();
            (motor.Source.Clip, motor.Source.Loop) = (Content.Get<AudioClip>("sound/runner/" + models[i].ToLowerInvariant()), true);
        }
    }
}
