namespace Lumetto.Yiro;

/// <summary>Everything under the pointer, widgets and colliders alike, the topmost first.</summary>
public static class UniversalRaycaster
{
    public static List<PointerHit> Cast(int layerMask = Layers.RayMask) => Cast(Input.MousePosition, layerMask);

    /// <summary>The same under any finger.</summary>
    public static List<PointerHit> Cast(Vector2 point, int layerMask = Layers.RayMask)
    {
        var hits = Pointers.CastAll(point);
        hits.RemoveAll(hit => (layerMask & (1 << hit.Object!.Layer)) == 0);
        return hits;
    }

    public static bool IsOnTop(SceneObject go, int layerMask = Layers.RayMask) => Cast(layerMask) is [var top, ..] && top.Object == go;
}
