/*
 * Checks how scenes and interface elements fit screens of other shapes than the usual 16:9: nearly
 * square ones, wide ones and those with a notch or a camera hole. A test sets the shape with
 * Screen.Resize, nearly all with a height of 1000, so that the width divided by 1000 is the shape.
 * Components and rules notice the change in the following frames, so Play runs before the result
 * is read. Many tests end on the usual shape again, because sizes have to be derived from the
 * original ones and not from the last fitted ones.
 */
using Lumetto.CodingTools;
using Lumetto.Zorbly;
using Lumetto.Zorbly.Carvelo;
using Zorbly.Ui;

using static System.FormattableString;

namespace App.Tests.Ui;

public class AdapterTests
{
    /// <summary>Screens as wide as their design or wider keep the height, others the width.</summary>
    [GameTheory]
    [InlineData(ScreenAdapterType.Adapter16x9, 1920, 1080, 1, 5)]
    [InlineData(ScreenAdapterType.Adapter16x9, 1024, 768, 0, 6.6667f)]
    [InlineData(ScreenAdapterType.Adapter4x3, 1024, 768, 1, 5)]
    [InlineData(ScreenAdapterType.Adapter4x3, 768, 1024, 0, 8.8889f)]
    public void ScenesFitScreensThatTheyWerentDesignedFor(ScreenAdapterType design, float width, float height, float match, float size)
    {
        var thing = new SceneObject();
        var (scaler, view) = (thing.Add<CanvasScaler>(), thing.Add<Camera>());
        view.IsOrthographic = true;
        view.OrthographicSize = 5;
        var canvas = thing.Add<CanvasScreenAdapter>();
        var camera = thing.Add<CameraScreenAdapter>();
        canvas.ScreenAdapterType = camera.ScreenAdapterType = design;
        canvas.CheckScale(width, height);
        camera.CheckScale(width, height);
        // Where the width is kept, the camera's size grows by design shape / screen shape: 5 * (16
        // / 9) / (1024 / 768) = 6.6667, and for 4:3 on 768 by 1024, 5 * (4 / 3) / 0.75 = 8.8889.
        Assert.Equal((match, size), (scaler.Match, MathF.Round(view.OrthographicSize, 4)));
    }

    /// <summary>Nothing moves on usual screens; beyond, the further the wider or squarer they are.</summary>
    [GameTheory]
    [InlineData(1.2f, 0, 0, 1.1111f, 1.1111f, 0.4f)]
    [InlineData(1.6f, 0, 30, 1, 1, 0)]
    [InlineData(1.8f, 0, 50, 1, 1, 0)]
    [InlineData(2.1f, 35, 70, 1, 1, 0)]
    [InlineData(2.4f, 70, 70, 1.0909f, 1, 0)]
    public void ThingsFollowTheScreensShape(float shape, float besideNotch, float besideHole, float stretched, float higher, float moved)
    {
        Screen.Resize((int)(shape * 1000), 1000);
        var wall = new SceneObject("Wall").Transform;
        CommonUtility.ObjScaleAdapter(["Wall"]);
        float square = CommonUtility.GetMaxValueSquareAdapter(1, 4 / 3f);
        // The wall's stretch is compared only from a shape of 2 on; below that its scale must stay
        // 1, whatever the row says. On 2.4 it is 2.4 / 2.2 = 1.0909. The square factor is 4 / 3
        // divided by the shape, 1.3333 / 1.2 = 1.1111, and not below 1.
        Assert.Equal(
            (besideNotch, besideHole, shape < 2 ? 1 : stretched, higher, moved),
            (Round(CommonUtility.GetUIXIsIphoneX(0, false, 70, true)), Round(CommonUtility.GetUIXIsHWPad(0, false, 1.6f, 70)), Round(wall.LocalScale.X),
                Round(square), Round(CommonUtility.GetPositionXSquareAdapter(0, 1.5f, 1, true))));

        static float Round(float value) => MathF.Round(value, 4);
    }

    [GameFact]
    public void NearlySquareScreensSeeMoreAndAreForgottenAgain()
    {
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.FieldOfView = 60;
        eye.Add<AdaptiveSquare3DCamera>();
        var curtain = new SceneObject("Curtain");
        CommonUtility.AddObjdAapterSquare(curtain, 0, "y", 0, true);
        var seen = new List<(float, float)>();
        foreach (int width in (int[])[1778, 1250, 1100, 1778])
        {
            Screen.Resize(width, 1000);
            Play.Frames(2);
            seen.Add((MathF.Round(eye.FieldOfView, 2), MathF.Round(curtain.Transform.LocalScale.Y, 3)));
        }
        // The curtain grows by 4 / 3 divided by the shape: 1.3333 / 1.25 = 1.067 and 1.3333 / 1.1
        // = 1.212. The last resize brings back exactly 60 and 1, so nothing of the steps between
        // may add up.
        Assert.Equal([(60, 1), (64, 1.067f), (70.97f, 1.212f), (60, 1)], seen);
    }

