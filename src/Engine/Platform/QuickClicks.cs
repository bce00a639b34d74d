/*
 * Hears raw button events from the X server over a connection of its own, using the XInput2
 * extension. Begin connects and asks for the events; Listen then empties the queue without waiting
 * and raises Count for each left press followed by a release. WindowInput compares Count with the
 * clicks Raylib reported and plays the missing ones. Where Begin can't connect, display stays 0,
 * Listen does nothing and Count remains 0.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Counts the left button's clicks beside Raylib, which misses those that are over at its next look: many touchpads
/// send press and release together. Only for X11; elsewhere there is nothing to hear.
/// </summary>
static unsafe partial class QuickClicks
{
    const int GenericEvent = 35, AllMasterDevices = 1, RawPress = 15, RawRelease = 16;

    static nint display;
    /// <summary>
    /// The extension's number on this server, by which Listen knows its events.
    /// </summary>
    static int input;
    static bool isPressed;

    /// <summary>Clicks until now, anywhere on the desktop.</summary>
    public static int Count { get; private set; }

    public static void Begin()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            // A null name means the display in DISPLAY. The libraries load at their first call, so
            // a missing libXi shows only after this has succeeded; the catch then sets display
            // back to 0.
            display = XOpenDisplay(0);
            if (display == 0 || XQueryExtension(display, "XInputExtension", out input, out _, out _) == 0) { display = 0; return; }
            // The server must be told the version before events are chosen. From 2.1 on, raw
            // events also arrive while another program has grabbed the pointer.
            int major = 2, minor = 1;
            XIQueryVersion(display, ref major, ref minor);
            // One bit for each event number, eight to a byte: 15 is bit 7 of byte 1, 16 is bit 0
            // of byte 2.
            byte* wanted = stackalloc byte[3] { 0, 1 << (RawPress - 8), 1 << (RawRelease - 16) };
            var mask = new EventMask { Device = AllMasterDevices, Length = 3, Bits = wanted };
            // Raw events are sent to root windows only, which is why clicks on the whole desktop
            // are heard.
            XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            XFlush(display);
        }
        catch (DllNotFoundException) { display = 0; }
    }

    public static void Listen()
    {
        if (display == 0) return;
        // Xlib's XEvent is 24 longs in size, and XNextEvent fills in a whole one.
        nint* heard = stackalloc nint[24];
        var cookie = (Cookie*)heard;
        // XNextEvent would block on an empty queue, so XPending is asked first.
        while (XPending(display) > 0)
        {
            XNextEvent(display, heard);
            // XGetEventData comes last because what it fetches must be freed below; events skipped
            // here have fetched nothing.
            if (cookie->Type != GenericEvent || cookie->Extension != input || XGetEventData(display, cookie) == 0) continue;
            if (((RawEvent*)cookie->Data)->Button == 1)
            {
                // A release without a press heard before, as when the button was already down at
                // Begin, doesn't count.
                if (isPressed && cookie->Kind == RawRelease) Count++;
                isPressed = cookie->Kind == RawPress;
            }
            XFreeEventData(display, cookie);
        }
    }

    struct EventMask { public int Device, Length; public byte* Bits; }

    // As X11 lays them out.
    readonly record struct Cookie(int Type, nint Serial, int IsSent, nint Display, int Extension, int Kind, uint Number, nint Data);
    /// <summary>
    /// Only the leading fields, up to the one needed. It is read through a pointer, so their order
    /// and sizes must stay as they are.
    /// </summary>
    readonly record struct RawEvent(int Type, nint Serial, int IsSent, nint Display, int Extension, int Kind, nint Time, int Device, int Source, int Button);

    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial nint XDefaultRootWindow(nint display);
    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);
    [LibraryImport("libX11.so.6")] private static partial int XFlush(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XPending(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XNextEvent(nint display, nint* heard);
    [LibraryImport("libX11.so.6")] private static partial int XGetEventData(nint display, Cookie* cookie);
    [LibraryImport("libX11.so.6")] private static partial void XFreeEventData(nint display, Cookie* cookie);
    [LibraryImport("libXi.so.6")] private static partial int XIQueryVersion(nint display, ref int major, ref int minor);
    [LibraryImport("libXi.so.6")] private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);
}
