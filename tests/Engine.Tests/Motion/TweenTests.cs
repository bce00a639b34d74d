/*
 * Starts tweens on bare scene objects, moves the game on with Play.Seconds and compares positions,
 * scales and counters with values worked out by hand. The times within a test add up, so a change
 * to one Play call shifts what later assertions should see. Star supplies the target, and Rounded
 * drops float noise to three decimals so that tuples can be compared exactly. Final positions are
 * often compared without rounding, because a finished tween has to land on its end value and not
 * just near it. Some tests change Time.Scale or Time.IsHeld to tell the clocks apart.
 */
namespace Engine.Tests.Motion;

public class TweenTests
{
    static Transform Star(float x = 0)
    {
        var star = new SceneObject("star").Transform;
        star.Position = new(x, 0, 0);
        return star;
    }

    static float Rounded(float value) => MathF.Round(value, 3);

    [GameFact]
    public void ASentenceRunsOneStepAfterTheOther()
    {
        var star = Star();
        var marks = new List<string>();
        var last = star.ScaleTo(3, 0.5f).Ease(Ease.Linear).OnEnd(() => marks.Add("big"))
            .Then().ScaleTo(1, 0.5f).Ease(Ease.Linear).After(0.5f).OnStart(() => marks.Add("shrinks")).And().MoveXTo(4, 1);
        // Half of the first step: 1 + (3 - 1) * 0.5 = 2.
        Play.Seconds(0.25f);
        Assert.Equal(2, Rounded(star.LocalScale.X));
        // At 0.75 s the first step is over, but the second still sits in its 0.5 s delay. The
        // scale therefore holds at 3, and OnStart has not run, since it waits for the delay too.
        Play.Seconds(0.5f);
        Assert.Equal(3, Rounded(star.LocalScale.X));
        Assert.Equal(["big"], marks);
        // At 1.25 s the shrinking is half done, from 3 to 2. The move joined by And runs from 0.5
        // s, when the second step's delay begins, to 1.5 s, so it is not over yet but is at the
        // next check, 1.55 s.
        Play.Seconds(0.5f);
        Assert.Equal(2, Rounded(star.LocalScale.X));
        Assert.False(last.IsOver);
        Play.Seconds(0.3f);
        Assert.Equal((1, 4, true), (Rounded(star.LocalScale.X), Rounded(star.Position.X), last.IsOver));
        Assert.Equal(["big", "shrinks"], marks);
        Assert.False(Tweens.IsTweening(star));
    }

    [GameFact]
    public void AFromTweenIsAtItsStartAtOnceAndEndsWhereItWas()
    {
        var star = Star(5);
        // A from tween takes the present place, 5, as its end and puts the star at 1 at once, even
        // though the motion waits a second.
        star.MoveFrom(new(1, 0, 0), 1).After(1).Ease(Ease.OutBack);
        Assert.Equal(1, star.Position.X);
        Play.Seconds(0.5f);
        Assert.Equal(1, star.Position.X);
        Play.Seconds(2);
        Assert.Equal(5, star.Position.X);
    }

    [GameFact]
    public void YoyoRepeatAndRelativeCountTheirLegs()
    {
        Transform pulse = Star(), walk = Star(1);
        int loops = 0, ends = 0;
        // Yoyo(2) counts legs, not round trips: 0.2 s out to 1.5 and 0.2 s back to 1. OnLoop runs
        // at the turn between the legs but not at the end, hence one loop and one end.
        pulse.ScaleTo(1.5f, 0.2f).Yoyo(2).OnLoop(() => loops++).OnEnd(() => ends++).InRealTime();
        walk.MoveXTo(2, 0.2f).Relative().Repeat();
        // With the scale at 0 the walk stands still, while the pulse goes on because it runs in
        // real time.
        Time.Scale = 0;
        Play.Seconds(0.2f);
        Assert.Equal(1.5f, Rounded(pulse.LocalScale.X));
        Play.Seconds(1);
        Assert.Equal((1, 1, 1), (pulse.LocalScale.X, loops, ends));
        Assert.Equal(1, walk.Position.X);
        Time.Scale = 1;
        // At 0.3 s the walk is halfway through its second leg. Repeating starts again from 1
        // instead of adding another 2, and the default easing has covered three quarters by then:
        // 1 + 2 * 0.75 = 2.5.
        Play.Seconds(0.3f);
        Assert.Equal(2.5f, Rounded(walk.Position.X));
        // Completing an endless tween puts it at the end of its leg, 1 + 2 = 3, and stops it for
        // good.
        Tweens.Of(walk).Complete();
        Assert.Equal(3, walk.Position.X);
        Play.Seconds(1);
        Assert.Equal(3, walk.Position.X);
    }

