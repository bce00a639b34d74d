/*
 * Checks how touches become steering, hops, pauses and answers to tips. Fingers makes whole
 * gestures, while InputFeed sends single phases where the timing between frames or between two
 * fingers matters. Each test starts in the middle lane and reads the lane, the speed-up or the tip
 * afterwards. Y grows upwards on the screen, so a larger Y is a swipe up.
 */
using Lumetto.Product;
using Lumetto.Zorbly;
using static App.Tests.Games.Runner.RunnerVisit;

namespace App.Tests.Games.Runner;

public class SwipeTests
{
    /// <summary>
    /// A row gives the way from (900, 400), the frames it takes, and the lane and speed-up
    /// expected. A way of 149 isn't enough and 160 is. The last row goes left and up in one
    /// movement and gets both.
    /// </summary>
    [GameTheory]
    [InlineData(160, 0, 6, DriveCar.Path.右边, false)]
    [InlineData(-160, 60, 6, DriveCar.Path.左边, false)]
    [InlineData(-160, 0, 120, DriveCar.Path.左边, false)] // two seconds for it
    [InlineData(149, 0, 6, DriveCar.Path.中间, false)]
    [InlineData(3, 0, 50, DriveCar.Path.中间, false)] // pressed and held
    [InlineData(200, -140, 6, DriveCar.Path.中间, false)] // neither to the side nor up
    [InlineData(0, 160, 6, DriveCar.Path.中间, true)]
    [InlineData(-300, 160, 1, DriveCar.Path.左边, true)]
    public void ASwipeIsWhatItMeans(int x, int y, int frames, DriveCar.Path lane, bool isFast)
    {
        Start();
        Fingers.Drag(new(900, 400), new(900 + x, 400 + y), frames);
        Assert.Equal((lane, isFast), (Car._currentPath, Car.isSpeedUp));
    }

    /// <summary>As on a busy machine.</summary>
    [GameFact]
    public void ASwipeWithinOneFrameCounts()
    {
        Start();
        InputFeed.Touch(0, TouchPhase.Began, new(900, 400));
        // No frame passes between the first touch and the last, so the whole way of 200 has to be
        // found in the events of a single frame.
        for (int way = 50; way <= 200; way += 50) InputFeed.Touch(0, TouchPhase.Moved, new(900 - way, 400));
        InputFeed.Touch(0, TouchPhase.Ended, new(700, 400));
        Play.Frames(3);
        Assert.Equal(DriveCar.Path.左边, Car._currentPath);
    }

    [GameFact]
    public void AStandingMouseGoesOnWithItsSwipeAndARestingOneBeginsAnother()
    {
        Start();
        InputFeed.Touch(0, TouchPhase.Began, new(1200, 400));
        for (int step = 1; step <= 10; step++)
        {
            Play.Frames(2); // it stands still in every other frame
            // Ten steps of 16 make 160, enough for one swipe only if the still frames between them
            // don't start it afresh.
            InputFeed.Touch(0, TouchPhase.Moved, new(1200 - step * 16, 400));
        }
        Play.Frames(3);
        Assert.Equal(DriveCar.Path.左边, Car._currentPath);
        Assert.True(Car.leftTween.Transform.LocalEuler.Z > 0, "the car doesn't lean");
        Assert.True(Car.finger.Object.GetInChildren<ParticleSystem>()!.IsPlaying, "nothing sparkles under the finger");
        // This rest ends the swipe though the finger stays down.
        Play.Seconds(0.4f);
        for (int step = 1; step <= 10; step++)
        {
            // Goes back from 1040 to 1200. Measured from the first touch that would come to
            // nothing, so the car returns to the middle only if a new swipe began at 1040.
            InputFeed.Touch(0, TouchPhase.Moved, new(1040 + step * 16, 400));
            Play.Frames();
        }
        Assert.Equal(DriveCar.Path.中间, Car._currentPath);
    }

    [GameFact]
    public void OnlyTheFirstFingerSteersUntilItIsLifted()
    {
        Start();
        // This finger rests on the screen and does nothing, yet it is the one that steers.
        InputFeed.Touch(0, TouchPhase.Began, new(60, 300));
        Play.Frames();
        Fingers.Drag(new(900, 400), new(700, 400), finger: 1);
        Assert.Equal(DriveCar.Path.中间, Car._currentPath);
        InputFeed.Touch(1, TouchPhase.Began, new(900, 400));
        InputFeed.Touch(0, TouchPhase.Ended, new(60, 300));
        Play.Frames(3);
        Assert.Equal(DriveCar.Path.中间, Car._currentPath); // it doesn't go on with the other one's swipe
        // Now that the first finger is lifted, the second may steer, but only with what it does
        // from here on.
        InputFeed.Touch(1, TouchPhase.Moved, new(700, 400));
        Play.Frames(2);
        Assert.Equal(DriveCar.Path.左边, Car._currentPath);
        InputFeed.Touch(1, TouchPhase.Ended, new(700, 400));
    }

