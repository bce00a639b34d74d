namespace Engine;

/// <summary>One way of drawing of a shader: its code and how its result meets the picture.</summary>
public sealed record ShaderPass(string Vertex, string Fragment, BlendMode Blend, CullMode Cull, DepthMode Depth)
{
    const string underWater = "UNDER_WATER";

    /// <summary>Its code has parts for scenes under water only, which would cost every pixel on dry land.</summary>
    readonly bool differsUnderWater = Fragment.Contains(underWater, StringComparison.Ordinal);
    GpuProgram? dry, wet;

    /// <summary>Made when it is first drawn.</summary>
    internal GpuProgram ProgramOf(Shader shader, bool isUnderWater)
    {
        if (!isUnderWater || !differsUnderWater) return dry ??= GpuProgram.Of(shader, this, "");
        return wet ??= GpuProgram.Of(shader, this, $"#define {underWater}\n");
    }
}
