namespace Engine;

/// <summary>Values that all materials share: the uniforms of shaders whose names don't begin with an underscore.</summary>
static class SharedValues
{
    static readonly Dictionary<int, Vector4> values = [];

    /// <summary>Rises with each change.</summary>
    public static int Version { get; private set; }

    public static void Set(int property, Vector4 value)
    {
        if (values.TryGetValue(property, out var before) && before == value) return;
        values[property] = value;
        Version++;
    }

    public static Vector4 Get(in ShaderProperty property) => values.TryGetValue(property.Number, out var value) ? value : property.Default;
}