    [GameFact]
    public void AnElementStaysClearOfTheCameraHoleOfEachScreen()
    {
        var button = (RectTransform)new SceneObject("Button", new SceneObject("Canvas").Add<Canvas>().Transform).Transform;
        CommonUtility.GetUIXIsHWPadSquare(button, false, 1.6f, 70);
        var seen = new List<float>();
        foreach (int width in (int[])[1800, 2300, 1500])
        {
            Screen.Resize(width, 1000);
            Play.Frames(2);
            seen.Add(MathF.Round(button.AnchoredPosition.X, 3));
        }
        // Each value is counted from the element's own place: after 50 comes 70, not 50 + 70 =
        // 120, and a squarer screen puts it back to 0.
        Assert.Equal([50, 70, 0], seen);
    }

    [GameFact]
    public void OneThatFailsKeepsNobodyFromHearingOfTheScreen()
    {
        Action fail = static () => throw new InvalidOperationException("on purpose");
        string heard = "";
        ScreenChanged.Ins.OnValueChanged += fail + (() => heard += "size ");
        // A plain call of a combined delegate stops at the first exception, so these listeners
        // hear something only if each one is called by itself. The failing one stands first for
        // that reason.
        Screen.Changed += fail + Hear;
        foreach (int width in (int[])[2000, 1500])
        {
            Screen.Resize(width, 1000);
            Play.Seconds(0.2f);
        }
        // The event is static and would keep the listeners beyond this test. Removal works with a
        // newly combined delegate, because delegates are compared by target and method.
        Screen.Changed -= fail + Hear;
        Assert.Equal("shape size shape size ", heard);

        void Hear() => heard += "shape ";
    }

    [GameFact]
    public void RulesFitAnySceneToWideScreensAndBack()
    {
        var manager = new SceneObject("Manager") { Active = false }.Add<Adaptive3DCameraManage>();
        manager.Rules.Add(new() { Scene = "Home", Path = "Ground", Kind = ScreenRuleKind.WideScale });
        manager.Rules.Add(new() { Scene = "Home", Path = "Tree", Kind = ScreenRuleKind.WideMove, Move = 0.4f, IsLeft = false });
        manager.Object.Active = true;
        manager.Object.Keep();
        // Added after the manager has woken, so rules have to be read when a scene comes and not
        // only once at the start.
        manager.Rules.Add(new() { Scene = "Home", Path = "Tree", Kind = ScreenRuleKind.Copy });
        Scenes.Build.Add(SceneSource.InCode("Home", static () =>
        {
            _ = new SceneObject("Ground");
            _ = new SceneObject("Tree");
        }));
        Scenes.Build.Add(SceneSource.InCode("Beside", static () => { }));
        Scenes.Load(0);
        Play.Frames(2);
        // A second scene beside Home must not apply Home's rules again to things that are fitted
        // already.
        Scenes.Load("Beside", SceneMode.Additive);
        var seen = new List<(float, float)>();
        foreach (int width in (int[])[1778, 2400, 2000, 2400])
        {
            Screen.Resize(width, 1000);
            Play.Frames(2);
            seen.Add((MathF.Round(SceneObject.Find("Ground")!.Transform.LocalScale.X, 3), MathF.Round(SceneObject.Find("Tree")!.Transform.LocalPosition.X, 3)));
        }
        Assert.Equal([(1, 0), (1.091f, 0.4f), (1, 0), (1.091f, 0.4f)], seen);
        // The copy rule has left one child, though there were four resizes and another scene came.
        Assert.Equal(1, SceneObject.Find("Tree")!.Transform.ChildCount);
    }

    /// <summary>Unless it is given another size before its first frame.</summary>
    [GameTheory]
    [InlineData(2400, "1.09 x 1.00, 55", "2.18 x 2.00")]
    [InlineData(1100, "1.00 x 1.21, 71", "2.00 x 2.42")]
    public void TheCopyOfAFittedThingIsFittedOnce(int width, string expected, string expectedOfBig)
    {
        Screen.Resize(width, 1000);
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.FieldOfView = 60;
        eye.Add<Lumetto.Carvelo.Adaptive3DCamera>();
        eye.Add<AdaptiveSquare3DCamera>();
        var curtain = new SceneObject("Curtain");
        curtain.Add<ObjAdaptive>();
        CommonUtility.AddObjdAapterSquare(curtain, 0, "y", 0, true);
        Play.Frames(2);
        Transform second = curtain.Copy().Transform, big = curtain.Copy().Transform;
        var secondEye = eye.Object.Copy().Get<Camera>()!;
        // Set before the copy's first frame, this counts as its own size and is fitted from there:
        // 2 * 1.09 = 2.18, or 2 * 1.21 = 2.42 on the square screen. The other copy brings its
        // fitted scale along and must not be fitted twice, which would give 1.09 * 1.09 = 1.19.
        big.LocalScale = new(2);
        Play.Frames(2);
        Assert.Equal((expected, expectedOfBig), (Invariant($"{Shape(second)}, {secondEye.FieldOfView:0}"), Shape(big)));
        Screen.Resize(1780, 1000);
        Play.Frames(2);
        // The copies also know the size from before the fitting, so the usual screen gives back 1
        // and 60, and 2 for the big one.
        Assert.Equal(("1.00 x 1.00, 60", "2.00 x 2.00"), (Invariant($"{Shape(second)}, {secondEye.FieldOfView:0}"), Shape(big)));

        static string Shape(Transform thing) => Invariant($"{thing.LocalScale.X:0.00} x {thing.LocalScale.Y:0.00}");
    }

