using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The window in which the game is played. Everything but drawing works the same without one.</summary>
public static unsafe class Window
{
    /// <summary>Frames in a second, at most. The display may hold it lower.</summary>
    public static int FrameRate { get; set => field = value > 0 ? value : 60; } = 60;
    static double FrameLength => 1.0 / FrameRate;

    public static bool IsOpen { get; private set; }

    /// <summary>While off, frames run as fast as without a window. For who only wants some of the pictures.</summary>
    public static bool IsDrawing { get => Gpu.IsReady; set => Gpu.IsReady = value && IsOpen; }

    public static string Title { set { if (IsOpen) Raylib.SetWindowTitle(value); } }

    /// <summary>Keeps the display on without any input.</summary>
    public static bool KeepsDisplayOn { set => DisplaySleep.IsHeld = value; }

    /// <summary>The game goes on while its window is left, until there is something that could be missed.</summary>
    public static bool IsStarting { get; set; }

    /// <summary>Asked when the player closes the window: false keeps it open.</summary>
    public static Func<bool>? Closing { get; set; }

    static volatile bool isCalled;

    /// <summary>Brings the window before all others at its next frame. Any thread may call it.</summary>
    public static void CallToFront() => isCalled = true;

    /// <summary>Opens the window. On a machine that can't show one, the program ends with a line that says why.</summary>
    public static void Open(string title, int width = 1280, int height = 720, bool hidden = false)
    {
        if (IsOpen) return; // there is one for the whole run: what was drawn with lives on its graphics card
        if (OperatingSystem.IsLinux() && IsUnset("DISPLAY") && IsUnset("WAYLAND_DISPLAY"))
            Fail("There is no display: neither DISPLAY nor WAYLAND_DISPLAY is set.");
        Raylib.SetTraceLogCallback(&WhileOpening);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | (OperatingSystem.IsMacOS() ? ConfigFlags.HighDpiWindow : 0) | (hidden ? ConfigFlags.HiddenWindow : ConfigFlags.VSyncHint));
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.Error);
        Raylib.SetExitKey(KeyboardKey.Null); // Escape is the back key
        Raylib.SetWindowMinSize(440, 400);
        IsOpen = Gpu.IsReady = true;
        Picture.Join();
        FollowSize();
    }

    /// <summary>Plays until the player closes the window, the game quits, or <paramref name="goesOn"/> says no after a frame.</summary>
    public static void Run(Func<bool>? goesOn = null)
    {
        // Signals end the process as cleanly as closing the window does.
        bool isToEnd = false, isResized = false;
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        long start = Stopwatch.GetTimestamp();
        do
        {
            long before = start;
            start = Stopwatch.GetTimestamp();
            if (isCalled) ComeToFront();
            WindowInput.FollowFocus();
            if (!Game.IsPaused)
            {
                Game.Step((float)Stopwatch.GetElapsedTime(before, start).TotalSeconds);
                // Only now, so that routines at the end of the frame can still read the picture.
                Raylib.SwapScreenBuffer();
            }
            else if (isResized)
            {
                Picture.Redraw();
                Raylib.SwapScreenBuffer();
            }
            WindowInput.Rest(FrameLength - Stopwatch.GetElapsedTime(start).TotalSeconds);
            isResized = FollowSize();
            if (isToEnd || WindowInput.TakeClosing() && Closing?.Invoke() != false) Game.Quit();
        }
        while (!Game.IsQuitting && goesOn?.Invoke() != false);
        Game.Save();

        void End(PosixSignalContext signal)
        {
            signal.Cancel = !isToEnd; // who asks twice doesn't want to wait
            isToEnd = true;
        }
    }

    static void ComeToFront()
    {
        isCalled = false;
        if (Raylib.IsWindowMinimized()) Raylib.RestoreWindow();
        Raylib.SetWindowFocused();
    }

    public static void Close()
    {
        if (!IsOpen) return;
        IsOpen = Gpu.IsReady = false;
        Raylib.CloseWindow();
    }

    /// <summary>Reads the part of the window that the picture fills, as it was last drawn.</summary>
    internal static Texture2D Read()
    {
        var (left, bottom, width, height) = Screen.PixelArea;
        int rowWidth = Raylib.GetRenderWidth(), rows = Raylib.GetRenderHeight();
        byte* read = Rlgl.ReadScreenPixels(rowWidth, rows); // with the top row first
        var all = MemoryMarshal.Cast<byte, Pixel>(new ReadOnlySpan<byte>(read, rowWidth * rows * 4));
        var pixels = new Pixel[width * height];
        for (int y = 0; y < height; y++)
            all.Slice((rows - 1 - bottom - y) * rowWidth + left, width).CopyTo(pixels.AsSpan(y * width));
        Raylib.MemFree(read);
        return new(width, height, pixels);
    }

    /// <summary>
    /// Where Raylib finds no display or no graphics driver, it says so and then crashes. So the program ends while it speaks.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void WhileOpening(int level, sbyte* format, sbyte* values)
    {
        if (level < (int)TraceLogLevel.Warning) return;
        string message = Logging.GetLogMessage((nint)format, (nint)values);
        // The numbers with which GLFW tells that it has no display, no OpenGL, an old one, or no fitting format.
        if (message.Contains("65550", StringComparison.Ordinal)) Fail("The display can't be reached: is DISPLAY right?");
        if (message.Contains("65542", StringComparison.Ordinal) || message.Contains("65543", StringComparison.Ordinal) || message.Contains("65545", StringComparison.Ordinal))
            Fail("There is no OpenGL 3.3 on this display: it needs a newer graphics driver.");
    }

    [DoesNotReturn]
    static void Fail(string reason)
    {
        Console.Error.WriteLine(reason);
        Environment.Exit(1);
    }

    static bool FollowSize() => Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    static bool IsUnset(string variable) => string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}
