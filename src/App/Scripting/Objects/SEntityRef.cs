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

    /// <summary>Objects of the layer itself, such as clocks, have other owners.</summary>
    protected override void OnDestroyed()
    {
        if (Target is not null && VrelUtil.IsA(Target, VrelUtil.SObjectClassFullName) && !VrelUtil.CheckObjectDestroyed(Target))
            ILReflectCache.GetMethod(Target.GetType(), "Dispose", 0)?.Invoke(Target, BindingFlags.DoNotWrapExceptions, null, null, null);
    }
}