    [GameFact]
    public void AnElementIsLaidOutBesideTheNotchAndKeepsItsNeighbours()
    {
        Screen.Resize(2400, 1000);
        var bar = (RectTransform)new SceneObject("Bar", new SceneObject("Canvas").Add<Canvas>().Transform).Transform;
        bar.Stretch(new(0, 0.9f), Vector2.One, 0);
        _ = new SceneObject("Before", bar);
        var button = (RectTransform)new SceneObject("Button", bar).Transform;
        var after = (RectTransform)new SceneObject("After", bar).Transform;
        button.Place(new(1, 0.5f), new(-40, 0), new(80));
        after.Place(new(0, 0.5f), new(40, 0), new(80));
        float wide = button.Position.X;
        // Nothing to lay out is allowed and must not disturb the calls that follow.
        UIScreenBoundaryControl.Instance.SetUIScreenBoundary(null);
        UIScreenBoundaryControl.Instance.SetUIScreenBoundary(button);
        Play.Seconds(0.2f);
        UIScreenBoundaryControl.Instance.SetUIScreenBoundary(after); // while the first is still held
        Play.Seconds(1);
        // Both move inwards by 0.2 * 1000 = 200, the button to the left and the other to the
        // right. They lie mirrored at the two edges, so the second one's old place is the screen's
        // width minus the button's.
        Assert.Equal(wide - 0.2f * Screen.Height, button.Position.X, 0.1f);
        Assert.Equal(Screen.Width - wide + 0.2f * Screen.Height, after.Position.X, 0.1f);
        // Whatever holds an element meanwhile must be gone, and the button must be back between
        // its neighbours, since order decides what is drawn on top.
        Assert.Equal((3, 1), (bar.ChildCount, button.Index));
    }

    [GameFact]
    public void WhatIsMissingOrHasNoRectangleIsLeftAlone()
    {
        Screen.Resize(2400, 1000);
        var plain = new SceneObject("Plain").Transform;
        // The screen is wide enough for elements to be moved, so standing still shows that null
        // and a transform without a rectangle are passed over. The one component left is the
        // transform itself.
        foreach (var thing in (Transform?[])[null, plain])
        {
            CommonUtility.GetUIXIsIphoneX(thing, isRight: true, moveX: 70, isLerp: false);
            CommonUtility.GetUIXIsHWPad(thing, isRight: true, defaultProportion: 1.6f, moveX: 70, moveMinX: 30);
            CommonUtility.GetUIXIsHWPadSquare(thing, isRight: true, defaultProportion: 1.6f, moveX: 70);
            CommonUtility.SetUICameraAdapter(thing?.Object);
        }
        CommonUtility.AddTweenAdapterSquare(null, null, 0);
        Play.Frames(2);
        Assert.Equal((Vector3.Zero, 1, 60), (plain.Position, plain.Object.Components.Count, CommonUtility.AddFieldOfViewTweenAdapterSquare(null, 60, static () => { }, 0)));
    }

    /// <summary>Each shape has rules of its own, for the same things. From one to any other they are as if they had begun there.</summary>
    [GameTheory, InlineData(1780), InlineData(1100), InlineData(2400)]
    public void FromSquareToWideAndBackThingsKeepTheirShape(int first)
    {
        Screen.Resize(first, 1000);
        var curtain = new SceneObject("Curtain");
        curtain.Add<ObjAdaptive>();
        CommonUtility.AddObjdAapterSquare(curtain, 0, "y", 0, true);
        var eye = new SceneObject("Eye").Add<Camera>();
        eye.FieldOfView = 60;
        eye.Add<Lumetto.Carvelo.Adaptive3DCamera>();
        eye.Add<AdaptiveSquare3DCamera>();
        Play.Frames(2);
        var seen = new List<string>();
        // The order covers all six changes between usual, square and wide. Whichever shape the
        // things began with, each result must be the same, so a start on a fitted screen must not
        // be taken for the original size.
        foreach (int width in (int[])[1780, 1100, 2400, 1100, 1780, 2400, 1780])
        {
            Screen.Resize(width, 1000);
            Play.Frames(2);
            seen.Add(FormattableString.Invariant($"{curtain.Transform.LocalScale.X:0.00} x {curtain.Transform.LocalScale.Y:0.00}, {eye.FieldOfView:0}"));
        }
        // Wide screens stretch X by 2.4 / 2.2 = 1.09, square ones Y by 1.3333 / 1.1 = 1.21. Two
        // components share the scale and two the field of view, so the one whose shape has gone
        // must take back its part and leave the other's.
        const string Usual = "1.00 x 1.00, 60", Square = "1.00 x 1.21, 71", Wide = "1.09 x 1.00, 55";
        Assert.Equal([Usual, Square, Wide, Square, Usual, Wide, Usual], seen);
    }
}
