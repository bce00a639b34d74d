namespace Engine;

/// <summary>Finds the collider under a pointer, as the cameras on the screen see it.</summary>
sealed class ColliderRaycaster : IPointerRaycaster
{
    public PointerHit Cast(Vector2 point)
    {
        var nearest = default(PointerHit);
        var share = point / new Vector2(Screen.Width, Screen.Height);
        foreach (var camera in Camera.Looking)
        {
            if (camera.Target != null || !camera.View.Contains(share)) continue;
            if (!Physics.Raycast(camera.ScreenRay(point), out var met, camera.Far - camera.Near, camera.CullingMask & Layers.RayMask)) continue;
            var hit = new PointerHit(met.Object, met.Point) { Camera = camera, Distance = met.Distance };
            if (hit.IsBefore(nearest)) nearest = hit;
        }
        return nearest;
    }
}
