/// <summary>Switches and layers of scene objects, and descriptions of enumerations.</summary>
public static class SceneObjectExtension
{
    public static void ToggleActive(this SceneObject thing) => thing.Active = !thing.Active;
    public static string GetEnumDescription(this Enum value) => Lumetto.EnumExtension.GetDescription(value);
    public static void SetLayer(this SceneObject thing, int layer, bool includeChild = true) =>
        Lumetto.CodingTools.SceneObjectExtension.SetLayer(thing, layer, includeChild);
}
