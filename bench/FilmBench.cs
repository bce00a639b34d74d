using System.Diagnostics;

/// <summary>Shows each picture of a film of 1280 x 720, beside ffmpeg that decodes the same pictures and throws them away.</summary>
static class FilmBench
{
    const int Seconds = 10, Rate = 30, Pictures = Seconds * Rate, Rounds = 3;

    public static void Run()
    {
        string file = Path.Combine(Path.GetTempPath(), $"bench-{Environment.ProcessId}.mp4");
        Decode("-f", "lavfi", "-i", $"testsrc2=size=1280x720:rate={Rate}:duration={Seconds}", "-f", "lavfi", "-i", $"sine=duration={Seconds}", "-pix_fmt", "yuv420p", file);
        double ours = Timing.Best(Rounds, () => Play(file));
        double plain = Timing.Best(Rounds, () => Decode("-threads", "2", "-i", file, "-map", "0:v:0", "-f", "rawvideo", "-pix_fmt", "rgba", "-y", "/dev/null"));
        File.Delete(file);
        Console.Out.WriteLine($"Film, a picture of 1280 x 720, best of {Rounds}");
        Console.Out.WriteLine($"  shown {ours / Pictures:f2} ms   ffmpeg alone {plain / Pictures:f2} ms   ratio {ours / plain:f2}");
    }

    /// <summary>As fast as the pictures come: without a window the game waits for each.</summary>
    static void Play(string file)
    {
        var player = new SceneObject("Film").Add<VideoPlayer>();
        player.Path = file;
        player.Play();
        bool isOver = false;
        player.LoopPointReached += _ => isOver = true;
        while (!isOver && !player.HasFailed)
        {
            Game.Step(1f / Rate);
            _ = player.Texture;
        }
        player.Object.DestroyNow();
    }

    static void Decode(params string[] arguments)
    {
        using var tool = Process.Start("ffmpeg", ["-v", "error", .. arguments]);
        tool.WaitForExit();
    }
}
