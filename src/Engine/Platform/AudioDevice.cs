using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The machine's loudspeaker. It asks for samples on a thread of its own, whatever the game does meanwhile.</summary>
sealed unsafe class AudioDevice
{
    const int BufferFrames = 1024;   // 21 ms: short enough for a button, long enough for a collection of garbage

    /// <summary>What the library leaves of each side of a stream that it pans to the middle.</summary>
    const float MiddleGain = 0.6875f;

    static Mixer? mixer;
    static long played;

    AudioStream stream;

    AudioDevice() { }

    /// <summary>Frames asked for until now. It stands still when the device is gone.</summary>
    public long Played => Interlocked.Read(ref played);

    /// <summary>Looks for a device, which may take a while and can be done on any thread. False on a machine without sound.</summary>
    public static bool Find()
    {
        QuietAlsa();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return Raylib.IsAudioDeviceReady();
    }

    /// <summary>The sound cards and sound servers that this machine shows, where it shows them. When they change, a search is worth it.</summary>
    public static string Signs()
    {
        string servers = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "";
        string[] places = ["/dev/snd", Path.Combine(servers, "pulse"), .. Directory.Exists(servers) ? Directory.GetFileSystemEntries(servers, "pipewire*") : []];
        return string.Join(' ', places.SelectMany(static place => Directory.Exists(place) ? Directory.GetFileSystemEntries(place) : File.Exists(place) ? [place] : []));
    }

    /// <summary>Lets the device that was found play.</summary>
    public static AudioDevice Start(Mixer source)
    {
        mixer = source;
        Raylib.SetAudioStreamBufferSizeDefault(BufferFrames);
        var device = new AudioDevice { stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2) };
        Raylib.SetAudioStreamVolume(device.stream, 1 / MiddleGain);
        Raylib.SetAudioStreamCallback(device.stream, &Fill);
        Raylib.PlayAudioStream(device.stream);
        return device;
    }

    public void Close()
    {
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        mixer = null;
    }

    /// <summary>On a machine without sound, the system's library would fill the console with its search.</summary>
    static void QuietAlsa()
    {
        if (NativeLibrary.TryLoad("libasound.so.2", out nint library) && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)set)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        var samples = new Span<float>(buffer, (int)frames * 2);
        try
        {
            mixer?.Fill(samples);
        }
        catch (Exception error)
        {
            // Nothing above this frame could catch it: the game would end.
            samples.Clear();
            Log.Exception(error);
        }
        Interlocked.Add(ref played, frames);
    }
}