    [GameFact]
    public void ASpeedTakesAsLongAsTheWayIs()
    {
        var star = new SceneObject("star").Transform;
        // AtSpeed reads the second argument as units per second: the way is 5 long, so at speed 10
        // it takes 0.5 s. The path below is 2 long and takes 2 s at speed 1, which leaves the star
        // at Z = 1 after one second.
        star.MoveTo(new(3, 4, 0), 10).AtSpeed();
        Play.Seconds(0.5f);
        Assert.Equal(new(3, 4, 0), star.Position);
        star.MoveAlong(new([default, new(0, 0, 2)]), 1).AtSpeed().Ease(Ease.Linear);
        Play.Seconds(1);
        Assert.Equal(1, star.Position.Z, 0.05f);
    }

    [GameFact]
    public void TweensEndSilentlyWithTheirTarget()
    {
        using var log = new LogRecorder();
        var star = Star();
        int calls = 0;
        star.MoveTo(Vector3.One, 1).OnStep(() => calls++).OnEnd(() => calls++);
        // The sequence has no owner of its own and repeats endlessly. It must end because the
        // target of one of its steps is gone, or Tweens.All.Any would stay true.
        new Sequence().Then(star.ScaleTo(2, 0.1f)).Wait(0.1f).Then(() => calls++).Repeat();
        Tweens.DelayedCall(0.5f, () => calls++, owner: star);
        // Destroyed before any time passes, so a single callback of any kind would show up in the
        // count.
        star.Object.DestroyNow();
        Play.Seconds(2);
        Assert.Equal((0, false), (calls, Tweens.All.Any));
        Assert.Empty(log.Lines);
    }

    [GameFact]
    public void ControlWorksByTargetByIdAndForAll()
    {
        Transform one = Star(), two = Star();
        int ends = 0;
        one.MoveXTo(10, 1).Ease(Ease.Linear).OnEnd(() => ends++);
        var left = two.MoveXTo(-10, 1).Ease(Ease.Linear).WithId("left").OnEnd(() => ends++);
        Play.Seconds(0.5f);
        Tweens.Of(one).Pause();
        // The paused tween stays at 5 and still counts as tweening, while the other goes on to -6.
        Play.Seconds(0.1f);
        Assert.Equal((5, -6, true), (Rounded(one.Position.X), Rounded(two.Position.X), Tweens.IsTweening(one)));
        Tweens.Of(one).Resume();
        // Rewind goes back to the start and waits there: 0.1 s later the position is still exactly
        // 0, and only Restart sets it going.
        Tweens.WithId("left").Rewind();
        Play.Seconds(0.1f);
        Assert.Equal((6, 0), (Rounded(one.Position.X), two.Position.X));
        // Kill leaves the star where it is, at 6, and does not call OnEnd, so the single end
        // counted below comes from the other tween.
        Tweens.Of(one).Kill();
        left.Restart();
        Play.Seconds(1.1f);
        Assert.Equal((6, -10, 1), (Rounded(one.Position.X), two.Position.X, ends));
        // A tween that has already ended can be restarted, and completing it calls OnEnd a second
        // time.
        left.Restart();
        Tweens.All.Complete();
        Assert.Equal((-10, 2, false), (two.Position.X, ends, Tweens.All.Any));
    }

