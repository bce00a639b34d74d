namespace Engine;

/// <summary>A value that materials give to a shader.</summary>
public readonly record struct ShaderProperty(int Number, string Name, string Type, Vector4 Default)
{
    public bool IsTexture => Type == "sampler2D";
}