    [GameFact]
    public void ATouchedCarHopsAndStaysInItsLane()
    {
        Start();
        // The hop moves this inner shape and not the car, which is why its local height is
        // measured.
        var shape = Car.leftTween.Transform;
        var seen = Camera.Main!.WorldToScreen(Car.Transform.Position);
        Fingers.Tap(seen.X, seen.Y);
        Play.Until(() => shape.LocalPosition.Y > 0.4f, "it hops", 1);
        Play.Seconds(1);
        Assert.Equal((0, DriveCar.Path.中间), (shape.LocalPosition.Y, Car._currentPath));
    }

    [GameFact]
    public void TheScreensCornerBelongsToTheBackButton()
    {
        Start();
        // Twelve from the left edge and twelve below the top.
        Fingers.Tap(12, Screen.Height - 12);
        Assert.Equal((true, DriveCar.Path.中间), (DataManager.Instance.isOpenPauseUI, Car._currentPath));
        DataManager.Instance.ContinueGame();
        // After the pause a swipe must steer again, so the tap in the corner has left no finger
        // behind.
        Fingers.Drag(new(900, 400), new(700, 400));
        Assert.Equal(DriveCar.Path.左边, Car._currentPath);
    }

    [GameFact]
    public void EachTipWaitsForItsSwipeAndNeverComesAgain()
    {
        Start(knowsTips: false);
        var tips = TipManager.Instance;
        Play.Until(() => tips._rightTip!.ActiveInScene, "the first tip", 15);
        Fingers.Drag(new(900, 400), new(600, 400)); // the other way
        Fingers.Drag(new(900, 400), new(1000, 400)); // too short
        Fingers.Tap(1200, 400);
        // Time is stopped for the game, but these seconds pass all the same, and the tip must not
        // give up by itself.
        Play.Seconds(20);
        Assert.Equal((0, true), (Time.Scale, tips.isOpenTip));
        // Only now does the swipe match the tip. It closes the tip, starts time again and also
        // steers the car.
        Fingers.Drag(new(900, 400), new(1200, 400));
        Assert.Equal((1, false, DriveCar.Path.右边), (Time.Scale, tips.isOpenTip, Car._currentPath));
        Play.Until(() => tips._leftTip!.ActiveInScene, "the second tip", 15);
        Fingers.Drag(new(900, 400), new(600, 400));
        Play.Until(() => tips._upTip!.ActiveInScene, "the third tip", 15);
        Fingers.Drag(new(900, 300), new(900, 600));
        Assert.True(Car.isSpeedUp);
        // The three flags outlive the scene, so a new run doesn't teach the same things again.
        Enter();
        Assert.True(TipManager.Instance is { isLeftFinish: true, isRightFinish: true, isUpFinish: true });
    }

    [GameFact]
    public void ATipIsSpokenAgainAndAgainButNotIntoAQuestionOfTheHosts()
    {
        Start(knowsTips: false);
        Play.Until(() => TipManager.Instance.isOpenTip, "the first tip", 15);
        Play.Until(Speaks, "it is spoken", 8);
        var host = new SceneObject("Host").Add<NativePluginEventHandler>();
        host.pause();
        // A line already begun may be spoken to its end; the silence is checked only after that.
        Play.Seconds(5); // the line ends
        for (int frame = 0; frame < 600; frame++)
        {
            Play.Frames();
            Assert.False(Speaks());
        }
        host.resume();
        Play.Until(Speaks, "it is spoken again", 8);

        // Looks at the mixer and not at the tip, so speech from anywhere in the game counts.
        static bool Speaks() => Engine.Audio.Mixer.Voices.Any(static voice => voice is { IsPlaying: true, Clip.IsSpeech: true });
    }

    [GameFact]
    public void WhoLeavesTheRightLaneAtTheLastMomentIsNotAskedForWhatCantBeDone()
    {
        Start(knowsTips: false);
        var tips = TipManager.Instance;
        // The first tip counts as known, so only the left one can open on this stretch.
        tips.isRightFinish = true;
        Car.Right();
        var zone = SceneObject.All<TipTrigger>().Single(static zone => zone.type == TipType.左提示).Transform;
        Play.Until(() => Vector3.Distance(Car.Transform.Position, zone.Position) < 5, "the second tip is near", 15);
        // The car leaves the right lane just before the zone, less than 5 away from it.
        Car.Mid();
        Play.Seconds(1);
        // The tip neither opens nor counts as learnt, so it can still be given later.
        Assert.Equal((false, 1, false), (tips.isOpenTip, Time.Scale, tips.isLeftFinish));
    }
}
