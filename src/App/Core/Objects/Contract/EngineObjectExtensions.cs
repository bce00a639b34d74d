namespace Lumetto;

/// <summary>Copies and destroys engine objects from anywhere; the object on which these are called only lends its name.</summary>
public static class EngineObjectExtensions
{
    /// <summary>A copy of an object, of a component with its object, or of an asset whose data can change.</summary>
    public static T DoInstantiate<T>(this EngineObject obj, T template) where T : EngineObject => obj.DoInstantiate(template, null, false);

    public static T DoInstantiate<T>(this EngineObject obj, T template, Transform? parent, bool worldPositionStays) where T : EngineObject
    {
        if (template is SceneObject thing) return (T)(EngineObject)thing.Copy(parent, worldPositionStays);
        if (template is Asset asset) return (T)(EngineObject)CopyOf(asset);
        var component = (Component)(EngineObject)template;
        int place = component.Object.Components.ToList().IndexOf(component);
        return (T)(EngineObject)component.Object.Copy(parent, worldPositionStays).Components[place];
    }

    static Asset CopyOf(Asset asset) => asset switch
    {
        Material material => new Material(material),
        Mesh mesh => mesh.Copy(),
        Texture2D { IsPremultiplied: var isPremultiplied } picture => new Texture2D(picture.Width, picture.Height, [.. picture.Pixels])
            { Name = picture.Name, IsPremultiplied = isPremultiplied, Wrap = picture.Wrap, Filter = picture.Filter },
        Sprite sprite => new Sprite(sprite.Texture, sprite.Rect, sprite.Pivot, sprite.PixelsPerUnit, sprite.Border) { Name = sprite.Name },
        _ when asset.GetType().GetConstructor(Type.EmptyTypes) is not null => asset.CopyData(),
        _ => throw new ArgumentException($"{asset} never changes, so it is shared and not copied", nameof(asset)),
    };

    /// <summary>At the end of the frame.</summary>
    public static void DoDestroy(this EngineObject obj, EngineObject? target)
    {
        if (target == null) return;
        if (target is SceneObject thing) thing.Destroy();
        else if (target is Component component) component.Destroy();
        else ((Asset)target).Unload();
    }

    public static void DoDestory(this EngineObject obj, EngineObject? target) => obj.DoDestroy(target);

    /// <summary>A component takes its whole object with it; one of the engine's own, like a collider, goes alone.</summary>
    public static void DestorySceneObject(this EngineObject obj) =>
        obj.DoDestroy(obj is Component component && component.GetType().Assembly != typeof(Component).Assembly ? component.Object : obj);
}
