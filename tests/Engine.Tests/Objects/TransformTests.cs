/*
 * Checks that a change of parent keeps the place, rotation and size in the world, and that Euler
 * angles turn in the left-handed sense. Near allows an error of a thousandth, since the values
 * pass through rotations in floats.
 */
namespace Engine.Tests.Objects;

public class TransformTests
{
    [GameFact]
    public void ANewParentKeepsThePlaceInTheWorld()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Position = new(3, 1, -2);
        parent.Euler = new(20, 130, 50);
        // The child must still measure 1 in the world under this doubled parent, so its local
        // scale has to make up for it.
        parent.LocalScale = new(2);
        var child = new SceneObject("child").Transform;
        child.Position = new(-1, 4, 2);
        child.Euler = new(10, 20, 30);
        child.SetParent(parent);
        Near(new(-1, 4, 2), child.Position);
        Near(new(10, 20, 30), child.Euler);
        Near(Vector3.One, child.Scale);
        parent.Position += Vector3.Up;
        Near(new(-1, 5, 2), child.Position);
        Near(new(0, 0, 0), parent.ToLocal(parent.Position));
    }

    [GameTheory]
    [InlineData(0, 90, 0, 1, 0, 0)]  // a turn to the right about y looks along x
    [InlineData(90, 0, 0, 0, -1, 0)] // a nod looks down
    public void EulerAnglesTurnTheLeftHandedWay(float x, float y, float z, float forwardX, float forwardY, float forwardZ)
    {
        var thing = new SceneObject().Transform;
        thing.Euler = new(x, y, z);
        Near(new(forwardX, forwardY, forwardZ), thing.Forward);
        // A rotation rebuilt from forward and up must turn the Z axis back onto the same forward.
        Near(thing.Forward, Vector3.Transform(Vector3.UnitZ, Quaternion.Looking(thing.Forward, thing.Up)));
    }

    static void Near(Vector3 expected, Vector3 actual) =>
        Assert.True((expected - actual).Length() < 1e-3f, $"expected {expected}, got {actual}");
}
