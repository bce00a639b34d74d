/*
 * Builds the swipe tips, the countdown, the pause, the choice at the end and the charging window.
 * All hang on the screen, start inactive and are handed to the component that holds them: the
 * manager, TipManager or PowerManager. BuildWindows therefore runs after BuildScreen. Shade, Loop,
 * Breathe and Answer are the shared pieces for covers, endless motion and buttons.
 */
using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

// Tips, the countdown, the pause and the windows that ask something.
sealed partial class RunnerScene
{
    void BuildWindows()
    {
        manager.Object.Add(new TipManager
        {
            _rightTip = SwipeTip("RightTip", new(1, 0), "runner_right"),
            _leftTip = SwipeTip("LeftTip", new(-1, 0), "runner_left"),
            _upTip = SwipeTip("UpTip", new(0, 1), "runner_up"),
        });

        manager._timeCount = Countdown();
        manager.Handle = new("Handle", screen);
        BuildCharging();

        var pause = Shade("Pause", screen);
        var play = Picture("Play", pause.Transform, new(0.5f), new(60, 0), 440);
        var home = Picture("Home", pause.Transform, new(0.5f), new(-380, 0), 200);
        Answer(play, nameof(DataManager.ContinueGame));
        // Home calls PauseGame here and in the final window alike, so a change to that method
        // touches both.
        Answer(home, nameof(DataManager.PauseGame));
        Breathe(play.Object, 1.12f);
        Breathe(home.Object, 1.04f);
        pause.Active = false;
        manager._pauseGameMask = pause;

        var end = new SceneObject("Final", screen);
        ((RectTransform)end.Transform).Fill();
        var again = Picture("PlayRunner", end.Transform, new(0.86f, 0.17f), default, 130);
        again.Object.Name = "ReFlash";
        again.Object.Add<Button>();
        Answer(Picture("Home", end.Transform, new(0.12f, 0.17f), default, 250), nameof(DataManager.PauseGame));
        end.Add<Hint>().Line = RoadSounds.Again;
        end.Get<Hint>()!.After = 12;
        end.Get<Hint>()!.Every = 12;
        end.Active = false;
        manager._finalChoosePenal = end;
        // TestUpAndDown was put on the screen's object by BuildScreen; without it this line fails.
        screen.Object.Get<TestUpAndDown>()!.reflashUI = again.Transform;
    }

    /// <summary>A hand that makes the swipe again and again, with arrows over the driver's head or beside him.</summary>
    SceneObject SwipeTip(string name, Vector2 way, string line)
    {
        var tip = new SceneObject(name, screen);
        ((RectTransform)tip.Transform).Fill();
        // A sideways hand starts 260 behind the middle and moves 520 along the way: for a swipe to
        // the right from (-260, -130) to (260, -130). The upward hand stays beside the driver and
        // goes from (330, -360) to (330, 160).
        var (arrows, start) = way.Y == 0 ? (new Vector2(0, 215), way * -260 + new Vector2(0, -130)) : (new(300, 60), new(330, -360));
        for (int i = 0; i < 3; i++)
        {
            // The three arrows stand at -170, 0 and 170 along the way. Each pulses 0.15 seconds
            // after the one before, so the pulse runs in the direction of the swipe.
            var arrow = Picture("Arrow", tip.Transform, new(0.5f), way * (i * 170 - 170) + arrows, 170);
            arrow.TakesPointers = false;
            // The picture is turned from pointing right: 0 degrees for right, 90 for up, 180 for
            // left.
            arrow.Transform.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
            Loop(arrow.Object, new()
            {
                Kind = TweenKind.Scale, End = new(1.25f), Seconds = 0.35f, Delay = i * 0.15f, IsYoyo = true, IsInRealTime = true,
            });
        }
        var hand = Picture("Hand", tip.Transform, new(0.5f), start, 300);
        hand.TakesPointers = false;
        Loop(hand.Object, new()
        {
            Kind = TweenKind.Move, End = new(way * 520, 0), IsRelative = true, Seconds = 0.9f, Delay = 0.25f,
            Ease = Ease.InOutCubic, IsInRealTime = true,
        });
        tip.Add<Hint>().Line = line;
        tip.Active = false;
        return tip;
    }

