using Lumetto.AgriculturalVehicle;
using Lumetto.AgriculturalVehicle.Town;

namespace App.Tests.Games.Runner;

public class PathToolTests
{
    [GameFact]
    public void GapsAreFilledAndThePointsStandInTheOrderOfTheWay()
    {
        var tool = new SceneObject("Path").Add<PathPoint>();
        foreach (float x in (float[])[9, 0, 3]) new SceneObject("Point", tool.Transform).Transform.LocalPosition = new(x, 0, 0);
        tool._startPoint = tool.Transform[1];
        tool._startPoint.Euler = new(0, 170, 90); // lies on its side, and faces elsewhere
        tool.Sort();
        tool._startPoint = tool._points[0];
        tool.Repair();
        Assert.Equal([0, 1.5f, 3, 4.5f, 6, 7.5f, 9], tool.Transform.Children.Select(static point => point.LocalPosition.X));
        Assert.True(Vector3.Distance(Vector3.Normalize(tool.Transform[0].Up + tool.Transform[2].Up), tool.Transform[1].Up) < 0.01f);
        Assert.Equal(["0", "1", "2", "3", "4", "5", "6"], tool._points.Select(static point => point.Object.Name));
    }

    [GameFact]
    public void ARoadsMeshGivesAPointForEachPlaceThatItsTextureChooses()
    {
        var road = new SceneObject("Road");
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
        tool.CreatePoint();
        Assert.Equal([new(0, 0, 0), new(0, 0, 4)], tool._pointList.Select(static point => point.Position));
        Assert.Equal(2, road.Transform.Children.Count());
    }

    [GameTheory]
    [InlineData(0.2f, 0)]
    [InlineData(0.21f, 1)]
    [InlineData(0.66f, 2)]
    public void AGearSuitsTheSpeed(float speed, int gear) =>
        Assert.Equal(gear, new SpeedControl { _speed = speed }.GetNowSpeedClutch());
}
