using Lumetto.zorblyV2;

// What was laid out for one shape of screen, on a wider one.
public partial class CommonUtility
{
    /// <summary>Stretches an object along one axis on screens that are wider than it was made for.</summary>
    /// <param name="obj">May be missing.</param>
    /// <param name="defaultProportion">Width by height of the widest screen that it fills as it is.</param>
    /// <param name="xyzType">"x", "y", or anything else for z.</param>
    public static void ObjScaleAdapter(SceneObject? obj, float defaultProportion, string xyzType)
    {
        if (obj == null || Screen.Shape <= defaultProportion) return;
        DebugHelper.LogError("----------修改物体scale----------" + obj.Name);
        float factor = Screen.Shape / defaultProportion;
        obj.Transform.LocalScale *= xyzType switch { "x" => new Vector3(factor, 1, 1), "y" => new(1, factor, 1), _ => new(1, 1, factor) };
    }
}
