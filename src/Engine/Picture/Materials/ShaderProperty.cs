namespace Engine;

/// <summary>A value that materials give to a shader.</summary>
public readonly record struct ShaderProperty(int Number, string Name, string Type, Vector4 Default)
{
    /// <summary>All materials have the same value: see <see cref="SharedValues"/>.</summary>
    internal bool IsShared => Name[0] != '_';
    public bool IsTexture => Type == "sampler2D";
}
