using System.Diagnostics;
using System.Globalization;

namespace Engine;

/// <summary>Writes down how long each part of every frame takes, as a table that spreadsheets read. Costs nothing while it is off.</summary>
public static class Profiler
{
    static readonly List<(string Part, double Milliseconds)> parts = [];
    static StreamWriter? file;
    static bool isFirst;
    static long last, allocated; // last is 0 until the first whole frame

    /// <summary>Begins a new file, or goes on without one if it can't be written.</summary>
    public static void Record(string path)
    {
        Stop();
        try { file = new(path); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Exception(error); }
        isFirst = true;
        last = 0;
    }

    public static void Stop()
    {
        file?.Dispose();
        file = null;
    }

    internal static void BeginFrame()
    {
        if (file is null) return;
        parts.Clear();
        allocated = GC.GetAllocatedBytesForCurrentThread();
        last = Stopwatch.GetTimestamp();
    }

    /// <summary>What was done since the last mark belongs to this part.</summary>
    internal static void Mark(string part)
    {
        if (file is null || last == 0) return;
        long now = Stopwatch.GetTimestamp();
        parts.Add((part, Stopwatch.GetElapsedTime(last, now).TotalMilliseconds));
        last = now;
    }

    internal static void EndFrame()
    {
        if (file is null || last == 0) return;
        long bytes = GC.GetAllocatedBytesForCurrentThread() - allocated;
        if (isFirst) file.WriteLine($"frame,{string.Join(',', parts.Select(static part => part.Part + " ms"))},allocated bytes,collections");
        isFirst = false;
        string times = string.Join(',', parts.Select(static part => part.Milliseconds.ToString("0.000", CultureInfo.InvariantCulture)));
        file.WriteLine($"{Time.Frame},{times},{bytes},{GC.CollectionCount(0)}");
    }
}
