/*
 * Hands placing and moving by name on to the SceneObjectPosition of a Transform. Without that
 * component the setters do nothing and the moves give null. The setters pass the name with a
 * parent flag, a target Transform or a Camera; the moves all go through the private Move, which
 * finds the goal, sets the starting place and then asks for tweens of size, turn and place.
 */
namespace JypTools;

/// <summary>Puts objects at their named places, or moves them there.</summary>
public static class SceneObjectPositionExtension
{
    public static void SetInformation(this Transform tf, string desc, bool parent = false) => tf.Get<SceneObjectPosition>()?.SetInformation(desc, parent);
    public static void SetInformation(this Transform tf, string desc, Transform targetTransform) => tf.Get<SceneObjectPosition>()?.SetInformation(desc, tf: targetTransform);
    public static void SetInformation(this Transform tf, string desc, Camera camera) => tf.Get<SceneObjectPosition>()?.SetInformation(desc, camera: camera);

    public static void SetLocalInformation(this Transform tf, string desc, bool parent = false) => tf.Get<SceneObjectPosition>()?.SetLocalInformation(desc, parent);
    public static void SetLocalInformation(this Transform tf, string desc, Transform targetTransform) => tf.Get<SceneObjectPosition>()?.SetLocalInformation(desc, tf: targetTransform);
    public static void SetLocalInformation(this Transform tf, string desc, Camera camera) => tf.Get<SceneObjectPosition>()?.SetLocalInformation(desc, camera: camera);

    /// <returns>Its way; null if there is no such place.</returns>
    public static Tween? GOPMove(this Transform tf, string toDesc, float moveTime) => Move(tf, "", toDesc, moveTime, isLocal: false);

    /// <summary>From one place to another.</summary>
    public static Tween? GOPMove(this Transform tf, string fromDesc, string toDesc, float moveTime) => Move(tf, fromDesc, toDesc, moveTime, isLocal: false);
    public static Tween? GOPLocalMove(this Transform tf, string toDesc, float moveTime) => Move(tf, "", toDesc, moveTime, isLocal: true);
    public static Tween? GOPLocalMove(this Transform tf, string fromDesc, string toDesc, float moveTime) => Move(tf, fromDesc, toDesc, moveTime, isLocal: true);

    static Tween? Move(Transform tf, string fromDesc, string toDesc, float seconds, bool isLocal)
    {
        // The goal is looked up before anything is set, so an unknown toDesc gives null and leaves
        // the object as it was.
        if (tf.Get<SceneObjectPosition>() is not { } places || places.GetInformation(toDesc) is not { } goal) return null;
        if (isLocal) places.SetLocalInformation(fromDesc);
        else places.SetInformation(fromDesc);
        // Size is taken from _localScale for both kinds of move; isLocal only decides about place
        // and turn.
        tf.ScaleTo(goal._localScale, seconds);
        if (isLocal) tf.LocalRotateTo(goal._localAngle, seconds);
        else tf.RotateTo(goal._angle, seconds);
        // Only the tween of the place is returned, so a caller that stops or awaits it has no hold
        // on those of size and turn.
        return isLocal ? tf.LocalMoveTo(goal._localPosition, seconds) : tf.MoveTo(goal._position, seconds);
    }
}
