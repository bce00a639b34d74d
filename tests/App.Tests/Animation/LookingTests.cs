/*
 * Checks two components that turn a head towards a target within limits. Head makes a transform
 * with a given turn, and Angle measures how far its forward direction is from where it should
 * look. Each test moves the target or the body, waits a second for the turning to settle and
 * measures again.
 */
using Lumetto.CodingTools;

namespace App.Tests.Animation;

public class LookingTests
{
    static Transform Head(float turn = 0)
    {
        var head = new SceneObject("Head").Transform;
        head.Euler = new(0, turn, 0);
        return head;
    }

    /// <summary>
    /// Rounding can push the product of two unit vectors just past 1, where Acos gives NaN; the
    /// clamp prevents that.
    /// </summary>
    static float Angle(Transform head, Vector3 direction) => float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(head.Forward, Vector3.Normalize(direction)), -1, 1)));

    [GameFact]
    public void AHeadTurnsToItsTargetUpToItsLimit()
    {
        var head = Head(180);
        var look = head.Add<LookToTarget>();
        look.pivot = head;
        look.target = new SceneObject("Target").Transform;
        look.target.Position = new(1, 0.5f, -2);
        Play.Seconds(1);
        Assert.Equal(0, Angle(head, look.target.Position), 0.5f);
        // The head rests facing -Z, so this target is 90 degrees aside and the head stops at 60.
        look.target.Position = new(2, 0, 0);
        Play.Seconds(1);
        Assert.Equal(60, Angle(head, -Vector3.UnitZ), 0.5f);
        look.lookTo = false;
        Play.Seconds(1);
        Assert.Equal(0, Angle(head, -Vector3.UnitZ), 0.5f);
    }

    [GameTheory]
    [InlineData(true, 0)]
    [InlineData(false, 30)]
    public void AHeadOnABodyGivesUpWhatIsTooFarAside(bool givesUp, float held)
    {
        var body = Head(90);
        var head = Head(90);
        var look = head.Add<LookToTarget2>();
        look.Pivot = head;
        look.Root = body;
        look.TargetType = LookToTarget2.TargetMode.Object;
        look.InvRotateInOutOfAngle = givesUp;
        look.Target = new SceneObject("Target").Transform;
        look.Target.Position = new(3, 0, 1);
        Play.Seconds(1);
        Assert.Equal(0, Angle(head, look.Target.Position), 0.5f);
        // The target lies at about 71.6 degrees, 41.6 from the body's new direction. The head then
        // either turns back to 0 or stays at its limit of 30.
        body.Euler = new(0, 30, 0); // now the target is more than 30 degrees aside
        Play.Seconds(1);
        Assert.Equal(held, Angle(head, body.Forward), 0.5f);
        look.Target.Position = new(4.5f, 0, 7.8f); // ahead, but far
        Play.Seconds(1);
        Assert.Equal(0, Angle(head, body.Forward), 0.5f);
    }
}
