/*
 * Checks small motion helpers and the mathematics beside them: a pulse of the scale, a curved
 * flight, listeners on animation clips, signed angles, points in a picture and Bezier curves. The
 * first three need game time to pass and look at callbacks as well as at the result. The others
 * compare calculated values directly.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace App.Tests.Animation;

public class MotionTests
{
    [GameFact]
    public void OnePulseAtATimeAlsoWhileTheGameStandsStill()
    {
        var button = new SceneObject("Button");
        button.Transform.LocalScale = new(2);
        int pulses = 0;
        Time.Scale = 0;
        button.PlayScale(() => pulses++);
        // A second pulse during the first is ignored together with its callback, otherwise pulses
        // would be 11.
        button.PlayScale(() => pulses += 10);
        Play.Seconds(0.12f);
        // The peak is a quarter above the object's own scale: 2 * 1.25 = 2.5.
        Assert.Equal(2.5f, button.Transform.LocalScale.X, 0.05f);
        Play.Seconds(0.2f);
        Assert.Equal((1, new Vector3(2)), (pulses, button.Transform.LocalScale));
    }

    [GameFact]
    public void AFlightBulgesAndItsEndMaySendTheObjectOn()
    {
        var thing = new SceneObject("Bone");
        int ends = 0;
        CurveMover.Move(thing, new(10, 0, 0), onComplete: () =>
        {
            ends++;
            // The flight has to be over before its callback runs, or this new one would be refused
            // like the one to -50 below.
            CurveMover.Move(thing, new(10, 10, 0), onComplete: () => ends++);
        });
        CurveMover.Move(thing, new(-50, 0, 0), onComplete: () => ends += 100);
        Play.Seconds(0.5f);
        // Half of 10 is 5, and the bulge there is a quarter of the distance, 2.5.
        Assert.True(Vector3.Distance(new(5, 2.5f, 0), thing.Transform.Position) < 0.01f);
        Play.Seconds(0.6f);
        Assert.Equal(1, ends);
        Play.Seconds(1);
        // Straight up there is no side to bulge to.
        Assert.Equal((2, new Vector3(10, 10, 0)), (ends, thing.Transform.Position));
        // The mover takes itself off the object after the last flight.
        Assert.Null(thing.Get<CurveMover>());
    }

    [GameFact]
    public void TheEndOfOneListenerLeavesOthersTheirEvents()
    {
        var own = new ClipEvent { Method = "Authored", Time = 0.1f };
        // Both animators share this clip, so an event one of them adds to it also reaches the
        // other.
        var clip = new AnimationClip { Name = "hop", Length = 0.5f, IsLooping = true, Events = [own] };
        var controller = new RuntimeAnimatorController { Layers = [new() { States = [new() { Name = "hop", Clip = clip }] }] };
        var (first, second) = (MakeAnimator(), MakeAnimator());
        int firstCalls = 0;
        string heard = "";
        first.AddAnimationEndEvent("hop", () => firstCalls++, times: 2);
        second.AddAnimationEvent("hop", 0.2f, text => heard += text, "a");
        // The loop ends at 0.5, 1, 1.5 and 2 s, but the first listener is limited to two calls.
        // The second hears its event at 0.2, 0.7, 1.2 and 1.7 s, also after the first has gone.
        Play.Seconds(2.1f);
        Assert.Equal((2, "aaaa"), (firstCalls, heard));
        Assert.Null(first.Get<AnimationEventListener>());
        second.Object.DestroyNow();
        // With both listeners gone the clip holds its authored event and nothing they added.
        Assert.Equal([own], clip.Events);

        Animator MakeAnimator()
        {
            var animator = new SceneObject("Animal").Add<Animator>();
            animator.Controller = controller;
            return animator;
        }
    }

    /// <summary>
    /// The angle runs from the X axis and takes its sign from the given axis: turning the axis over
    /// turns 90 into -90. Length doesn't matter, an exactly opposite vector gives -180, and a zero
    /// vector gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0, 1, 90)]
    [InlineData(0, 1, 0, -1, -90)]
    [InlineData(-1, 0, 0, 1, -180)]
    [InlineData(5, 0, 0, 1, 0)]
    [InlineData(0, 0, 0, 1, 0)]
    public void AnglesHaveASide(float x, float y, float z, float axis, float degrees) =>
        Assert.Equal(degrees, VectorMathTools.GetVectorAngle(Vector3.UnitX, new(x, y, z), new(0, 0, axis)), 3);

    [GameFact]
    public void APointOfTheScreenIsFoundInATurnedPicture()
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        var picture = new SceneObject("Picture", canvas.Transform).Add<Image>().Box;
        picture.Place(default, new(200, 100), new(100, 50));
        Assert.Equal([new(150, 75), new(150, 125), new(250, 125), new(250, 75)], UIMathTools.GetUIPoints(picture, null));
        // The left edge is at 150 and the width 100, so 140 lies at -0.1; points outside aren't
        // clamped.
        Assert.Equal(new(-0.1f, 0), UIMathTools.ScreenPositionToUV(new(140, 75), picture.Object, null));
        picture.LocalEuler = new(0, 0, 90);
        // A quarter turn takes the upper right corner from (50, 25) off the middle to (-25, 50),
        // which is (175, 150) on the screen.
        var uv = UIMathTools.ScreenPositionToUV(new(175, 150), picture.Object, null);
        Assert.True(Vector2.Distance(Vector2.One, uv) < 1e-4f);
    }

    [Fact]
    public void CurvesOfAnyDegree()
    {
        // Working space for the calculation, which may be longer than the curve has points.
        var room = new Vector3[3];
        Assert.Equal(new(1.25f, 1, 0), Bezier.GetPoint(0.5f, [default, new(1, 2, 0), new(3, 0, 0)], room));
        var samples = new Vector3[4];
        Bezier.DrawCurve([default, new(4, 0, 0)], samples, room);
        // Four samples step by a quarter of the way, so the end at 4 isn't among them.
        Assert.Equal([0, 1, 2, 3], samples.Select(static point => point.X));
    }
}
