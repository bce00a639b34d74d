namespace Engine;

/// <summary>What can be freed on the graphics card.</summary>
enum GpuKind { Texture, Framebuffer, Buffer, VertexArray, Program }
