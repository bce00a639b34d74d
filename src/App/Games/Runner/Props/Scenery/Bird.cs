/*
 * Builds one tween sequence from the starting pose and replays it on demand. OnStarted must have
 * run before StartMove, as it stores the pose and creates the sequence.
 */
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>A bird that flies across, turns, waits, and flies back.</summary>
public class Bird : Component
{
    public float endPos, endRotate;
    [NotAuthored] public Vector3 oldPos;
    [NotAuthored] public Quaternion oldRotate;
    [NotAuthored] public Sequence seq1 = null!;

    public void StartMove()
    {
        // Back to the starting pose first, in case the last flight was cut short.
        Transform.LocalPosition = oldPos;
        Transform.LocalRotation = oldRotate;
        seq1.Restart();
    }

    protected override void OnStarted()
    {
        (oldPos, oldRotate) = (Transform.LocalPosition, Transform.LocalRotation);
        seq1 = new Sequence()
            .Then(Transform.LocalMoveXTo(endPos, 2))
            .Then(Transform.LocalRotateTo(new Vector3(0, endRotate, 0), 1))
            .Then(Transform.LocalRotateTo(new Vector3(0, oldRotate.Euler.Y, 0), 1).After(3))
            .Then(Transform.LocalMoveXTo(-oldPos.X, 1));
        // Held here until StartMove restarts it.
        seq1.Pause();
    }

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.Space)) StartMove();
    }

    protected override void OnDestroyed() => seq1?.Kill();
}
