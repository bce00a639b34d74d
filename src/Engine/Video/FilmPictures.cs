using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Decodes the pictures of a film some frames ahead, on a thread of its own. Frames are counted on through all passes of
/// a loop, so the thousandth picture of a film of 300 is its hundredth.
/// </summary>
sealed class FilmPictures : IDisposable
{
    const int Ahead = 4;

    readonly Lock access = new();
    readonly AutoResetEvent hasRoom = new(false), hasPicture = new(false);
    readonly Queue<(long Frame, Pixel[] Pixels)> ready = new();
    readonly Stack<Pixel[]> free = new();
    readonly FilmTool tool;
    readonly string path;
    readonly FilmFacts facts;
    readonly bool loops;
    readonly long begun = Stopwatch.GetTimestamp();
    bool isClosed, hasEnded;

    /// <param name="first">The first picture that is wanted.</param>
    public FilmPictures(string path, FilmFacts facts, long first, bool loops)
    {
        this.path = path;
        this.facts = facts;
        this.loops = loops;
        for (int i = 0; i < Ahead; i++) free.Push(new Pixel[facts.Width * facts.Height]);
        // From half a frame earlier, for times in films are rounded.
        string from = Math.Max(0, (first % facts.Frames - 0.5) / facts.Rate).ToString("0.######", CultureInfo.InvariantCulture);
        tool = new("ffmpeg", "-threads", "2", "-stream_loop", loops ? "-1" : "0", "-ss", from, "-i", path, "-map", "0:v:0",
            "-fps_mode", "passthrough", "-vf", "vflip", "-f", "rawvideo", "-pix_fmt", "rgba", "-");
        new Thread(() => Decode(first)) { IsBackground = true, Name = "Film" }.Start();
    }

    /// <summary>Seconds until the first picture was there.</summary>
    public double Delay { get; private set; }

    /// <summary>Copies the newest picture that isn't later than a frame, and tells which it is; null if there is no newer one than the last time.</summary>
    /// <param name="waits">Waits until this very picture is decoded, unless the film ends before.</param>
    public long? Take(long frame, Pixel[] into, bool waits)
    {
        Pixel[]? newest = null;
        long taken = 0;
        while (true)
        {
            bool isThere = false;
            lock (access)
            {
                while (ready.TryPeek(out var next) && next.Frame <= frame)
                {
                    if (newest is not null) free.Push(newest);
                    (taken, newest) = ready.Dequeue();
                    isThere = taken == frame;
                }
                isThere |= hasEnded || ready.Count > 0;
            }
            if (newest is not null) hasRoom.Set();
            if (isThere || !waits) break;
            hasPicture.WaitOne();
        }
        if (newest is null) return null;
        newest.CopyTo(into, 0);
        lock (access) free.Push(newest);
        hasRoom.Set();
        return taken;
    }

    /// <summary>Takes the place of this one and goes on from a frame, leaving out those that would be too late again.</summary>
    public FilmPictures CatchUp(long frame)
    {
        Dispose();
        long first = frame + (long)(Delay * facts.Rate);
        return new(path, facts, loops ? first : Math.Min(first, facts.Frames - 1), loops);
    }

    public void Dispose()
    {
        lock (access)
        {
            if (isClosed) return;
            isClosed = true;
        }
        hasRoom.Set();
        tool.Dispose();
    }

    void Decode(long frame)
    {
        try
        {
            for (; NextRoom() is { } pixels; frame++)
            {
                tool.Output.ReadExactly(MemoryMarshal.AsBytes(pixels.AsSpan()));
                lock (access)
                {
                    if (Delay == 0) Delay = Stopwatch.GetElapsedTime(begun).TotalSeconds;
                    ready.Enqueue((frame, pixels));
                }
                hasPicture.Set();
            }
        }
        catch (Exception error) when (error is IOException or ObjectDisposedException or InvalidOperationException) { } // its end, or it was closed
        lock (access) hasEnded = true;
        hasPicture.Set();
        tool.Dispose();
    }

    Pixel[]? NextRoom()
    {
        while (true)
        {
            lock (access)
            {
                if (isClosed) return null;
                if (free.TryPop(out var pixels)) return pixels;
            }
            hasRoom.WaitOne();
        }
    }
}
