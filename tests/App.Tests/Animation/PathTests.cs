/*
 * Checks ways through space: the positions on a CurvePath, the animator that moves an object along
 * one, and a ribbon mesh drawn along points. Path builds a way of two legs at a right angle, which
 * the first tests share. The animator tests record its events over some seconds and compare them
 * with the mode. The ribbon test counts the triangles shown for a given share of the line.
 */
using Lumetto.PathCreator;

namespace App.Tests.Animation;

public class PathTests
{
    static CurvePath Path()
    {
        var path = new SceneObject("Path").Add<CurvePath>();
        // Three points make two legs, and the three lists below need an entry for each leg. Each
        // leg takes half of the range from 0 to 1, whatever its length.
        path.points = [default, new(10, 0, 0), new(10, 10, 0)];
        path.isBezier = [false, false];
        path.startControlPoints = [default, default];
        path.endControlPoints = [default, default];
        return path;
    }

    [GameFact]
    public void WaysAreStraightOrBentTowardsTheirPoints()
    {
        var path = Path();
        // 0.25 is the middle of the first leg and 0.75 that of the second; past 1 the answer is
        // the zero vector.
        Assert.Equal([new(5, 0, 0), new(10, 0, 0), new(10, 5, 0), new(10, 10, 0), default],
            ((float[])[0.25f, 0.5f, 0.75f, 1, 1.01f]).Select(path.GetPosition));
        path.isBezier[1] = true;
        path.startControlPoints[1] = path.endControlPoints[1] = new(18, 5, 0);
        // Both control points are at x = 18, so the middle of the cubic curve is 10/8 + 6 * 18/8 +
        // 10/8 = 16.
        Assert.Equal(new(16, 5, 0), path.GetPosition(0.75f));

        path.InsertPoint(1);
        Assert.Equal((4, 3, 3), (path.PointCount, path.PathCount, path.isBezier.Count));
        path.DeletePoint(3);
        path.DeletePoint(0);
        // The old middle point and the inserted one are left, and the way between them stays at
        // (10, 0, 0).
        Assert.Equal(new(10, 0, 0), path.GetPosition(0.3f));
        Assert.Throws<ArgumentOutOfRangeException>(() => path.DeletePoint(7));
    }

    /// <summary>Where it is after 1.5 s, and what it has told by then.</summary>
    [GameTheory]
    [InlineData(CurvePathAnimator.AnimateMode.once, 10, 10, "start finish")]
    [InlineData(CurvePathAnimator.AnimateMode.loop, 10, 0, "start loop")]
    [InlineData(CurvePathAnimator.AnimateMode.pingPong, 10, 0, "start turn")]
    [InlineData(CurvePathAnimator.AnimateMode.reverse, 0, 0, "finish")]
    public void TheWayGoesOnAsItsModeSays(CurvePathAnimator.AnimateMode mode, float x, float y, string told)
    {
        var path = Path();
        path.Object.Active = false; // a way may be begun before it is shown
        var walker = path.Add<CurvePathAnimator>();
        walker.animateObject = new SceneObject("Walker").Transform;
        walker.animateMode = mode;
        List<string> heard = [];
        walker.AnimationStartedEvent += () => heard.Add("start");
        walker.AnimationFinishedEvent += () => heard.Add("finish");
        walker.AnimationLoopedEvent += () => heard.Add("loop");
        walker.AnimationPingPongEvent += () => heard.Add("turn");
        walker.Play();
        path.Object.Active = true;
        // The way takes one second. After 1.5 s a loop is halfway through its second round and a
        // ping-pong halfway back, both at the corner; once and reverse have stopped at their ends.
        Play.Seconds(1.5f);
        Assert.True(Vector3.Distance(new(x, y, 0), walker.animateObject.Position) < 0.8f, $"it is at {walker.animateObject.Position}");
        Assert.Equal(told, string.Join(' ', heard));
    }

    [GameTheory]
    [InlineData(CurvePathAnimator.AnimateMode.loop, true), InlineData(CurvePathAnimator.AnimateMode.loop, false)]
    [InlineData(CurvePathAnimator.AnimateMode.pingPong, true), InlineData(CurvePathAnimator.AnimateMode.pingPong, false)]
    public void EachEndIsToldOnceThoughAListenerFailsOrTurnsRound(CurvePathAnimator.AnimateMode mode, bool fails)
    {
        using var log = new LogRecorder();
        var walker = Path().Add<CurvePathAnimator>();
        (walker.animateObject, walker.animateMode) = (new SceneObject("Walker").Transform, mode);
        int calls = 0;
        walker.AnimationLoopedEvent += Hear;
        walker.AnimationPingPongEvent += Hear;
        walker.Play();
        Play.Seconds(3.5f);
        // Ends come at 1, 2 and 3 s. An exception or a change of direction inside the listener
        // must neither repeat an end nor stop the walker.
        Assert.Equal(3, calls);

        void Hear()
        {
            calls++;
            if (fails) throw new InvalidOperationException();
            walker.Reverse();
        }
    }

    [GameFact]
    public void ARibbonIsDrawnAlongItsPoints()
    {
        using var log = new LogRecorder();
        var line = new SceneObject("Line").Add<VXTK.Tools.LineRenderer>();
        line.InitWithRespectToXYPlane();
        // Without points the drawing reports an error and goes no further, so the same line can be
        // set up properly afterwards.
        Assert.Equal("Path points missing!", Assert.Single(log.Errors));
        line.pathPoints = [new SceneObject().Transform, new SceneObject { Transform = { Position = new(10, 0, 0) } }.Transform];
        line.InitWithRespectToXYPlane();
        var mesh = line.Get<MeshRenderer>()!.Mesh!;
        // Eleven pairs of points bound ten pieces, but no triangle is shown before DisplayLine is
        // called.
        Assert.Equal((22, 0), (mesh.Positions.Length, mesh.Triangles.Length));
        // Neighbours 10 and 11 are one pair across the ribbon, so their distance is its width.
        Assert.Equal(1, Vector3.Distance(mesh.Positions[10], mesh.Positions[11]), 0.001f);
        int[] shown = [.. ((float[])[0.5f, 0.02f, 0.01f, 1.5f, -1]).Select(share =>
        {
            line.DisplayLine(share);
            return mesh.Triangles.Length;
        })];
        // The full line has 60 indices, and parts are shown in whole triangles: 0.02 of it is 1.2
        // and shows one, 0.01 is 0.6 and shows none. Shares outside 0 to 1 act like the nearest
        // end.
        Assert.Equal([30, 3, 0, 60, 0], shown);
    }
}
