/*
 * Offers the tweens of a transform's place, rotation and size. Verbs that only need a value read
 * and written go through Change or ChangeFrom and become a ValueTween; jumps, paths, turns and
 * shakes build their own tween class and pass it to Start. Either way Start sets the tween's
 * target and hands it to who.Take. The verbs return the tween, so that ease, delay or repeats can
 * be chained onto it.
 */
namespace Engine;

/// <summary>How things move, turn and grow.</summary>
public static class TransformTweens
{
    /// <summary>
    /// The verbs hang on ITweenTarget rather than on Transform itself, so whatever implements it
    /// for a transform shares them. TweenStep, for one, calls them straight on a Transform.
    /// </summary>
    extension(ITweenTarget<Transform> who)
    {
        // ---- place ----

        public Tween<Transform> MoveTo(Vector3 point, float seconds) =>
            who.Change(static it => it.Position, static (it, value) => it.Position = value, point, seconds);
        // Reads and writes LocalPosition, so the way is measured in the parent's space. TweenStep
        // uses this one for TweenKind.Move.
        public Tween<Transform> LocalMoveTo(Vector3 point, float seconds) =>
            who.Change(static it => it.LocalPosition, static (it, value) => it.LocalPosition = value, point, seconds);

        /// <summary>Comes from there to where it is.</summary>
        public Tween<Transform> MoveFrom(Vector3 point, float seconds) =>
            who.ChangeFrom(static it => it.Position, static (it, value) => it.Position = value, point, seconds);
        // The end is the place read when the tween begins. At X = 5 with a point at X = 2, from is
        // 2 and way is 3, so it runs from 2 back to 5. Started again halfway, it would take the
        // halfway place as its new end.
        public Tween<Transform> LocalMoveFrom(Vector3 point, float seconds) =>
            who.ChangeFrom(static it => it.LocalPosition, static (it, value) => it.LocalPosition = value, point, seconds);

        // One axis leaves the others free for tweens that move them meanwhile.
        public Tween<Transform> MoveXTo(float x, float seconds) =>
            who.Change(static it => it.Position.X, static (it, x) => it.Position = it.Position with { X = x }, x, seconds);
        // The setter reads the whole position again at each step and swaps in Y alone; a position
        // remembered from the beginning would undo what an X or Z tween did meanwhile.
        public Tween<Transform> MoveYTo(float y, float seconds) =>
            who.Change(static it => it.Position.Y, static (it, y) => it.Position = it.Position with { Y = y }, y, seconds);
        public Tween<Transform> MoveZTo(float z, float seconds) =>
            who.Change(static it => it.Position.Z, static (it, z) => it.Position = it.Position with { Z = z }, z, seconds);
        // The axis is the parent's here. Under a turned parent, one world axis spreads over
        // several local ones, so a local axis tween and a world axis tween can change the same
        // numbers.
        public Tween<Transform> LocalMoveXTo(float x, float seconds) =>
            who.Change(static it => it.LocalPosition.X, static (it, x) => it.LocalPosition = it.LocalPosition with { X = x }, x, seconds);
        public Tween<Transform> LocalMoveYTo(float y, float seconds) =>
            who.Change(static it => it.LocalPosition.Y, static (it, y) => it.LocalPosition = it.LocalPosition with { Y = y }, y, seconds);
        public Tween<Transform> LocalMoveZTo(float z, float seconds) =>
            who.Change(static it => it.LocalPosition.Z, static (it, z) => it.LocalPosition = it.LocalPosition with { Z = z }, z, seconds);

        // The verb takes jumps last so that it can be left out, but the constructor wants it
        // before seconds. Mind the order when changing either.
        public Tween<Transform> JumpTo(Vector3 point, float height, float seconds, int jumps = 1) =>
            who.Start(new JumpTween(who.Subject, point, height, jumps, seconds));

        /// <summary>Moves through points of the world. With <paramref name="lookAhead"/>, faces the place that share of the way ahead.</summary>
        public Tween<Transform> MoveAlong(PointPath path, float seconds, float lookAhead = 0) =>
            who.Start(new PathTween(who.Subject, path, inWorld: true, lookAhead, seconds));
        // Differs from MoveAlong only in inWorld: the points are taken as local places, not as
        // places in the world.
        public Tween<Transform> LocalMoveAlong(PointPath path, float seconds, float lookAhead = 0) =>
            who.Start(new PathTween(who.Subject, path, inWorld: false, lookAhead, seconds));

