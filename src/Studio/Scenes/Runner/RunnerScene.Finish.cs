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

        PutBeside("Stage", Land.Finish + 26, 0, 0);
        var finish = Zone("Finish", Land.Finish).Add<Zhangai>();
        finish._prop = Zhangai.propType.终点;
        finish.fires = [.. Enumerable.Range(0, RunnerEffects.Fireworks).Select(number => Content.Get<SceneObject>($"effects/Firework{number}"))];
        foreach (var (ahead, side, height) in ((float, float, float)[])[(52, -16, 20), (50, 0, 25), (52, 16, 19), (46, -8, 16), (46, 9, 15)])
        {
            var point = new SceneObject("Launch", finish.Transform).Transform;
            (point.LocalPosition, point.LocalScale) = (new(side, height, ahead), new(70));
            finish.firePos.Add(point);
        }

        var ending = Root("Ending");
        var view = ending.Add<FollowCamera>();
        (view.FieldOfView, view.Transform.LocalPosition) = (58, Land.Road.At(Land.Finish - 7, 5, 3.4f));
        view.LookAt = Root("StageMiddle").Transform;
        view.LookAt.LocalPosition = Land.Road.At(Land.Finish + 26, 0, 7);
        var park = ending.Add<Parking>();
        (park.Place, park.Turn) = (Land.Road.At(Land.Finish + 12, -1.5f), Land.Road.Yaw(Land.Finish) + 150);
        ending.Active = false;
        manager._endingAnimation = ending;
        foreach (var (who, side) in ((string, float)[])[("Rabbit", -5), ("Hedgehog", -2.4f), ("Hippo", 3.4f), ("Turtle", 6)])
            PutBeside(who, Land.Finish + 25, side, 1.15f, 1.5f, isFar: true).Add<Onlooker>();
    }

    void BuildSound()
    {
        var sound = Root("Sound");
        RunnerSounds.Place(sound, Content);
        var voices = sound.Add<SpokenLines>();
        (voices.Chinese, voices.English) = (RunnerSounds.Lines(Content, "zh"), RunnerSounds.Lines(Content, "en"));
        sound.Add<BlazewickSoundManager>();
        for (int i = 0; i < models.Length; i++)
        {
            var motor = car.Object.Get<DriveCar>()!._cars[i].Add<Motor>();
            motor.Source = motor.Object.Add<AudioSource>();
            (motor.Source.Clip, motor.Source.Loop) = (Content.Get<AudioClip>("sound/runner/" + models[i].ToLowerInvariant()), true);
        }
    }
}
