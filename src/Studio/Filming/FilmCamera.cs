using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Studio;

/// <summary>
/// Shoots films frame by frame, however long each takes. The picture is kept once, without sound, and beside it what is
/// heard in each language. Needs a display, for it draws like the game.
/// </summary>
static class FilmCamera
{
    const int Rate = 30;

    /// <param name="folder">Where the films go.</param>
    /// <param name="name">File name without ending.</param>
    /// <param name="width">Of the finished film. It is drawn twice as fine.</param>
    public static void Shoot(FilmDesign film, Pack cast, string folder, string name, int width)
    {
        int height = width * 9 / 16;
        Window.Open("Film", width * 2, height * 2, hidden: true);
        VideoPlayer.AreWaitedFor = true;
        Chance.Seed = 1;
        Scenes.Build.Clear();
        Scenes.Build.Add(SceneSource.InCode(film.Name, () => film.Begin(cast)));
        Scenes.Load(0);
        Game.Step(1f / Rate); // enters
        Directory.CreateDirectory(folder);
        // A loop is played once before, so that whatever sways has settled.
        for (int frame = 0; frame < film.LoopLength * Rate; frame++) Game.Step(1f / Rate);

        string picture = Path.Combine(folder, name + ".mp4");
        int frames = 0;
        using (var encoder = new Encoder([
            "-f", "rawvideo", "-pix_fmt", "rgba", "-s", $"{width * 2}x{height * 2}", "-r", $"{Rate}", "-i", "-",
            "-vf", $"vflip,scale={width}:{height}:flags=area:out_color_matrix=bt709",
            "-c:v", "libx264", "-preset", "slower", "-tune", "animation", "-crf", "24", "-pix_fmt", "yuv420p",
            "-colorspace", "bt709", "-color_primaries", "bt709", "-color_trc", "bt709", picture]))
        {
            while (film.LoopLength > 0 ? frames < film.LoopLength * Rate : !film.IsOver)
            {
                Game.Step(1f / Rate);
                var seen = Screen.Capture()!;
                encoder.StandardInput.BaseStream.Write(MemoryMarshal.AsBytes(seen.Pixels.AsSpan()));
                seen.Unload();
                frames++;
            }
        }
        foreach (string language in Soundtrack.Languages)
        {
            Directory.CreateDirectory(Path.Combine(folder, language));
            string sound = Path.Combine(folder, language, name + ".opus");
            using var encoder = new Encoder(["-f", "s16le", "-ac", "2", "-ar", $"{Mixer.Rate}", "-i", "-", "-c:a", "libopus", "-b:a", "64k", sound]);
            Soundtrack.Write(film.Cues, language, (float)frames / Rate, film.LoopLength > 0, encoder.StandardInput.BaseStream);
        }
        Log.Info($"{name}: {(float)frames / Rate:0.0} s, {new FileInfo(picture).Length / 1024} kB");
    }

    sealed class Encoder : IDisposable
    {
        readonly Process process;

        /// <param name="arguments">What ffmpeg gets; the last one is the file to write.</param>
        public Encoder(string[] arguments)
        {
            process = Process.Start(new ProcessStartInfo("ffmpeg",
                ["-v", "error", "-y", "-fflags", "+bitexact", .. arguments[..^1],
                 "-flags:v", "+bitexact", "-flags:a", "+bitexact", "-fflags", "+bitexact", arguments[^1]])
            {
                RedirectStandardInput = true,
            })!;
        }

        public StreamWriter StandardInput => process.StandardInput;

        public void Dispose()
        {
            process.StandardInput.Close();
            process.WaitForExit();
            process.Dispose();
        }
    }
}
