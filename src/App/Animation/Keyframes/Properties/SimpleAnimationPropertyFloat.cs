/*
 * Handles key frames whose text is a single expression, and leaves to derived classes how the
 * number reaches the object. Values travel as boxed floats.
 */
namespace Lumetto.Yiro;

/// <summary>A property that is one number.</summary>
public abstract class SimpleAnimationPropertyFloat : ISimpleAnimationProperty
{
    public SimpleAnimationPropValType ValueType => SimpleAnimationPropValType.Float;

    public List<string> ExtractRawValues(string? rawValue) => [string.IsNullOrEmpty(rawValue) ? "0" : rawValue];

    public string GetRawValue(List<object>? values)
    {
        ArgumentNullException.ThrowIfNull(values);
        return values is [var value] ? SimpleAnimationPropertyUtil.ToText(value) : throw new ArgumentOutOfRangeException(nameof(values));
    }

    public object GetValue(string? rawValue, List<SimpleAnimationDataPair>? vars) => SimpleAnimationPropertyUtil.Evaluate(rawValue, vars);

    /// <summary>
    /// Both must be boxed floats, as unboxing doesn't convert. From 2 to 6, a t of 0.25 gives 3 and
    /// one of 1.5 gives 8.
    /// </summary>
    public void ApplyTo(SceneObject go, object val0, object val1, float t) => ApplyTo(go, (float)val0 + ((float)val1 - (float)val0) * t);
    public abstract void ApplyTo(SceneObject go, object val);
    public abstract List<object> ReadFrom(SceneObject go);
}
