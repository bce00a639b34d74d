namespace Lumetto.Yiro;

/// <summary>Everything under the pointer, widgets and colliders alike, the topmost first.</summary>
public static class UniversalRaycaster
{
    public static List<PointerHit> Cast(int layerMask = Layers.RayMask)
    {
        var hits = Pointers.CastAll(Input.MousePosition);
        hits.RemoveAll(hit => (layerMask & (1 << hit.Object!.Layer)) == 0);
        return hits;
    }

    public static bool IsOnTop(SceneObject go, int layerMask = Layers.RayMask) => Cast(layerMask) is [var top, ..] && top.Object == go;
}
