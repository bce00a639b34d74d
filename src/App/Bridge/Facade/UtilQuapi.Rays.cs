/*
 * Answers questions about what the pointer hits by handing each call on to UniversalRaycaster or
 * RayUtil, with no state between calls. Quapi picks among methods of one name by parameter count
 * and declared types, in the order in which they are written, so each mix of target type, distance
 * and mask needs its own overload. The RayHitByMouse forms return a bool or, with Detail in the
 * name, a tuple of that bool and the hit data.
 */
namespace Lumetto.Yiro;

/// <summary>What lies under the pointer. The facade passes every argument, so each default is a form of its own.</summary>
public static partial class UtilQuapi
{
    public static List<PointerHit> RayCast() => UniversalRaycaster.Cast();
    public static List<PointerHit> RayCast(int layerMask) => UniversalRaycaster.Cast(layerMask);
    public static bool RayCastIsOnTop(SceneObject target) => UniversalRaycaster.IsOnTop(target);
    /// <summary>
    /// The second argument here is a mask, whereas in the RayHitByMouse forms it is a distance:
    /// RayHitByMouse(target, 8) written in C# widens 8 to a float and casts with a maxDistance of
    /// 8.
    /// </summary>
    public static bool RayCastIsOnTop(SceneObject target, int layerMask) => UniversalRaycaster.IsOnTop(target, layerMask);

    public static bool RayHitByMouse(SceneObject target) => RayUtil.CastFromMouse(target);
    /// <summary>
    /// Through Quapi the second declared type must be float: for SceneObject and int, float isn't
    /// assignable from int, so no overload matches and the caller gets its default value.
    /// </summary>
    public static bool RayHitByMouse(SceneObject target, float maxDistance) => RayUtil.CastFromMouse(target, maxDistance);
    /// <summary>
    /// A mask can be given only together with a distance, as the third argument.
    /// </summary>
    public static bool RayHitByMouse(SceneObject target, float maxDistance, int layerMask) => RayUtil.CastFromMouse(target, maxDistance, layerMask);
    public static bool RayHitByMouse(Collider target) => RayUtil.CastFromMouse(target);
    public static bool RayHitByMouse(Collider target, float maxDistance) => RayUtil.CastFromMouse(target, maxDistance);
    public static bool RayHitByMouse(Collider target, float maxDistance, int layerMask) => RayUtil.CastFromMouse(target, maxDistance, layerMask);

    public static bool RayHitByMouseAll(SceneObject target) => RayUtil.CastFromMouseAll(target);
    public static bool RayHitByMouseAll(SceneObject target, float maxDistance) => RayUtil.CastFromMouseAll(target, maxDistance);
    public static bool RayHitByMouseAll(SceneObject target, float maxDistance, int layerMask) => RayUtil.CastFromMouseAll(target, maxDistance, layerMask);
    public static bool RayHitByMouseAll(Collider target) => RayUtil.CastFromMouseAll(target);
    public static bool RayHitByMouseAll(Collider target, float maxDistance) => RayUtil.CastFromMouseAll(target, maxDistance);
    public static bool RayHitByMouseAll(Collider target, float maxDistance, int layerMask) => RayUtil.CastFromMouseAll(target, maxDistance, layerMask);

    /// <summary>
    /// Arguments are evaluated from left to right, so the cast fills hit before the tuple takes it,
    /// and the two must stay in this order. Item2 is handed over whether or not the cast succeeded,
    /// so check Item1 before using it.
    /// </summary>
    public static Tuple<bool, RayHit> RayHitByMouseDetail(SceneObject target) => new(RayUtil.CastFromMouse(target, out var hit), hit);
    public static Tuple<bool, RayHit> RayHitByMouseDetail(SceneObject target, float maxDistance) => new(RayUtil.CastFromMouse(target, out var hit, maxDistance), hit);
    public static Tuple<bool, RayHit> RayHitByMouseDetail(SceneObject target, float maxDistance, int layerMask) => new(RayUtil.CastFromMouse(target, out var hit, maxDistance, layerMask), hit);
    public static Tuple<bool, RayHit> RayHitByMouseDetail(Collider target) => new(RayUtil.CastFromMouse(target, out var hit), hit);
    public static Tuple<bool, RayHit> RayHitByMouseDetail(Collider target, float maxDistance) => new(RayUtil.CastFromMouse(target, out var hit, maxDistance), hit);
    public static Tuple<bool, RayHit> RayHitByMouseDetail(Collider target, float maxDistance, int layerMask) => new(RayUtil.CastFromMouse(target, out var hit, maxDistance, layerMask), hit);

    /// <summary>
    /// Relies on the same order of arguments as the single-hit forms, but Item2 is an array, filled
    /// by CastFromMouseAll.
    /// </summary>
    public static Tuple<bool, RayHit[]> RayHitByMouseDetailAll(SceneObject target) => new(RayUtil.CastFromMouseAll(target, out var hits), hits);
    public static Tuple<bool, RayHit[]> RayHitByMouseDetailAll(SceneObject target, float maxDistance) => new(RayUtil.CastFromMouseAll(target, out var hits, maxDistance), hits);
    public static Tuple<bool, RayHit[]> RayHitByMouseDetailAll(SceneObject target, float maxDistance, int layerMask) => new(RayUtil.CastFromMouseAll(target, out var hits, maxDistance, layerMask), hits);
    public static Tuple<bool, RayHit[]> RayHitByMouseDetailAll(Collider target) => new(RayUtil.CastFromMouseAll(target, out var hits), hits);
    public static Tuple<bool, RayHit[]> RayHitByMouseDetailAll(Collider target, float maxDistance) => new(RayUtil.CastFromMouseAll(target, out var hits, maxDistance), hits);
    public static Tuple<bool, RayHit[]> RayHitByMouseDetailAll(Collider target, float maxDistance, int layerMask) => new(RayUtil.CastFromMouseAll(target, out var hits, maxDistance, layerMask), hits);
}
