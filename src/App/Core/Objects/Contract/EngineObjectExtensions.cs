namespace Lumetto;

/// <summary>Copies and destroys engine objects from anywhere; the object on which these are called only lends its name.</summary>
public static class EngineObjectExtensions
{
    /// <summary>A copy of an object, of a component with its object, or of a material.</summary>
    public static T DoInstantiate<T>(this EngineObject obj, T template) where T : EngineObject => obj.DoInstantiate(template, null, false);

    public static T DoInstantiate<T>(this EngineObject obj, T template, Transform? parent, bool worldPositionStays) where T : EngineObject
    {
        if (template is SceneObject thing) return (T)(EngineObject)thing.Copy(parent, worldPositionStays);
        if (template is Material material) return (T)(EngineObject)new Material(material);
        if (template is not Component component) throw new ArgumentException($"{template} is shared, not copied", nameof(template));
        int place = component.Object.Components.ToList().IndexOf(component);
        return (T)(EngineObject)component.Object.Copy(parent, worldPositionStays).Components[place];
    }

    /// <summary>At the end of the frame.</summary>
    public static void DoDestroy(this EngineObject obj, EngineObject? target)
    {
        if (target == null) return;
        if (target is SceneObject thing) thing.Destroy();
        else if (target is Component component) component.Destroy();
        else ((Asset)target).Unload();
    }

    public static void DoDestory(this EngineObject obj, EngineObject? target) => obj.DoDestroy(target);

    /// <summary>A component takes its whole object with it.</summary>
    public static void DestorySceneObject(this EngineObject obj) => obj.DoDestroy(obj is Component component ? component.Object : obj);
}
