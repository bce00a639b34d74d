/*
 * Checks three cameras on bare scene objects, without loading the runner: one that glides, one
 * that keeps behind a hero of any orientation, and one that looks for a clear view. Each test
 * places a hero and a camera, lets time pass until the camera has settled, and compares its place
 * and direction through Near.
 */
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

/// <summary>Cameras that a scene may use instead of the runner's own.</summary>
public class FollowCameraTests
{
    readonly Transform hero = new SceneObject("Hero").Transform;

    [GameFact]
    public void OneGlidesBesideAThingAndTurnsAsAnotherDoes()
    {
        var pilot = new SceneObject("Pilot").Transform;
        var camera = new SceneObject("Camera").Add(new CameraMove { position = hero, follow = pilot, offset = new(0, 2, -4) }).Transform;
        hero.Position = new(30, 0, 0);
        pilot.Euler = new(0, 90, 0);
        Play.Seconds(0.2f);
        // Shortly after the hero's jump to 30 the camera must be on its way, neither still at the
        // start nor already there.
        Assert.InRange(camera.Position.X, 1, 29);
        Play.Seconds(6);
        // The hero's place plus the offset, (30, 0, 0) + (0, 2, -4). The pilot's quarter turn
        // changes the direction only and doesn't swing the offset round.
        Near(new(30, 2, -4), camera.Position);
        Near(Vector3.UnitX, camera.Forward);
    }

    /// <param name="roll">Where the hero's head points, in degrees from upright.</param>
    [GameTheory]
    [InlineData(0)]
    [InlineData(90)]
    [InlineData(180)]
    public void OneStaysBehindAHeroWhoseUpIsAnywhere(float roll)
    {
        hero.Euler = new(0, 0, roll);
        var camera = new SceneObject("Camera").Transform;
        camera.Position = new(0, 0, -10);
        camera.Object.Add(new NoGravityCamera { character = hero.Object });
        Play.Seconds(15);
        // Measured in the hero's own space, so one expected value serves for each roll: at 180
        // degrees the camera hangs below in the world.
        Near(new(0, 2, -4), hero.ToLocal(camera.Position));
        // It looks at a point two units ahead of the hero, not at the hero itself.
        Near(Vector3.Normalize(hero.ToWorld(new(0, 0, 2)) - camera.Position), camera.Forward);
    }

    [GameFact]
    public void OneRisesUntilNothingStandsBetween()
    {
        hero.Object.Tag = "Player";
        hero.Object.Add<BoxCollider>();
        var camera = new SceneObject("Camera").Transform;
        camera.Position = new(0, 0, -10);
        var view = camera.Object.Add(new SmoothLookFrame { followTarget = hero });
        Play.Seconds(2);
        // With a clear view the camera keeps its place. This is checked before the wall exists, so
        // the later move can only come from the wall.
        Near(new(0, 0, -10), camera.Position);
        var wall = new SceneObject("Wall").Transform;
        // Halfway between the hero at 0 and the camera at -10.
        wall.Position = new(0, 0, -5);
        wall.LocalScale = new(4, 4, 0.2f);
        wall.Object.Add<BoxCollider>();
        Play.Seconds(10);
        Assert.True(view.CheckWatchPoint(camera.Position), $"Nothing is seen from {camera.Position}");
        Near(Vector3.Normalize(hero.Position - camera.Position), camera.Forward);
    }

    /// <summary>
    /// Serves for places and for directions of length one; for the latter 0.1 is a little under six
    /// degrees.
    /// </summary>
    static void Near(Vector3 expected, Vector3 seen) => Assert.True(Vector3.Distance(expected, seen) < 0.1f, $"{seen} instead of {expected}");
}
