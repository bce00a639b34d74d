/*
 * Checks components that keep named states of an object and bring them back: local transforms,
 * camera settings, layouts and places in the scene. Each test records or lists states, changes the
 * object and recalls one by its name or index. The changes in between matter, since without them a
 * recall that does nothing would pass. One test also sends the states through the scene writer and
 * reader.
 */
using JypTools;
using Lumetto.CodingTools;

namespace App.Tests.Animation;

public class SnapshotTests
{
    [GameFact]
    public void ReturnsToTheFirstStateOfThatName()
    {
        var thing = new SceneObject("Thing");
        var states = thing.Add<LocalTransformInfo>();
        // State i has position i, a turn of 10 * i degrees and scale i + 1, so the asserts can
        // tell which one came back.
        for (int i = 0; i < 3; i++)
        {
            thing.Transform.LocalPosition = new(i, 0, 0);
            thing.Transform.LocalEuler = new(0, 10 * i, 0);
            thing.Transform.LocalScale = new(i + 1);
            states.Add();
        }
        // The three states were added without a name of their own and share this one; the first of
        // them wins.
        thing.Transform.SetLocalTransformInfo("初始");
        Assert.Equal((Vector3.Zero, Vector3.One), (thing.Transform.LocalPosition, thing.Transform.LocalScale));
        thing.Transform.SetLocalTransformInfo("初始 ");
        Assert.Equal(Vector3.Zero, thing.Transform.LocalPosition);

        states.Delete(0);
        // Deleting moves the later states down, so index 1 is now the one made with i = 2.
        states.Switch(1);
        Assert.Equal((new Vector3(2, 0, 0), new Vector3(3)), (thing.Transform.LocalPosition, thing.Transform.LocalScale));
        Assert.Equal(20, thing.Transform.LocalEuler.Y, 3);
        // Two states are left, at 0 and 1, so 2 is out of range.
        Assert.Throws<ArgumentOutOfRangeException>(() => states.Save(2));
    }

    [GameFact]
    public void StatesAreSavedWithTheirObject()
    {
        var camera = SceneObject.NewTemplate("Camera");
        camera.Add<Camera>().FieldOfView = 35;
        camera.Transform.LocalPosition = new(1, 2, 3);
        var states = camera.Add<CameraInfo>();
        states.Add();
        states._list[0].desc = "near";

        // The name and the values must survive writing, reading and copying before the copy is
        // asked for them.
        var copy = SceneReader.Read(SceneWriter.Write(camera))[0].Copy();
        copy.Get<Camera>()!.FieldOfView = 60;
        copy.Transform.Position = default;
        copy.Transform.SetCameraInfo("near");
        Assert.Equal((35, new Vector3(1, 2, 3)), (copy.Get<Camera>()!.FieldOfView, copy.Transform.Position));
    }

    [GameFact]
    public void ALayoutComesBackWhole()
    {
        var box = new SceneObject("Canvas").Add<Canvas>().Transform;
        var panel = new SceneObject("Panel", box).Add<Image>().Box;
        panel.Place(new(1, 0.5f), new(-150, 20), new(300, 400));
        panel.Object.Add<RectTransformInfo>().Add();
        // Filling the parent and moving the pivot spoil anchors, position, size and pivot, so the
        // four have to be restored together.
        panel.Fill(10);
        panel.Pivot = default;
        panel.SetRectTransformInfo("初始");
        Assert.Equal((new Vector2(1, 0.5f), new Vector2(-150, 20), new Vector2(300, 400), new Vector2(0.5f)),
            (panel.AnchorMax, panel.AnchoredPosition, panel.Size, panel.Pivot));
    }

    [GameFact]
    public void AThingGoesToItsNamedPlacesWithWhatItsCameraSees()
    {
        var thing = new SceneObject("Thing");
        var shelf = new SceneObject("Shelf").Transform;
        var eye = new SceneObject("Eye").Add<Camera>();
        thing.Add<SceneObjectPosition>()._list =
        [
            new() { _desc = "shelf", _position = new(1, 2, 3), _localScale = new(2), _parent = shelf, _camera = eye, _fieldofView = 20, _nearClipPlane = 1, _farClipPlane = 9 },
            new() { _desc = "floor", _position = new(4, 0, 0), _angle = new(0, 350, 0) },
        ];
        thing.Transform.SetInformation("shelf", parent: true);
        Assert.Equal((new Vector3(1, 2, 3), new Vector3(2), shelf, 20), (thing.Transform.Position, thing.Transform.LocalScale, thing.Transform.Parent, eye.FieldOfView));

        // The floor names no camera, so this value must still be there after the move.
        eye.FieldOfView = 50;
        thing.Transform.GOPMove("floor", 1);
        Play.Seconds(0.5f);
        // From 0 to 350 degrees the short way is 10 backwards. Adding 360 and taking the remainder
        // puts an angle such as -5 at 355, inside the range.
        Assert.InRange((thing.Transform.Euler.Y + 360) % 360, 350, 360); // the short way
        Play.Seconds(0.6f);
        Assert.Equal((new Vector3(4, 0, 0), Vector3.One, 50), (thing.Transform.Position, thing.Transform.LocalScale, eye.FieldOfView));
        // With two names the object is put at the first at once, together with its camera's view,
        // before a frame has passed.
        thing.Transform.GOPMove("shelf", "floor", 1);
        Assert.Equal((new Vector3(1, 2, 3), 20), (thing.Transform.Position, eye.FieldOfView));
    }
}
