using System.Runtime.InteropServices;
using Tmds.DBus.Protocol;

namespace Engine;

/// <summary>Keeps the display on while a child watches without touching. While the game is paused it may go dark.</summary>
static partial class DisplaySleep
{
    const int KeepOn = 0; // to X11's screen saver: begin to count anew

    static readonly Timer reminder = new(static _ => Remind());
    static DBusConnection? desktop;
    static nint display;

    public static bool IsHeld
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) Game.PauseChanged += Update;
            else Game.PauseChanged -= Update;
            Update();
        }
    }

    static void Update()
    {
        bool isOn = IsHeld && !Game.IsPaused && Window.IsOpen && OperatingSystem.IsLinux();
        // The display may be set to go dark after a minute.
        reminder.Change(isOn ? TimeSpan.Zero : Timeout.InfiniteTimeSpan, TimeSpan.FromSeconds(30));
        desktop?.Dispose(); // with the connection ends what was asked over it
        desktop = null;
        if (isOn && DBusAddress.Session is { Length: > 0 } address) _ = Ask(desktop = new(address));
    }

    /// <summary>Desktops count by their own clocks.</summary>
    static async Task Ask(DBusConnection connection)
    {
        try
        {
            await connection.ConnectAsync().ConfigureAwait(false);
            await connection.CallMethodAsync(Request()).ConfigureAwait(false);
        }
        catch (Exception error) when (error is DBusConnectionException or DBusMessageException or ObjectDisposedException or IOException)
        {
            // Not every desktop can be asked.
        }

        MessageBuffer Request()
        {
            using var writer = connection.GetMessageWriter();
            writer.WriteMethodCallHeader("org.freedesktop.ScreenSaver", "/org/freedesktop/ScreenSaver", "org.freedesktop.ScreenSaver", "Inhibit", "ss");
            writer.WriteString("Zorbly");
            writer.WriteString("A child is playing");
            return writer.CreateMessage();
        }
    }

    static void Remind()
    {
        try
        {
            if (display == 0) display = XOpenDisplay(0);
            if (display == 0) return;
            XForceScreenSaver(display, KeepOn);
            XFlush(display);
        }
        catch (DllNotFoundException) { }
    }

    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XForceScreenSaver(nint display, int mode);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(nint display);
}
