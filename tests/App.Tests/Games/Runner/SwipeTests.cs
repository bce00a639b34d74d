using Lumetto.Zorbly;
using static App.Tests.Games.Runner.RunnerVisit;

namespace App.Tests.Games.Runner;

public class SwipeTests
{
    [GameTheory]
    [InlineData(160, 0, 6, DriveCar.Path.右边, false)]
    [InlineData(-160, 60, 6, DriveCar.Path.左边, false)]
    [InlineData(-160, 0, 120, DriveCar.Path.左边, false)] // two seconds for it
    [InlineData(149, 0, 6, DriveCar.Path.中间, false)]
    [InlineData(200, -140, 6, DriveCar.Path.中间, false)] // neither to the side nor up
    [InlineData(0, 160, 6, DriveCar.Path.中间, true)]
    [InlineData(-300, 160, 1, DriveCar.Path.左边, true)]
    public void ASwipeIsWhatItMeans(int x, int y, int frames, DriveCar.Path lane, bool isFast)
    {
        Start();
        Fingers.Drag(new(900, 400), new(900 + x, 400 + y), frames);
        Assert.Equal((lane, isFast), (Car._currentPath, Car.isSpeedUp));
    }

    [GameFact]
    public void AStandingMouseGoesOnWithItsSwipeAndARestingOneBeginsAnother()
    {
        Start();
        InputFeed.Touch(0, TouchPhase.Began, new(1200, 400));
        for (int step = 1; step <= 10; step++)
        {
            Play.Frames(2); // it stands still in every other frame
            InputFeed.Touch(0, TouchPhase.Moved, new(1200 - step * 16, 400));
        }
        Play.Frames();
        Assert.Equal(DriveCar.Path.左边, Car._currentPath);
        Play.Seconds(0.4f);
        for (int step = 1; step <= 10; step++)
        {
            InputFeed.Touch(0, TouchPhase.Moved, new(1040 + step * 16, 400));
            Play.Frames();
        }
        Assert.Equal(DriveCar.Path.中间, Car._currentPath);
    }

    [GameFact]
    public void AThumbThatRestsOnThePictureDoesntHinderTheOtherHand()
    {
        Start();
        InputFeed.Touch(0, TouchPhase.Began, new(60, 300));
        Play.Seconds(1);
        Fingers.Drag(new(900, 400), new(700, 400), finger: 1);
        Assert.Equal(DriveCar.Path.左边, Car._currentPath);
    }

    [GameTheory]
    [InlineData(2)]
    [InlineData(50)] // small children press and hold
    public void ATapBesideTheCarSteersThere(int frames)
    {
        Start();
        Fingers.Drag(new(1500, 500), new(1503, 500), frames);
        Assert.Equal(DriveCar.Path.右边, Car._currentPath);
        Fingers.Tap(300, 500);
        Assert.Equal(DriveCar.Path.中间, Car._currentPath);
    }

    [GameFact]
    public void ATouchedCarHopsAndStaysInItsLane()
    {
        Start();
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
        Fingers.Tap(12, Screen.Height - 12);
        Assert.Equal((true, DriveCar.Path.中间), (DataManager.Instance.isOpenPauseUI, Car._currentPath));
    }

    [GameFact]
    public void ATapDoesWhatATipAsksFor()
    {
        Start(knowsTips: false);
        var tips = TipManager.Instance;
        foreach (var tip in (SceneObject[])[tips._rightTip!, tips._leftTip!, tips._upTip!])
        {
            Play.Until(() => tip.ActiveInScene, tip.Name, 15);
            Fingers.Tap(960, 500);
            Assert.False(tip.ActiveInScene);
        }
    }

    [GameFact]
    public void ArrowKeysDoTheSame()
    {
        Start();
        Fingers.Press(Key.Right);
        Fingers.Press(Key.Up);
        Assert.Equal((DriveCar.Path.右边, true), (Car._currentPath, Car.isSpeedUp));
        Play.Seconds(4);
        Assert.False(Car.isSpeedUp);
        Assert.Equal(Car._speedBase, Car._controlSpeed, 0.01f);
    }

    [GameFact]
    public void EachTipWaitsForItsSwipeAndNeverComesAgain()
    {
        Start(knowsTips: false);
        var tips = TipManager.Instance;
        Play.Until(() => tips._rightTip!.ActiveInScene, "the first tip", 15);
        Fingers.Drag(new(900, 400), new(600, 400));
        Assert.Equal((0, true), (Time.Scale, tips.isOpenTip));
        Fingers.Drag(new(900, 400), new(1200, 400));
        Assert.Equal((1, false, DriveCar.Path.右边), (Time.Scale, tips.isOpenTip, Car._currentPath));
        Play.Until(() => tips._leftTip!.ActiveInScene, "the second tip", 15);
        Fingers.Drag(new(900, 400), new(600, 400));
        Play.Until(() => tips._upTip!.ActiveInScene, "the third tip", 15);
        Fingers.Drag(new(900, 300), new(900, 600));
        Assert.True(Car.isSpeedUp);
        Enter();
        Assert.True(TipManager.Instance is { isLeftFinish: true, isRightFinish: true, isUpFinish: true });
    }

    [GameFact]
    public void ATipThatNobodyFollowsIsShownByTheCarAndAskedAgainInTheNextRun()
    {
        Start(knowsTips: false);
        var tips = TipManager.Instance;
        Play.Until(() => tips.isOpenTip, "the first tip", 15);
        DataManager.Instance.OpenPause();
        Play.Seconds(30);
        Assert.Equal((false, true), (tips._rightTip!.ActiveInScene, tips.isOpenTip));
        DataManager.Instance.ContinueGame();
        Assert.True(tips._rightTip.ActiveInScene);
        Play.Until(() => !tips.isOpenTip, "the car goes on alone", 20);
        Assert.Equal((1, DriveCar.Path.右边), (Time.Scale, Car._currentPath));
        Enter();
        Assert.False(TipManager.Instance.isRightFinish);
    }

    [GameFact]
    public void AFingerThatLiesOnThePictureAnswersATip()
    {
        Start(knowsTips: false);
        InputFeed.Touch(0, TouchPhase.Began, new(900, 400));
        Play.Until(() => TipManager.Instance.isOpenTip, "the first tip", 15);
        Play.Seconds(2);
        Assert.True(TipManager.Instance.isOpenTip);
        Play.Seconds(1.5f);
        Assert.Equal((false, DriveCar.Path.右边), (TipManager.Instance.isOpenTip, Car._currentPath));
        InputFeed.Touch(0, TouchPhase.Ended, new(900, 400));
    }
}
