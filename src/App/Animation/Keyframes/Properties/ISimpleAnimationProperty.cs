namespace Lumetto.Yiro;

/// <summary>Turns the texts of key frames into values, and gives these to an object.</summary>
public interface ISimpleAnimationProperty
{
    string GetRawValue(List<object>? values);

    /// <summary>An expression for each part of the value.</summary>
    List<string> ExtractRawValues(string? rawValue);
    object GetValue(string? rawValue, List<SimpleAnimationDataPair>? vars);
    SimpleAnimationPropValType ValueType { get; }
    void ApplyTo(SceneObject go, object val);

    /// <param name="t">How much of the way is done; it may lead beyond the end.</param>
    void ApplyTo(SceneObject go, object val0, object val1, float t);
    List<object> ReadFrom(SceneObject go);
}
