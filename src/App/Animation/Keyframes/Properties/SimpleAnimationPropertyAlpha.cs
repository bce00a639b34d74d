/*
 * Reads and writes how opaque an object is. Both directions try the same places in the same order
 * and stop at the first that exists, so what is read is also what would be set. Finding none is
 * only logged.
 */
namespace Lumetto.Yiro;

/// <summary>How much can be seen of an object: as its own component says, else of its graphic, else of its renderer.</summary>
public class SimpleAnimationPropertyAlpha : SimpleAnimationPropertyFloat
{
    const string color = "_Color", alpha = "_Alpha";

    public override void ApplyTo(SceneObject go, object val)
    {
        // The blending in the base class hands over a boxed float; another type, even an int, is
        // refused.
        if (val is not float value) throw new ArgumentException("val");
        if (go.Get<ISimpleAnimiationAlphaAdaptor>() is { } own) own.SetAlpha(value);
        else if (go.Get<Graphic>() is { } graphic) graphic.Alpha = value;
        else if (Material(go, color) is { } colored) colored.SetColor(color, colored.GetColor(color).WithAlpha(value));
        else if (Material(go, alpha) is { } clear) clear.SetFloat(alpha, value);
        else YLog.Warning("找不到可设置Alpha的组件！");
    }

    public override List<object> ReadFrom(SceneObject go)
    {
        if (go.Get<ISimpleAnimiationAlphaAdaptor>() is { } own) return [own.GetAlpha()];
        if (go.Get<Graphic>() is { } graphic) return [graphic.Alpha];
        if (Material(go, color) is { } colored) return [colored.GetColor(color).a];
        if (Material(go, alpha) is { } clear) return [clear.GetFloat(alpha)];
        YLog.Error("找不到可读取Alpha的组件！");
        // Still one value, as GetRawValue takes no other count.
        return [0f];
    }

    /// <summary>
    /// Null also when the material lacks the property, so that callers go on to their next choice.
    /// </summary>
    static Material? Material(SceneObject go, string property) => go.Get<Renderer>()?.Material is { } material && material.Has(property) ? material : null;
}
