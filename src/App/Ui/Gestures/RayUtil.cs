/*
 * Casts a ray from the main camera through the mouse position and tests what it meets against a
 * target. Two general methods do the work, one for the nearest hit and one for all hits, and leave
 * the comparison to a match function. The overloads for scene objects and colliders only pick that
 * function, and those without an out parameter drop the hits. No state is kept, so each call casts
 * anew.
 */
namespace Lumetto.Yiro;

/// <summary>Asks whether the pointer is over a scene object or collider, as the main camera sees it.</summary>
public static class RayUtil
{
    /// <summary>
    /// Default reach of the typed overloads. They pass it on explicitly, so the general methods'
    /// own default, float.MaxValue, applies only to direct callers.
    /// </summary>
    const float Endless = float.PositiveInfinity;

    /// <summary>Only the nearest hit counts: what is hidden behind another collider isn't met.</summary>
    public static bool CastFromMouse(EngineObject target, out RayHit raycastHit, Func<RayHit, EngineObject, bool> matchFn,
        float maxDistance = float.MaxValue, int layerMask = Layers.RayMask)
    {
        // Set first because without a main camera the chain below stops before the cast can fill
        // it. A false result may still carry a hit: with a wall before the target, this holds the
        // wall.
        raycastHit = default;
        return Camera.Main is { } camera
            && Physics.Raycast(camera.ScreenRay(Input.MousePosition), out raycastHit, maxDistance, layerMask)
            && matchFn(raycastHit, target);
    }

    public static bool CastFromMouse(SceneObject target, out RayHit raycastHit, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouse(target, out raycastHit, RaycastHitBySceneObject, maxDistance, layerMask);

    public static bool CastFromMouse(Collider collider, out RayHit raycastHit, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouse(collider, out raycastHit, RaycastHitByCollider, maxDistance, layerMask);

    public static bool CastFromMouse(SceneObject target, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouse(target, out _, maxDistance, layerMask);

    public static bool CastFromMouse(Collider collider, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouse(collider, out _, maxDistance, layerMask);

    /// <summary>Gives everything along the ray and whether the target is among it.</summary>
    public static bool CastFromMouseAll(EngineObject target, out RayHit[] raycastHits, Func<RayHit, EngineObject, bool> matchFn,
        float maxDistance = float.MaxValue, int layerMask = Layers.RayMask)
    {
        // Without a main camera the array is empty, not null, so the search below simply finds
        // nothing.
        raycastHits = Camera.Main is { } camera ? Physics.RaycastAll(camera.ScreenRay(Input.MousePosition), maxDistance, layerMask) : [];
        // The array keeps the hits that don't match too, and their order has no effect on the
        // answer.
        return Array.Exists(raycastHits, hit => matchFn(hit, target));
    }

    public static bool CastFromMouseAll(SceneObject target, out RayHit[] raycastHits, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouseAll(target, out raycastHits, RaycastHitBySceneObject, maxDistance, layerMask);

    public static bool CastFromMouseAll(Collider collider, out RayHit[] raycastHits, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouseAll(collider, out raycastHits, RaycastHitByCollider, maxDistance, layerMask);

    public static bool CastFromMouseAll(SceneObject target, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouseAll(target, out _, maxDistance, layerMask);

    public static bool CastFromMouseAll(Collider collider, float maxDistance = Endless, int layerMask = Layers.RayMask) =>
        CastFromMouseAll(collider, out _, maxDistance, layerMask);

    /// <summary>
    /// Equality only: a hit that names a parent or child of the object doesn't count.
    /// </summary>
    public static bool RaycastHitBySceneObject(RayHit rh, EngineObject obj) => rh.Object == obj;
    public static bool RaycastHitByCollider(RayHit rh, EngineObject obj) => rh.Collider == obj;
}
