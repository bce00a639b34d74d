using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// Draws the cameras' picture with four samples for each pixel: the finest rims, and cheap on a graphics card. A
/// software renderer would spend more on them than on all the drawing.
/// </summary>
static unsafe class FineScreen
{
    const int samples = 4;            // for each pixel
    const int colorFormat = 0x8058;   // RGBA with 8 bits each
    const int depthFormat = 0x81A6;   // 24 bits
    const uint renderbuffer = 0x8D41, wholeFramebuffer = 0x8D40, readFramebuffer = 0x8CA8, drawFramebuffer = 0x8CA9;
    const uint colorAttachment = 0x8CE0, depthAttachment = 0x8D00, colorBit = 0x4000, nearest = 0x2600;

    // Raylib's library has loaded them, but gives no calls of its own for them.
    static readonly delegate* unmanaged<int, uint*, void> generate = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
    static readonly delegate* unmanaged<uint, uint, void> bind = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
    static readonly delegate* unmanaged<uint, int, uint, int, int, void> store = (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
    static readonly delegate* unmanaged<uint, uint, uint, uint, void> attach = (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> blit =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("glBlitFramebuffer");

    static readonly delegate* unmanaged<int, int, int, int, int, int, void*, void> read = (delegate* unmanaged<int, int, int, int, int, int, void*, void>)Find("glReadPixels");

    static (int Width, int Height) size;
    static uint framebuffer, color, depth;

    /// <summary>Whether this machine has a graphics card that can.</summary>
    public static bool IsCheap { get; } = blit != null && store != null && !IsSoftware;

    /// <summary>What stands for the window while the cameras draw; 0 is the window itself.</summary>
    public static uint Framebuffer { get; private set; }

    public static void Begin()
    {
        var window = (Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        if (window != size) Make(window);
        Framebuffer = framebuffer;
        Gpu.ForgetTarget();
    }

    /// <summary>Puts the smoothed picture into the window.</summary>
    public static void End()
    {
        if (Framebuffer == 0) return;
        Framebuffer = 0;
        var picture = Screen.PixelArea; // around it, the window stays as it was cleared
        Copy(framebuffer, picture, 0, picture.X, picture.Y);
    }

    /// <summary>Copies a part of one framebuffer to a place in another, with each pixel's samples made one.</summary>
    public static void Copy(uint from, RectInt part, uint to, int left, int bottom)
    {
        Gpu.Clip(null);
        Rlgl.BindFramebuffer(readFramebuffer, from);
        Rlgl.BindFramebuffer(drawFramebuffer, to);
        blit(part.X, part.Y, part.X + part.Width, part.Y + part.Height, left, bottom, left + part.Width, bottom + part.Height, colorBit, nearest);
        Gpu.ForgetTarget();
    }

    /// <summary>Reads a part of the present target as a window has it: blue before red, the lowest row first. Raylib's own way copies twice.</summary>
    public static void Read(int left, int bottom, int width, int height, uint[] pixels)
    {
        const int blueFirst = 0x80E1, bytes = 0x1401;
        fixed (uint* start = pixels) read(left, bottom, width, height, blueFirst, bytes, start);
    }

    /// <summary>The same with red first.</summary>
    public static void Read(int left, int bottom, int width, int height, Span<Pixel> pixels)
    {
        const int redFirst = 0x1908, bytes = 0x1401;
        fixed (Pixel* start = pixels) read(left, bottom, width, height, redFirst, bytes, start);
    }

    static void Make((int Width, int Height) window)
    {
        if (framebuffer == 0)
        {
            framebuffer = Rlgl.LoadFramebuffer();
            uint made;
            generate(1, &made);
            color = made;
            generate(1, &made);
            depth = made;
        }
        size = window;
        Store(color, colorFormat, colorAttachment);
        Store(depth, depthFormat, depthAttachment);
    }

    static void Store(uint buffer, uint format, uint place)
    {
        bind(renderbuffer, buffer);
        store(renderbuffer, samples, format, size.Width, size.Height);
        Rlgl.BindFramebuffer(wholeFramebuffer, framebuffer);
        attach(wholeFramebuffer, place, renderbuffer, buffer);
        Rlgl.BindFramebuffer(wholeFramebuffer, 0);
        bind(renderbuffer, 0);
    }

    /// <summary>Whether the processor draws, for want of a graphics card.</summary>
    public static bool IsSoftware { get; } = NamesSoftware();

    static bool NamesSoftware()
    {
        const uint renderer = 0x1F01;
        var text = (delegate* unmanaged<uint, byte*>)Find("glGetString");
        string name = text == null ? "" : Marshal.PtrToStringUTF8((nint)text(renderer)) ?? "";
        return Array.Exists<string>(["llvmpipe", "softpipe", "SwiftShader"], name.Contains);
    }

    static void* Find(string call)
    {
        var library = NativeLibrary.Load(Raylib.NativeLibName, typeof(Raylib).Assembly, null);
        return NativeLibrary.TryGetExport(library, "glad_" + call, out nint pointer) ? *(void**)pointer : null;
    }
}
