namespace Fernhold;

/// <summary>Ends script objects whose scene objects are gone without a word, since they were never active, or whose library leaves.</summary>
public static class ExitBin
{
    static readonly List<(SObject Script, SceneObject Thing)> bound = [];

    public static void Add(SObject script, SceneObject thing) => bound.Add((script, thing));

    /// <summary>Called by the app every few seconds.</summary>
    public static void CheckDestroyed()
    {
        foreach (var (script, thing) in bound.ToArray())
            if (thing.IsDestroyed) End(script);
        bound.RemoveAll(static pair => pair.Script.Destroyed);
    }

    /// <summary>Called by the app before it unloads the library.</summary>
    public static void Dump()
    {
        foreach (var (script, _) in bound.ToArray()) End(script);
        bound.Clear();
    }

    /// <summary>Each ends for itself.</summary>
    static void End(SObject script)
    {
        try { script.Dispose(); }
        catch (Exception error) { Log.Exception(error); }
    }
}
