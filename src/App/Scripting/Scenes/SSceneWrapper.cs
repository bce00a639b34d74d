/*
 * Forwards ids, names and groups of scene objects to a script scene held as a plain object, whose
 * methods are found by reflection. Each public method passes its own name to Call, so renaming one
 * here changes which method is looked up there.
 */
using System.Reflection;

namespace Fernhold.Bridging;

/// <summary>Lets the app name scene objects for a script scene.</summary>
public class SSceneWrapper(object origin)
{
    public object Origin { get; } = origin;

    public void RegisterID(string id, SceneObject go) => Call(nameof(RegisterID), id, go);
    public void UnRegisterID(string id, SceneObject go) => Call(nameof(UnRegisterID), id, go);
    public void RegisterName(string name, SceneObject go) => Call(nameof(RegisterName), name, go);
    public void UnRegisterName(string name, SceneObject go) => Call(nameof(UnRegisterName), name, go);
    public void RegisterGroup(string groupName, SceneObject go) => Call(nameof(RegisterGroup), groupName, go);
    public void UnRegisterGroup(string groupName, SceneObject go) => Call(nameof(UnRegisterGroup), groupName, go);

    void Call(string method, string name, SceneObject go)
    {
        // A destroyed scene is left alone, and a method that isn't found is skipped without a log.
        if (VrelUtil.CheckObjectDestroyed(Origin)) return;
        ILReflectCache.GetMethod(Origin.GetType(), method, 2)?.Invoke(Origin, BindingFlags.DoNotWrapExceptions, null, [name, go], null);
    }
}
