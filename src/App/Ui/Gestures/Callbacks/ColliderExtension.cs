namespace Lumetto.CodingTools;

/// <summary>Listens to the contacts of any object. Each call replaces the callbacks of the last one.</summary>
public static class ColliderExtension
{
    public static BehaviourOnCollision OnCollision(this SceneObject obj, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit)
    {
        var listener = obj.GetOrAdd<BehaviourOnCollision>();
        listener.OnCollision(enter, stay, exit);
        return listener;
    }

    public static BehaviourOnCollision OnCollision(this Transform transform, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) =>
        transform.Object.OnCollision(enter, stay, exit);

    public static BehaviourOnTrigger OnTrigger(this SceneObject obj, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit)
    {
        var listener = obj.GetOrAdd<BehaviourOnTrigger>();
        listener.OnTrigger(enter, stay, exit);
        return listener;
    }

    public static BehaviourOnTrigger OnTrigger(this Transform transform, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) =>
        transform.Object.OnTrigger(enter, stay, exit);

    public static BehaviourCollision2D OnCollision2D(this SceneObject obj, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit)
    {
        var listener = obj.GetOrAdd<BehaviourCollision2D>();
        listener.OnCollision2D(enter, stay, exit);
        return listener;
    }

    public static BehaviourCollision2D OnCollision2D(this Transform transform, Action<Collision>? enter, Action<Collision>? stay, Action<Collision>? exit) =>
        transform.Object.OnCollision2D(enter, stay, exit);

    public static BehaviourTrigger2D OnTrigger2D(this SceneObject obj, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit)
    {
        var listener = obj.GetOrAdd<BehaviourTrigger2D>();
        listener.OnTrigger2D(enter, stay, exit);
        return listener;
    }

    public static BehaviourTrigger2D OnTrigger2D(this Transform transform, Action<Collider>? enter, Action<Collider>? stay, Action<Collider>? exit) =>
        transform.Object.OnTrigger2D(enter, stay, exit);
}
