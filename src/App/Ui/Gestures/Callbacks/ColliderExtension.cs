/*
 * The public methods all end in Listen, which finds or adds a listener component and stores the
 * three callbacks there, where the component's contact events look them up. Overloads for a
 * transform go through its object first. The listener's type alone tells the kinds apart, so one
 * object can carry four listeners, each with its own callbacks.
 */
namespace Lumetto.CodingTools;

/// <summary>Listens to the contacts of any object. Each call replaces the callbacks of the last one of its kind.</summary>
public static class ColliderExtension
{
    public static BehaviourOnCollision OnCollision(this SceneObject obj, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) =>
        Listen<BehaviourOnCollision, Collision>(obj, enter, stay, exit);
    public static BehaviourOnCollision OnCollision(this Transform transform, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) =>
        transform.Object.OnCollision(enter, stay, exit);

    public static BehaviourOnTrigger OnTrigger(this SceneObject obj, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) =>
        Listen<BehaviourOnTrigger, Collider>(obj, enter, stay, exit);
    public static BehaviourOnTrigger OnTrigger(this Transform transform, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) =>
        transform.Object.OnTrigger(enter, stay, exit);

    /// <summary>
    /// Both collision listeners inherit the same handlers, so an object that was given OnCollision
    /// and OnCollision2D runs both sets for one collision.
    /// </summary>
    public static BehaviourCollision2D OnCollision2D(this SceneObject obj, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) =>
        Listen<BehaviourCollision2D, Collision>(obj, enter, stay, exit);
    public static BehaviourCollision2D OnCollision2D(this Transform transform, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) =>
        transform.Object.OnCollision2D(enter, stay, exit);

    public static BehaviourTrigger2D OnTrigger2D(this SceneObject obj, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) =>
        Listen<BehaviourTrigger2D, Collider>(obj, enter, stay, exit);
    public static BehaviourTrigger2D OnTrigger2D(this Transform transform, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) =>
        transform.Object.OnTrigger2D(enter, stay, exit);

    static TListener Listen<TListener, TContact>(SceneObject obj, Action<TContact>? enter, Action<TContact>? stay, Action<TContact>? exit)
        where TListener : ContactCallbacks<TContact>, new()
    {
        var listener = obj.GetOrAdd<TListener>();
        // A null clears its stage: after OnTrigger(a, b, c), a call of OnTrigger(d, null, null)
        // leaves only d, on enter.
        listener.Set(enter, stay, exit);
        return listener;
    }
}
