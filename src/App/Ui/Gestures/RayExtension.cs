using Ray = (System.Numerics.Vector3 Origin, System.Numerics.Vector3 Direction);

namespace Lumetto.CodingTools;

/// <summary>
/// Asks what lies under a finger, behind a place as the camera sees it, or below an object. Rays to a place go on beyond
/// it; an object is only met by its own colliders, not by those of its children.
/// </summary>
public static class RayExtension
{
    const float Reach = 2000, DownReach = 100, GroundReach = 1000;

    /// <summary>Also when something else stands before the object.</summary>
    public static bool IsRayHit(this SceneObject obj, Ray ray, int layerMask = Layers.Everything) =>
        Array.Exists(Physics.RaycastAll(ray, Reach, layerMask), hit => hit.Object == obj);
    public static bool IsRayHit(this SceneObject obj, Camera camera, Vector2 screenPosition, int layerMask = Layers.Everything) =>
        obj.IsRayHit(camera.ScreenRay(screenPosition), layerMask);
    public static bool IsRayHit(this SceneObject obj, Camera camera, Vector3 worldPosition, int layerMask = Layers.Everything) =>
        obj.IsRayHit(Toward(camera, worldPosition), layerMask);

    /// <summary>The nearest object.</summary>
    public static SceneObject? RayHit(Ray ray, int layerMask = Layers.Everything) =>
        Physics.Raycast(ray, out var hit, Reach, layerMask) ? hit.Object : null;
    public static SceneObject? RayHit(this Camera camera, Vector2 screenPosition, int layerMask = Layers.Everything) =>
        RayHit(camera.ScreenRay(screenPosition), layerMask);
    public static SceneObject? RayHit(this Camera camera, Vector3 worldPosition, int layerMask = Layers.Everything) =>
        RayHit(Toward(camera, worldPosition), layerMask);

    public static bool IsInArea(this Camera camera, Vector3 worldPosition, int layerMask = Layers.Everything) =>
        camera.RayHit(worldPosition, layerMask) is not null;

    // ---- along an object's own way down ----

    public static RayHit[] GetRayDownHits(this Transform tf, int layerMask = Layers.Everything, Vector3 offset = default) =>
        Physics.RaycastAll(Down(tf, offset), DownReach, layerMask);

    public static bool IsRayDownHit(this SceneObject obj, Transform tf, int layerMask = Layers.Everything) =>
        Array.Exists(tf.GetRayDownHits(layerMask), hit => hit.Object == obj);

    /// <summary>Where the object is met below; zero if it isn't.</summary>
    public static Vector3 GetRayDownHitPoint(this SceneObject obj, Transform tf, int layerMask = Layers.Everything, Vector3 offset = default) =>
        Array.Find(tf.GetRayDownHits(layerMask, offset), hit => hit.Object == obj).Point;

    /// <summary>Where anything is met below; zero if nothing is.</summary>
    public static Vector3 GetRayDownHitPoint(this Transform tf, int layerMask = Layers.Everything, Vector3 offset = default) =>
        Physics.Raycast(Down(tf, offset), out var hit, GroundReach, layerMask) ? hit.Point : default;

    public static SceneObject? RayDownHit(this Transform tf, int layerMask = Layers.Everything, Vector3 offset = default) =>
        RayHit(Down(tf, offset), layerMask);

    static Ray Toward(Camera camera, Vector3 place) => (camera.Transform.Position, place - camera.Transform.Position);
    static Ray Down(Transform tf, Vector3 offset) => (tf.Position + offset, -tf.Up);
}