    [GameFact]
    public void AnEndlessSequenceStartsOverWithItsCalls()
    {
        var finger = Star();
        var marks = new List<(string, float)>();
        void Mark(string what) => marks.Add((what, Rounded(finger.Position.X)));
        // One round lasts 0.4 s, with calls at 0 and 0.2 s, so 0.75 s holds two rounds and stops
        // short of the third at 0.8 s. The second "shown" sees X at 0 because the move is put back
        // before the round's first call.
        new Sequence().Then(() => Mark("shown")).Then(finger.MoveXTo(1, 0.2f)).Then(() => Mark("hidden")).Wait(0.2f).Repeat();
        Play.Seconds(0.75f);
        Assert.Equal([("shown", 0), ("hidden", 1), ("shown", 0), ("hidden", 1)], marks);
    }

    [GameFact]
    public void ASequenceGoesBackTheWayItCame()
    {
        var star = Star();
        new Sequence().Then(star.MoveXTo(1, 0.5f).Ease(Ease.Linear)).Then(star.MoveXTo(5, 0.5f).Ease(Ease.Linear)).Yoyo(2);
        // The way out takes 1 s. At 1.25 s the second step is halfway back, between 5 and 1, and
        // at 1.75 s the first is halfway back, between 1 and 0.
        Play.Seconds(1.25f);
        Assert.Equal(3, Rounded(star.Position.X));
        Play.Seconds(0.5f);
        Assert.Equal(0.5f, Rounded(star.Position.X));
        Play.Seconds(1);
        Assert.Equal(0, star.Position.X);
    }

    [GameFact]
    public void RotationsTakeTheShortWayUnlessTheySpin()
    {
        Transform turn = Star(), spin = Star(), face = Star();
        turn.LocalEuler = spin.LocalEuler = new(0, 350, 0);
        turn.RotateTo(new Vector3(0, 10, 0), 1).Ease(Ease.Linear);
        spin.SpinBy(new(0, 720, 0), 1).Ease(Ease.Linear);
        face.FaceTo(new(3, 0, 0), 1);
        // From 350 to 10 the short way is 20 degrees, and a quarter of it gives 355. The spin
        // keeps its full 720 degrees: 350 + 180 = 530, which reads as 170.
        Play.Seconds(0.25f);
        Assert.Equal((355, 170), (MathF.Round(turn.Euler.Y), MathF.Round(spin.Euler.Y)));
        Play.Seconds(1);
        Assert.Equal((10, 350, 90), (MathF.Round(turn.Euler.Y), MathF.Round(spin.Euler.Y), MathF.Round(face.Euler.Y)));
    }

    [GameFact]
    public void JumpsPathsAndShakesArriveExactly()
    {
        Transform frog = Star(), bird = Star(), bell = Star(2);
        frog.JumpTo(new(4, 0, 0), height: 2, seconds: 1, jumps: 2).Ease(Ease.Linear);
        bird.MoveAlong(new([Vector3.Zero, new(3, 0, 0), new(3, 0, 1)]), 1, lookAhead: 0.01f).Ease(Ease.Linear);
        bell.ShakePosition(0.3f, 1);
        // A quarter of the time is the top of the first of two jumps, a quarter of the way along.
        // The bird has covered 1 of its path's 4 units and faces along X. The shaken bell must be
        // off its place, but by no more than the strength.
        Play.Seconds(0.25f);
        Assert.Equal((1, 2), (Rounded(frog.Position.X), Rounded(frog.Position.Y)));
        Assert.Equal((1, 90), (Rounded(bird.Position.X), MathF.Round(bird.Euler.Y)));
        Assert.InRange(Vector3.Distance(bell.Position, new(2, 0, 0)), 0.001f, 0.3f);
        Play.Seconds(1);
        Assert.Equal((new(4, 0, 0), new Vector3(3, 0, 1), new Vector3(2, 0, 0)), (frog.Position, bird.Position, bell.Position));
    }

    [GameFact]
    public void AFailingCallbackEndsOnlyItsOwnTween()
    {
        using var log = new LogRecorder();
        var star = Star();
        Tweens.Change(0f, 1, 1, _ => throw new InvalidOperationException("on purpose"));
        star.MoveXTo(1, 0.5f);
        // The throwing tween would be called again in each frame of this second if it were not
        // ended, so a single log line shows that it stopped after the first error.
        Play.Seconds(1);
        Assert.Equal((1, 1), (star.Position.X, log.Lines.Count));
    }

