/*
 * Wraps an object's active flag, layer and lifetime in extension methods, so that calls read as
 * verbs. Show and Hide on a transform act on its scene object. DontDestroyOnLoad and DestroyOnLoad
 * are a pair, of which the second ends what the first began.
 */
namespace Lumetto.CodingTools;

/// <summary>Short verbs for scene objects.</summary>
public static class SceneObjectExtension
{
    public static void Show(this SceneObject obj) => obj.Active = true;
    public static void Show(this Transform transform) => transform.Object.Active = true;
    public static void Hide(this SceneObject obj) => obj.Active = false;
    public static void Hide(this Transform transform) => transform.Object.Active = false;

    public static void SetLayer(this SceneObject obj, int layer, bool includeChild = true)
    {
        obj.Layer = layer;
        if (!includeChild) return;
        // The call leaves out includeChild, which is then true, so the layer reaches grandchildren
        // and all deeper levels.
        foreach (var child in obj.Transform.Children) child.Object.SetLayer(layer);
    }

    public static void DestroySelf(this SceneObject obj, float time = 0) => obj.Destroy(time);
    public static void DontDestroyOnLoad(this SceneObject obj) => obj.Keep();

    /// <summary>Gives the object back to the active scene, to end with it.</summary>
    public static void DestroyOnLoad(this SceneObject obj) => Scenes.Active.Take(obj);
}
