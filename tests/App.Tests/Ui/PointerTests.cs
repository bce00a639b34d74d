/*
 * Checks what lies under the finger: colliders in the world and widgets on a canvas, from front to
 * back. The tests build a camera and things in its line of sight, press the middle of the screen
 * and then ask the raycast helpers.
 */
using Lumetto.Yiro;

namespace App.Tests.Core;

public class PointerTests
{
    static BoxCollider Wall(string name, float z)
    {
        var wall = new SceneObject(name);
        wall.Transform.Position = new(0, 0, z);
        return wall.Add<BoxCollider>();
    }

    /// <summary>
    /// The frame after the touch lets the input reach the game before a test asks what is hit.
    /// </summary>
    static void PointAtMiddle()
    {
        InputFeed.Touch(0, TouchPhase.Began, new(Screen.Width / 2, Screen.Height / 2));
        Play.Frames();
    }

    [GameFact]
    public void OnlyTheNearestColliderIsHitUnlessAllAreAsked()
    {
        new SceneObject { Tag = Camera.MainTag }.Add<Camera>();
        var (near, far) = (Wall("near", 5), Wall("far", 10));
        PointAtMiddle();

        // The wall's centre is 5 away, and the tolerance accepts a hit from 4 to 5.
        Assert.True(RayUtil.CastFromMouse(near, out var hit));
        Assert.Equal(4.5f, hit.Distance, 0.5f);
        Assert.False(RayUtil.CastFromMouse(far.Object));
        Assert.True(RayUtil.CastFromMouseAll(far.Object));
        Assert.False(RayUtil.CastFromMouse(near, maxDistance: 2));
        Assert.Equal([near.Object, far.Object], UniversalRaycaster.Cast().Select(under => under.Object));
    }

    [GameFact]
    public void WidgetsCoverEachOtherAndTheWorld()
    {
        new SceneObject { Tag = Camera.MainTag }.Add<Camera>();
        var wall = Wall("wall", 5).Object;
        Assert.False(UniversalRaycaster.IsOnTop(wall));
        var canvas = new SceneObject("canvas").Add<Canvas>();
        var below = new SceneObject("below", canvas.Transform).Add<Image>().Object;
        var above = new SceneObject("above", canvas.Transform).Add<Image>().Object;
        PointAtMiddle();

        Assert.Equal([above, below, wall], UniversalRaycaster.Cast().Select(under => under.Object));
        // On layer 2 the upper image is passed over, so the lower one becomes the top. Layer 31
        // has no such effect.
        above.Layer = 2;
        Assert.True(UniversalRaycaster.IsOnTop(below));
        below.Layer = 31;
        Assert.True(UniversalRaycaster.IsOnTop(below));
    }
}
