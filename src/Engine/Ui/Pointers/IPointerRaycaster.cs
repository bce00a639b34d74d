namespace Engine;

/// <summary>Finds what lies under a pointer among one kind of things: canvases, colliders. Add it to <see cref="Pointers.Raycasters"/>.</summary>
public interface IPointerRaycaster
{
    /// <summary>The first thing that covers all others of its kind, or a hit without an object.</summary>
    /// <param name="point">In screen units from the bottom left.</param>
    PointerHit Cast(Vector2 point);

    /// <summary>Adds everything of its kind at that point, what covers others before them.</summary>
    void CastAll(Vector2 point, List<PointerHit> hits)
    {
        if (Cast(point) is { Object: not null } hit) hits.Add(hit);
    }
}
