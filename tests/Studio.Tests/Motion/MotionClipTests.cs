/*
 * Plays a motion as a clip through an Animator on a small tree of joints, and compares each moved
 * joint with the motion's own sample for that time.
 */
namespace Studio.Tests.Motion;

public class MotionClipTests
{
    [GameFact]
    public void AnAnimatorShowsWhatTheMotionSays()
    {
        var model = new ModelDesign("bird", pivotHeight: 1).Joint("Body", "Root", 0, 1.5f, 0).Joint("WingR", "Body", 0.5f, 1.5f, 0);
        var motion = model.Motion("fly", 1).Turn("WingR", (0, 0, 0, -20), (0.3f, 10, 0, 50), (1, 0, 0, -20)).Move("Body", (0, 0, 0, 0), (0.5f, 0, 0.2f, 0), (1, 0, 0, 0));

        var bird = new SceneObject("bird");
        var joints = new Dictionary<string, Transform>();
        foreach (var joint in model.Joints)
        {
            // Looks the parent up among the joints already made, so the model must list parents
            // before their children.
            joints[joint.Name] = new SceneObject(joint.Name, joint.Parent is null ? bird.Transform : joints[joint.Parent]).Transform;
            joints[joint.Name].LocalPosition = joint.Place;
        }
        bird.Add<Animator>().Controller = new() { Layers = [new() { States = [new() { Name = "fly", Clip = motion.ToClip(model) }] }] };
        // 0.4 lies between keys of both joints, 0.3 and 1 for WingR, 0 and 0.5 for Body, so values
        // between keys are compared.
        bird.Get<Animator>()!.Play("fly", 0, 0.4f);
        Play.Frames();
        int seen = 0;
        motion.Sample(0.4f, (joint, channel, value) =>
        {
            seen++;
            // Rotations are compared by where they take a point, because a quaternion and its
            // negative are the same rotation.
            var shown = channel == Channel.Position ? joints[joint].LocalPosition : Vector3.Transform(new(1, 2, 3), joints[joint].LocalRotation);
            var wanted = channel == Channel.Position ? value : Vector3.Transform(new(1, 2, 3), Quaternion.FromEuler(value));
            Assert.True(Vector3.Distance(wanted, shown) < 1e-4f, $"{joint} {channel}: {shown} is not {wanted}");
        });
        // Without this count, a Sample that reports nothing would pass.
        Assert.Equal(2, seen);
    }
}