    /// <summary>
    /// Runs in real time, so the pictures keep moving while the game's time stands still in the
    /// pause.
    /// </summary>
    static void Breathe(SceneObject thing, float size) =>
        Loop(thing, new() { Kind = TweenKind.Scale, End = new(size), Seconds = 0.7f, IsYoyo = true, Ease = Ease.InOutSine, IsInRealTime = true });

    static void Loop(SceneObject thing, TweenStep step)
    {
        // Replaces whatever the caller set: -1 repeats without end.
        step.Times = -1;
        thing.Add(new TweenAnimation { PlaysAtStart = true, Steps = [step] });
    }

    /// <summary>Three, two, one: the sound counts along, and the car starts with the last beat.</summary>
    SceneObject Countdown()
    {
        var count = new SceneObject("Countdown", screen);
        for (int number = 3; number > 0; number--)
        {
            var digit = Picture("Number" + number, count.Transform, new(0.5f), new(0, 270), 380);
            digit.TakesPointers = false;
            // At scale zero the digit cannot be seen, though its object is active within the
            // countdown.
            digit.Transform.LocalScale = default;
            // Three comes at 1.5, two at 2.5 and one at 3.5, so the digits stay one apart.
            digit.Object.Add<CountdownDigit>().At = 4.5f - number;
        }
        count.Active = false;
        return count;
    }

    void BuildCharging()
    {
        // The search includes inactive objects, but BuildMeter must have added the PowerManager,
        // or the last line here fails.
        var power = SceneObjectOf<PowerManager>(screen);
        var window = new SceneObject("Charging", screen);
        ((RectTransform)window.Transform).Fill();
        // The cover goes when the child charges: power is seen in full light.
        Picture("Battery", Shade("Body", window.Transform).Transform, new(0.5f), new(0, 250), 200).TakesPointers = false;
        var charge = Picture("Charge", window.Transform, new(0.5f), new(0, -90), 400);
        charge.Object.Name = "看广告充电";
        charge.Object.Add<Button>();
        // Its place is told by the code; it hangs at the side of the big button.
        var later = Picture("Later", window.Transform, new(0.6f, 0.32f), default, 150);
        later.Object.Name = "Cancle";
        later.Object.Add<Button>();
        // On the button, so that both go together.
        var hand = Picture("Hand", charge.Transform, new(0.5f), new(40, -240), 260);
        hand.TakesPointers = false;
        Loop(hand.Object, new() { Kind = TweenKind.Move, End = new(0, 60, 0), IsRelative = true, Seconds = 0.4f, IsYoyo = true });
        window.Add<Hint>().Line = "runner_charge";
        window.Active = false;
        power._resurrectionAnim = window;
    }

    /// <summary>A cover over everything, which holds fingers up.</summary>
    static SceneObject Shade(string name, Transform below)
    {
        var shade = new SceneObject(name, below).Add(new Image { Color = Color.Hex(0x3a2a6b, 0.45f) });
        // The negative margin carries the cover 200 past its parent's edges, so no bare rim shows.
        shade.Box.Fill(-200);
        return shade.Object;
    }

    /// <summary>
    /// Adds the button itself, so call it once for a picture. The method is found by name on the
    /// manager; pass nameof, so that a renaming is caught by the compiler.
    /// </summary>
    void Answer(Image picture, string method) => picture.Object.Add<Button>().Clicked.Calls.Add(new() { Target = manager, Method = method });

    static T SceneObjectOf<T>(Transform below) where T : Component => below.Object.GetInChildren<T>(includeInactive: true)!;
}
