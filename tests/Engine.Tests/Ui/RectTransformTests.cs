/*
 * Checks that a rectangle's size and place follow from its parent, its anchors and its offsets,
 * also after the parent has changed. Make builds the rectangles, and the tests read each result
 * straight after setting a value, with no frame run in between. The expected numbers rest on a new
 * rectangle having its pivot in its middle.
 */
namespace Engine.Tests.Ui;

public class RectTransformTests
{
    static RectTransform Make(Transform? parent = null)
    {
        var thing = new SceneObject("", parent);
        return thing.Transform as RectTransform ?? thing.Add<RectTransform>();
    }

    [GameFact]
    public void AStretchedChildFollowsItsParent()
    {
        var parent = Make();
        parent.Size = new(400, 200);
        var child = Make(parent);
        child.AnchorMin = new(0, 0.5f);
        child.AnchorMax = Vector2.One;
        child.OffsetMin = new(10, 20);
        child.OffsetMax = new(-30, -5);
        // The anchors span 400 by 100 of the parent; the offsets take 10 + 30 off the width and 20
        // + 5 off the height.
        Assert.Equal(new(360, 75), child.Size);
        var inner = Make(child);
        inner.Place(Vector2.One, Vector2.Zero, new(10, 10));
        Assert.Equal(new(170, 95, 0), inner.Position);

        parent.Size = new(800, 400);
        // With this pivot the parent spans 0 to 800 and 0 to 400, so the child's upper right
        // corner lies at 800 - 30 and 400 - 5.
        parent.Pivot = Vector2.Zero;
        Assert.Equal(new(760, 175), child.Size);
        Assert.Equal(new(770, 395, 0), inner.Position);
        var corners = new Vector3[4];
        child.GetCorners(corners);
        Assert.Equal([new(10, 220, 0), new(10, 395, 0), new(770, 395, 0), new(770, 220, 0)], corners);
    }

    [GameFact]
    public void PlaceAndAnchorsAgreeWhicheverIsSet()
    {
        var parent = Make();
        parent.Size = new(100, 100);
        var child = Make(parent);
        child.AnchorMin = child.AnchorMax = Vector2.Zero;
        child.Position = new(0, 0, 7);
        // The anchor is the parent's lower left corner at (-50, -50), so its middle is 50 away on
        // both axes.
        Assert.Equal(new(50, 50, 7), child.AnchoredPosition3);
        child.AnchoredPosition += new Vector2(5, 0);
        Assert.Equal(new(5, 0, 7), child.LocalPosition);

        var other = Make();
        other.Position = new(1000, 0, 0);
        child.SetParent(other);
        // A new parent leaves the place in the world as it was; the anchored position has to give
        // way.
        Assert.Equal(new(5, 0, 7), child.Position);
        var copy = (RectTransform)other.Object.Copy().Transform[0];
        Assert.Equal(child.AnchoredPosition3, copy.AnchoredPosition3);
        Assert.Equal(child.Position, copy.Position);
    }

    [GameFact]
    public void APlainParentCanBecomeARectangleLater()
    {
        var parent = new SceneObject().Transform;
        var child = Make(parent);
        child.Fill();
        Assert.Equal(Vector2.Zero, child.Size);
        parent.Add<RectTransform>().Size = new(300, 200);
        Assert.Equal(new(300, 200), child.Size);
    }
}
