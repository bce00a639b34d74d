namespace Engine;

/// <summary>Brings events to the components that handle them.</summary>
static class UiEvents
{
    /// <summary>The nearest object, from this one up, that handles the kind.</summary>
    public static SceneObject? Handler<T>(SceneObject? from) where T : class
    {
        if (from == null) return null;
        for (var level = from.Transform; level is not null; level = level.Parent)
            if (Handles<T>(level.Object)) return level.Object;
        return null;
    }

    /// <summary>Calls the nearest object, from this one up, that handles the kind.</summary>
    public static void Climb<T>(SceneObject? from, UiEvent data, Action<T, UiEvent> call) where T : class
    {
        if (Handler<T>(from) is { } found) Call(found, data, call);
    }

    /// <summary>Calls all handlers of one object.</summary>
    public static void Call<T>(SceneObject thing, UiEvent data, Action<T, UiEvent> call) where T : class
    {
        for (int i = 0; i < thing.Components.Count; i++)
        {
            if (thing.Components[i] is not T handler || !thing.Components[i].IsActiveAndEnabled) continue;
            data.Receiver = thing;
            try { call(handler, data); }
            catch (Exception error) { Log.Exception(error); }
        }
        data.Receiver = null; // the data outlives the scene
    }

    static bool Handles<T>(SceneObject thing) where T : class
    {
        for (int i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is T && thing.Components[i].IsActiveAndEnabled) return true;
        return false;
    }
}
