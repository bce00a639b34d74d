namespace Lumetto;

/// <summary>
/// A manager that the author of a scene places: it is registered when it wakes, and never made on demand. The layers'
/// own bases decide which of several counts, and what is said when there is none.
/// </summary>
public abstract class PlacedSingleton<T> : Component where T : PlacedSingleton<T>
{
    private protected static T? registered;

    public static bool isNullOfInstance => registered == null;

    /// <summary>The active one in the scene that was loaded first, or last, if none is registered.</summary>
    private protected static T? Look(bool forLast)
    {
        if (registered != null) return registered;
        var there = SceneObject.All<T>();
        return registered = forLast ? there.FindLast(static found => found.Object.ActiveInScene) : there.Find(static found => found.Object.ActiveInScene);
    }

    /// <summary>Only null can take the place of a registered one.</summary>
    private protected static void KeepFirst(T? newcomer)
    {
        if (registered == null || newcomer == null) registered = newcomer;
    }
}