    [GameFact]
    public void DelayedCallsRunInRealTimeAndValuesWaitForTheirDelay()
    {
        var values = new List<float>();
        bool called = false;
        Time.Scale = 0.5f;
        Tweens.DelayedCall(1, () => called = true);
        Tweens.Change(0, 10, 1, values.Add).After(0.5f).Ease(Ease.Linear);
        // Play counts unscaled seconds. At half speed the 0.5 s delay takes 1 s, so no value has
        // come yet. After 2.05 s the tween is 1.025 - 0.5 = 0.525 s in, which gives about 5.25.
        Play.Seconds(0.95f);
        Assert.False(called);
        Assert.Empty(values);
        Play.Seconds(1.1f);
        Assert.True(called);
        Assert.InRange(values[^1], 5, 5.5f);
    }

    [GameFact]
    public void OnlyTheHostsOwnRunWhileItHoldsTheGame()
    {
        var (star, host) = (Star(), Star());
        bool called = false;
        star.MoveXTo(1, 0.5f).Ease(Ease.Linear).InRealTime();
        host.MoveXTo(1, 0.5f).InHostTime();
        Tweens.DelayedCall(0.5f, () => called = true);
        // Holding the game stops even tweens in real time, unlike a time scale of 0. Nothing is
        // lost: after release, the star and the delayed call take up their full durations.
        Time.IsHeld = true;
        Play.Seconds(1);
        Assert.Equal((0, 1, false), (star.Position.X, host.Position.X, called));
        Time.IsHeld = false;
        Play.Seconds(0.25f);
        Assert.InRange(star.Position.X, 0.4f, 0.6f);
        Play.Seconds(0.3f);
        Assert.True(called);
    }

    [GameFact]
    public void TheUserInterfaceSpeaksInSentencesToo()
    {
        var canvas = new SceneObject("canvas").Add<Canvas>();
        var button = new SceneObject("button", canvas.Transform).Add<Image>();
        var label = new SceneObject("label", canvas.Transform).Add<RichTextLabel>();
        // Snap keeps the anchored position on whole numbers, so the aim of 3.4 ends at 3. The
        // three steps take 0.7 s together, well within the 1.2 s played.
        button.Box.AnchorYTo(-50, 0.1f).Relative().Then().AnchorTo(new Vector2(3.4f, 0), 0.5f).Snap().Then().ScaleTo(2, 0.1f);
        button.FadeTo(0, 0.5f);
        // Typing counts visible characters and not tags: half the time shows 2 of the 4 letters,
        // while PlainText already holds the whole text.
        label.Type("<b>ab</b>cd", 0.4f);
        Play.Seconds(0.2f);
        Assert.Equal(("abcd", 2), (label.PlainText, label.VisibleCharacters));
        Play.Seconds(1);
        Assert.Equal((new(3, 0), 2, 0), (button.Box.AnchoredPosition, button.Transform.LocalScale.X, button.Alpha));
        Assert.True(label.VisibleCharacters >= 4);
    }

    [GameFact]
    public void AuthoredTweensRunAgainFromTheirFirstStart()
    {
        var car = new SceneObject("car").Add<TweenAnimation>();
        car.Steps.Add(new() { Id = "left", End = new(-2, 0, 0), Seconds = 0.2f, IsRelative = true });
        car.Steps.Add(new() { Id = "right", Kind = TweenKind.Turn, End = new(0, 0, 30), Seconds = 0.2f });
        // Writing, reading and copying come first, so the steps must survive all three to work
        // below.
        var copy = SceneReader.Read(SceneWriter.Write(car.Object))[0].Copy().Get<TweenAnimation>()!;
        for (int round = 0; round < 2; round++)
        {
            // Restarting by id runs the "left" step alone, so the turn stays at 0. The step is
            // relative, yet the second round ends at -2 again and not at -4, because it starts
            // from its first starting place.
            copy.Restart("left");
            Play.Seconds(0.1f);
            Assert.InRange(copy.Transform.LocalPosition.X, -1.9f, -0.1f);
            copy.Complete();
            Assert.Equal((-2, 0), (copy.Transform.LocalPosition.X, copy.Transform.LocalEuler.Z));
        }
    }
}
