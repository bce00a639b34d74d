/*
 * Keeps one drawer for each object: a repeated call replaces its callback, and a null one leaves
 * it in place, drawing nothing.
 */
namespace Lumetto.CodingTools;

/// <summary>Draws with the debugging GUI for any object.</summary>
public static class GUIExtension
{
    public static BehaviourOnGUI OnGUI(this SceneObject obj, Action? callback)
    {
        var drawer = obj.GetOrAdd<BehaviourOnGUI>();
        drawer.OnBehaviourGUI(callback);
        return drawer;
    }

    public static BehaviourOnGUI OnGUI(this Transform transform, Action? callback) => transform.Object.OnGUI(callback);
}
