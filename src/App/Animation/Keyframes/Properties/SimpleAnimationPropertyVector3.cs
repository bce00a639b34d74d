/*
 * Handles texts of three expressions with | between them, and leaves to derived classes what they
 * move. GetValue evaluates them into a Vector3, which ApplyTo blends and hands on; ReadFrom and
 * GetRawValue lead back from the object to text.
 */
namespace Lumetto.Yiro;

/// <summary>A property with x, y and z.</summary>
public abstract class SimpleAnimationPropertyVector3 : ISimpleAnimationProperty
{
    public SimpleAnimationPropValType ValueType { get; set; } = SimpleAnimationPropValType.Vector3;

    public static List<object> GetRawObjects(Vector3 vec) => [vec.X, vec.Y, vec.Z];

    public List<string> ExtractRawValues(string? rawValue) => string.IsNullOrEmpty(rawValue) ? ["", "", ""] : [.. SimpleAnimationPropertyUtil.Parts(rawValue)];

    public string GetRawValue(List<object>? values)
    {
        ArgumentNullException.ThrowIfNull(values);
        if (values.Count != 3) throw new ArgumentOutOfRangeException(nameof(values));
        if (!values.TrueForAll(static value => value is string or float)) throw new ArgumentException("values");
        return string.Join('|', values.Select(SimpleAnimationPropertyUtil.ToText));
    }

    public object GetValue(string? rawValue, List<SimpleAnimationDataPair>? vars)
    {
        // Empty text is not evaluated, so it leaves no line in the log.
        if (string.IsNullOrEmpty(rawValue)) return Vector3.Zero;
        string[] parts = SimpleAnimationPropertyUtil.Parts(rawValue);
        return new Vector3(Part(0), Part(1), Part(2));

        // A part that can't be evaluated becomes 0 and leaves the other two as they are.
        float Part(int place) => SimpleAnimationPropertyUtil.Evaluate(parts[place], vars);
    }

    /// <summary>
    /// Each axis is blended as a plain number, for rotations too: halfway from 350 to 10 degrees is
    /// 180, not 0.
    /// </summary>
    public void ApplyTo(SceneObject go, object val0, object val1, float t) => ApplyTo(go, (Vector3)val0 + ((Vector3)val1 - (Vector3)val0) * t);
    public abstract void ApplyTo(SceneObject go, object val);
    public abstract List<object> ReadFrom(SceneObject go);

    protected static Vector3 ToVector(object val) => val is Vector3 value ? value : throw new ArgumentException("val");
}
