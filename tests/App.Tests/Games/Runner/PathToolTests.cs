/*
 * Tries out the tools that lay and follow paths, and the choice of a gear, on small hand-made
 * objects. One tool sorts points and fills gaps, another draws points from a road's mesh, and a
 * mover drives along lanes made of such points. The numbers are small enough to work out each
 * expected place by hand.
 */
using Lumetto.AgriculturalVehicle;
using Lumetto.AgriculturalVehicle.Town;
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

public class PathToolTests
{
    [GameFact]
    public void GapsAreFilledAndThePointsStandInTheOrderOfTheWay()
    {
        var tool = new SceneObject("Path").Add<PathPoint>();
        // The children are out of order on purpose; the start, at 0, is the second of them.
        foreach (float x in (float[])[9, 0, 3]) new SceneObject("Point", tool.Transform).Transform.LocalPosition = new(x, 0, 0);
        tool._startPoint = tool.Transform[1];
        tool._startPoint.Euler = new(0, 170, 90); // lies on its side, and faces elsewhere
        tool.Sort();
        // Repair is given the first point of the sorted list as its start, so Sort has to come
        // before it.
        tool._startPoint = tool._points[0];
        tool.Repair();
        // Steps end up 1.5 long: the gap from 0 to 3 gets one new point, the gap from 3 to 9 gets
        // three.
        Assert.Equal([0, 1.5f, 3, 4.5f, 6, 7.5f, 9], tool.Transform.Children.Select(static point => point.LocalPosition.X));
        // A new point's up lies midway between its neighbours', here between a start lying on its
        // side and the next point.
        Assert.True(Vector3.Distance(Vector3.Normalize(tool.Transform[0].Up + tool.Transform[2].Up), tool.Transform[1].Up) < 0.01f);
        Assert.Equal(["0", "1", "2", "3", "4", "5", "6"], tool._points.Select(static point => point.Object.Name));
    }

    [GameFact]
    public void ARoadsMeshGivesAPointForEachPlaceThatItsTextureChooses()
    {
        var road = new SceneObject("Road");
        // The first two corners share a place and must give one point. The last has 1 as its first
        // texture coordinate, outside the scope, which begins at 0.4 and is 0.2 wide, so it gives
        // none.
        road.Add<MeshRenderer>().Mesh = new()
        {
            Positions = [new(0, 0, 0), new(0, 0, 0), new(0, 0, 4), new(5, 0, 4)],
            Normals = [.. Enumerable.Repeat(Vector3.UnitY, 4)],
            Uvs = [new(0.5f, 0), new(0.5f, 1), new(0.5f, 1), new(1, 1)],
            Triangles = [0, 2, 3],
        };
        var tool = road.Add<MeshToPoint>();
        tool._scope = [new(0.4f, 0, 0.2f, 1)];
        tool.CreatePoint();
        // A second call must replace the first call's points; otherwise the road would have four
        // children.
        tool.CreatePoint();
        Assert.Equal([new(0, 0, 0), new(0, 0, 4)], tool._pointList.Select(static point => point.Position));
        Assert.Equal(2, road.Transform.Children.Count());
    }

    [GameFact]
    public void KeysChangeBetweenThreeLanes()
    {
        var road = new Node { speed = 0.1f, parent1 = Lane(-1), parent2 = Lane(0), parent3 = Lane(1) };
        var car = new SceneObject("Car").Add(new TestMove { speed = 100, _pathList = [road] });
        Play.Seconds(1);
        float driven = car.Transform.Position.Z;
        var lanes = new List<float>();
        foreach (var key in (Key[])[Key.W, Key.W, Key.W, Key.Q])
        {
            Fingers.Press(key);
            Play.Frames(2);
            lanes.Add(car.Transform.Position.X);
        }
        // The car begins in the first lane, at -1. W takes it to 0 and then 1, a third W finds no
        // further lane, and Q brings it back to 0.
        Assert.Equal([0, 1, 1, 0], lanes);
        Assert.True(driven > 0 && car.Transform.Position.Z > driven);

        static Transform Lane(float x)
        {
            var lane = new SceneObject("Lane").Transform;
            // Both points of a lane share their X, so the car's X alone tells the lane while Z
            // tells how far it has driven.
            foreach (float z in (float[])[0, 50]) new SceneObject("Point", lane).Transform.Position = new(x, 0, z);
            return lane;
        }
    }

    /// <summary>
    /// A speed of exactly 0.2 still belongs to the lowest gear; 0.21 is already in the next.
    /// </summary>
    [GameTheory]
    [InlineData(0.2f, 0)]
    [InlineData(0.21f, 1)]
    [InlineData(0.66f, 2)]
    public void AGearSuitsTheSpeed(float speed, int gear) =>
        Assert.Equal(gear, new SpeedControl { _speed = speed }.GetNowSpeedClutch());
}
