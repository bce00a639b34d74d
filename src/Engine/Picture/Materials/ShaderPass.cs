namespace Engine;

/// <summary>One way of drawing of a shader: its code and how its result meets the picture.</summary>
public sealed record ShaderPass(string Vertex, string Fragment, BlendMode Blend, CullMode Cull, DepthMode Depth)
{
    /// <summary>Made when it is first drawn.</summary>
    internal GpuProgram? Program;
}
