using Raylib_cs;

namespace Engine;

/// <summary>A picture on the graphics card that can be drawn into, with a depth buffer.</summary>
sealed class GpuTarget : IDisposable
{
    const FramebufferAttachTextureType renderBuffer = (FramebufferAttachTextureType)200; // the binding lacks its name

    readonly uint depth;

    public GpuTarget(int width, int height)
    {
        Picture = new(width, height);
        depth = Rlgl.LoadTextureDepth(width, height, true);
        Framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(Framebuffer, Picture.Id, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(Framebuffer, depth, FramebufferAttachType.Depth, renderBuffer, 0);
        Gpu.ForgetTarget();
    }

    ~GpuTarget() => Gpu.FreeLater(GpuKind.Framebuffer, Framebuffer);

    public GpuTexture Picture { get; }
    public uint Framebuffer { get; }

    public void Dispose()
    {
        Gpu.FreeLater(GpuKind.Framebuffer, Framebuffer); // its depth buffer goes with it
        Picture.Dispose();
        GC.SuppressFinalize(this);
    }
}
