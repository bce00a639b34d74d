/*
 * Opens a hidden window, sets up the host and the build's scenes, and steps the game until the
 * home scene, number 1 in the build, is active. Six hundred more frames let it settle before 300
 * are measured. The folders and the host's handler are set before the first scene loads.
 * Persistent data goes to a temporary folder, deleted at the end.
 */
using System.Diagnostics;
using Host;
using Lumetto.Yiro;
using Raylib_cs;

/// <summary>The real home scene at rest: time and garbage of its frames. Needs a display and the app's content.</summary>
static class HomeBench
{
    const int frames = 300;

    public static void Run()
    {
        Engine.Window.Open("Bench", hidden: true);
        Log.ToConsole = false;
        Folders.Persistent = Directory.CreateTempSubdirectory().FullName;
        var host = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, "en", "a bench"));
        AndroidHost.Handler = host.Call;
        Scenes.ReadBuild();
        if (Scenes.Build.Count == 0)
        {
            Console.Error.WriteLine("There is no content: scripts/content makes it");
            return;
        }
        Scenes.Load(0);
        while (Scenes.Active.BuildIndex != 1) Step();
        for (int i = 0; i < 600; i++) Step(); // everything has come in and every method has been compiled well

        var times = new double[frames];
        var work = Process.GetCurrentProcess().TotalProcessorTime;
        long garbage = 0, most = 0;
        for (int i = 0; i < frames; i++)
        {
            long start = Stopwatch.GetTimestamp(), before = GC.GetAllocatedBytesForCurrentThread();
            Game.Step();
            // Taken before the swap, so only what Game.Step allocates on this thread counts; the
            // time below includes the swap.
            long bytes = GC.GetAllocatedBytesForCurrentThread() - before;
            (garbage, most) = (garbage + bytes, Math.Max(most, bytes));
            Raylib.SwapScreenBuffer();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        // Counts all threads of the process, so a frame may cost more of this than it lasts.
        work = Process.GetCurrentProcess().TotalProcessorTime - work;
        // Sorting puts the best frame first and the median at index 150.
        Array.Sort(times);
        Console.Out.WriteLine($"Home, {frames} frames: best {times[0]:f1} ms, half below {times[frames / 2]:f1} ms, {work.TotalMilliseconds / frames:f1} ms of all processors");
        Console.Out.WriteLine($"  {garbage / frames} bytes of garbage a frame, {most} at most");
        Directory.Delete(Folders.Persistent, recursive: true);
    }

    static void Step()
    {
        Game.Step();
        Raylib.SwapScreenBuffer();
    }
}