        // ---- rotation ----

        /// <summary>Turns the short way.</summary>
        public Tween<Transform> RotateTo(Quaternion rotation, float seconds) =>
            who.Start(new RotationTween(who.Subject, inWorld: true, _ => rotation, seconds));
        // The angles become a quaternion before the tween exists, and a quaternion holds no whole
        // rounds: 370 degrees ends like 10. Use SpinTo where the rounds count.
        public Tween<Transform> RotateTo(Vector3 euler, float seconds) => who.RotateTo(Quaternion.FromEuler(euler), seconds);
        // RotationTween takes its goal as a function of the subject, because FaceTo must work it
        // out from the position. Here the goal is fixed, so the argument is ignored.
        public Tween<Transform> LocalRotateTo(Quaternion rotation, float seconds) =>
            who.Start(new RotationTween(who.Subject, inWorld: false, _ => rotation, seconds));
        // Loses whole rounds just as RotateTo does. TweenKind.Turn therefore behaves differently,
        // since TweenStep starts SpinTo, which moves the three angles as plain numbers.
        public Tween<Transform> LocalRotateTo(Vector3 euler, float seconds) => who.LocalRotateTo(Quaternion.FromEuler(euler), seconds);

        /// <summary>Turns through all these degrees, whole rounds included, to the angles given.</summary>
        public Tween<Transform> SpinTo(Vector3 euler, float seconds) =>
            who.Change(static it => it.LocalEuler, static (it, value) => it.LocalEuler = value, euler, seconds);

        /// <summary>Turns by so many degrees from where it is, whole rounds included.</summary>
        public Tween<Transform> SpinBy(Vector3 euler, float seconds) => who.SpinTo(euler, seconds).Relative();

        /// <summary>Turns its face to a point of the world.</summary>
        public Tween<Transform> FaceTo(Vector3 point, float seconds) =>
            who.Start(new RotationTween(who.Subject, inWorld: true, it => Quaternion.Looking(point - it.Position, Vector3.UnitY), seconds));

        // ---- size ----

        public Tween<Transform> ScaleTo(Vector3 scale, float seconds) =>
            who.Change(static it => it.LocalScale, static (it, value) => it.LocalScale = value, scale, seconds);
        // Uses the one number for all three axes, so 2 ends at (2, 2, 2) even if the scale was
        // uneven before.
        public Tween<Transform> ScaleTo(float scale, float seconds) => who.ScaleTo(new Vector3(scale), seconds);
        // The object must already have its final scale when this begins, as that is read as the
        // end. ChangeFrom begins a tween without a parent at once, so the full size isn't seen
        // first.
        public Tween<Transform> ScaleFrom(Vector3 scale, float seconds) =>
            who.ChangeFrom(static it => it.LocalScale, static (it, value) => it.LocalScale = value, scale, seconds);
        // A scale of 0 lets an object of size 1 grow from nothing: halfway through an even ease it
        // is at 0.5.
        public Tween<Transform> ScaleFrom(float scale, float seconds) => who.ScaleFrom(new Vector3(scale), seconds);

        // ---- shaking, which ends where it began ----

        public Tween<Transform> ShakePosition(float strength, float seconds) =>
            who.Start(new ShakeTween<Transform>(who.Subject, static it => it.LocalPosition, static (it, value) => it.LocalPosition = value, strength, seconds));

        /// <param name="degrees">How far it is thrown at first.</param>
        /// <param name="seconds">Until it rests.</param>
        public Tween<Transform> ShakeRotation(float degrees, float seconds) =>
            who.Start(new ShakeTween<Transform>(who.Subject, static it => it.LocalEuler, static (it, value) => it.LocalEuler = value, degrees, seconds));
        // The strength counts in units of scale here, in local distance for ShakePosition and in
        // degrees for ShakeRotation, so the same number gives very different shakes.
        public Tween<Transform> ShakeScale(float strength, float seconds) =>
            who.Start(new ShakeTween<Transform>(who.Subject, static it => it.LocalScale, static (it, value) => it.LocalScale = value, strength, seconds));
    }
}
