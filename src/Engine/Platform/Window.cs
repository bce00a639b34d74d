using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The window in which the game is played. Everything else works the same without one.</summary>
public static unsafe class Window
{
    public static bool IsOpen => Gpu.IsReady;

    /// <summary>The player wants to close it.</summary>
    public static bool IsClosing => Raylib.WindowShouldClose();

    /// <summary>Opens the window. When this machine can't show one, the reason comes back in words for its user.</summary>
    public static string? Open(string title, int width = 1280, int height = 720, bool hidden = false)
    {
        // Raylib crashes without a display, so it must not even be asked.
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY"))
            return "There is no display: neither DISPLAY nor WAYLAND_DISPLAY is set.";
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | (hidden ? ConfigFlags.HiddenWindow : 0));
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady()) return "The window can't be opened: this needs a graphics driver with OpenGL 3.3 or newer.";
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(440, 400);
        Gpu.IsReady = true;
        Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        return null;
    }

    public static void Close()
    {
        if (!IsOpen) return;
        Gpu.IsReady = false;
        Raylib.CloseWindow();
    }

    /// <summary>Shows the drawn picture, waits for the time of the next one and takes in what the player did.</summary>
    internal static void Show()
    {
        Raylib.SwapScreenBuffer();
        Raylib.PollInputEvents();
        Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    internal static bool IsMinimized => Raylib.IsWindowMinimized();

    /// <summary>The finished picture, from the bottom row up, as long as it isn't shown yet.</summary>
    internal static Texture2D Read()
    {
        var (left, bottom, width, height) = Screen.PixelArea;
        int rowWidth = Raylib.GetRenderWidth(), rows = Raylib.GetRenderHeight();
        // It comes with the top row first.
        byte* read = Rlgl.ReadScreenPixels(rowWidth, rows);
        var all = MemoryMarshal.Cast<byte, Pixel>(new ReadOnlySpan<byte>(read, rowWidth * rows * 4));
        var pixels = new Pixel[width * height];
        for (int y = 0; y < height; y++)
            all.Slice((rows - 1 - bottom - y) * rowWidth + left, width).CopyTo(pixels.AsSpan(y * width));
        Raylib.MemFree(read);
        return new(width, height, pixels);
    }

    static bool IsUnset(string variable) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}
