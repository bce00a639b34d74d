using System.Reflection;

namespace Fernhold;

/// <summary>Ties a script object to a scene object: it is disposed when the scene object is destroyed.</summary>
public class SEntityRef : Component
{
    public object? Target { get; set; }

    /// <summary>Lets go of the script objects on an object and the active ones below it, without disposing them.</summary>
    public static void BreakRef(SceneObject go, bool destroyRefScriptImmediately = false)
    {
        foreach (var link in go.GetAllInChildren<SEntityRef>())
        {
            link.Target = null;
            if (destroyRefScriptImmediately) link.Destroy();
        }
    }

    protected override void OnDestroyed()
    {
        if (!VrelUtil.CheckObjectDestroyed(Target))
            ILReflectCache.GetMethod(Target!.GetType(), "Dispose", 0)?.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, null, null);
    }
}
