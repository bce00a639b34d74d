/*
 * Casts one ray per looking camera whose area holds the point, limited to that camera's depth
 * range and layers; Cast keeps a single hit across them, while CastAll appends to the caller's
 * list without clearing or sorting it.
 */
namespace Engine;

/// <summary>Finds the collider under a pointer, as the cameras on the screen see it.</summary>
sealed class ColliderRaycaster : IPointerRaycaster
{
    public PointerHit Cast(Vector2 point)
    {
        var nearest = default(PointerHit);
        foreach (var camera in Camera.Looking)
        {
            if (!camera.IsUnder(point) || !Physics.Raycast(camera.ScreenRay(point), out var met, camera.Far - camera.Near, MaskOf(camera))) continue;
            var hit = HitOf(met, camera);
            // The first comparison is against a default hit, which is also what the caller gets
            // back when no camera meets anything.
            if (hit.IsBefore(nearest)) nearest = hit;
        }
        return nearest;
    }

    public void CastAll(Vector2 point, List<PointerHit> hits)
    {
        foreach (var camera in Camera.Looking)
        {
            if (!camera.IsUnder(point)) continue;
            foreach (var met in Physics.RaycastAll(camera.ScreenRay(point), camera.Far - camera.Near, MaskOf(camera))) hits.Add(HitOf(met, camera));
        }
    }

    static int MaskOf(Camera camera) => camera.CullingMask & Layers.RayMask;
    static PointerHit HitOf(in RayHit met, Camera camera) => new(met.Object, met.Point) { Camera = camera, Distance = met.Distance };
}
