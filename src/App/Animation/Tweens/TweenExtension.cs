namespace Lumetto.CodingTools;

/// <summary>Small motions in one call: values over time, shakes, moves to captured places, the pulse of a pressed button.</summary>
public static class TweenExtension
{
    // ---- values ----

    public static Tween NumberChange(float from, float to, float time, Action<float> update, Action? complete = null, Ease ease = Ease.Linear, float delayTime = 0) =>
        Tweens.Change(from, to, time, update).Ease(ease).After(delayTime).OnEnd(complete);

    public static Tween Vector3Change(Vector3 from, Vector3 to, float time, Action<Vector3> update, Action? complete = null, Ease ease = Ease.Linear, float delayTime = 0) =>
        Tweens.Change(from, to, time, update).Ease(ease).After(delayTime).OnEnd(complete);

    public static Tween ColorChange(Color from, Color to, float time, Action<Color> update, Action? complete = null, Ease ease = Ease.Linear, float delayTime = 0) =>
        Tweens.Change(from, to, time, update).Ease(ease).After(delayTime).OnEnd(complete);

    // ---- shakes ----

    /// <param name="time">Seconds until it rests.</param>
    /// <param name="strength">In degrees.</param>
    public static Tween DoShakeRotation(this Transform tf, float time = 0.5f, float strength = 20) => tf.ShakeRotation(strength, time);
    public static Tween DoShakePosition(this Transform tf, float time = 0.5f, float strength = 0.3f) => tf.ShakePosition(strength, time);
    public static Tween DoShakeScale(this Transform tf, float time = 0.5f, float strength = 0.3f) => tf.ShakeScale(strength, time);

    // ---- to captured places; without a place of that name, the object stays where it is ----

    public static Tween MoveX(this Transform tf, string desc, Action? complete = null, float time = 0.3f) =>
        tf.MoveXTo(tf.GetPosition(desc).X, time).OnEnd(complete);
    public static Tween MoveY(this Transform tf, string desc, Action? complete = null, float time = 0.3f) =>
        tf.MoveYTo(tf.GetPosition(desc).Y, time).OnEnd(complete);
    public static Tween LocalMoveX(this Transform tf, string desc, Action? complete = null, float time = 0.3f) =>
        tf.LocalMoveXTo(tf.GetLocalPosition(desc).X, time).OnEnd(complete);
    public static Tween Move(this Transform tf, string desc, Action? complete = null, float time = 0.3f) =>
        tf.MoveTo(tf.GetTransformInformation(desc)?.position ?? tf.Position, time).OnEnd(complete);
    public static Tween LocalMove(this Transform tf, string desc, Action? complete = null, float time = 0.3f) =>
        tf.LocalMoveTo(tf.GetLocalTransformInformation(desc)?.localPosition ?? tf.LocalPosition, time).OnEnd(complete);

    // ---- buttons and hints ----

    /// <summary>Swells and shrinks back, in real time. While anything else moves it, nothing happens and nothing is called.</summary>
    public static void PlayScale(this Transform tf, Action? complete = null, float scale = 1.25f, float time = 0.12f)
    {
        if (!Tweens.IsTweening(tf)) tf.ScaleTo(tf.LocalScale * scale, time).Yoyo(2).InRealTime().OnEnd(complete);
    }

    public static void PlayScale(this SceneObject obj, Action? complete = null, float scale = 1.25f, float time = 0.12f) =>
        obj.Transform.PlayScale(complete, scale, time);

    /// <summary>Wobbles about an axis as the shared curve says, and stands straight again.</summary>
    public static Tween ShakeTip(this Transform tf, float angle = 30, Action? end = null, float duration = 0.5f, AxisConstraint axisConstraint = AxisConstraint.Z)
    {
        var curve = AnimationCurveDataConfig.GetData("抖动");
        var axis = axisConstraint switch
        {
            AxisConstraint.X => Vector3.UnitX,
            AxisConstraint.Y => Vector3.UnitY,
            AxisConstraint.Z => Vector3.UnitZ,
            _ => Vector3.Zero,
        };
        tf.LocalEuler = Vector3.Zero;
        return Tweens.Change(0, 1, duration, share =>
        {
            if (tf != null && axis != Vector3.Zero) tf.LocalEuler = axis * (angle * (curve?.At(share) ?? 0));
        }).OnEnd(() =>
        {
            if (tf != null) tf.LocalEuler = Vector3.Zero;
            end?.Invoke();
        });
    }
}
