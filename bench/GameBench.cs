using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Host;
using Lumetto.Yiro;
using Raylib_cs;
using SkiaSharp;
using Testing;

/// <summary>
/// Every game, played from home to home by each of the test players. `bench film GAME PLAYER FILE.png [SHAPE]` plays one of them
/// and lays a picture of every other second on one sheet. Both need a display and the app's content.
/// </summary>
static class GameBench
{
    static readonly (string Name, Func<IGuide> Guide)[] games =
    [
        ("fish", static () => new FishGuide()), ("fishing", static () => new FishingGuide(1)),
        ("runner", static () => new RunnerGuide()), ("story", static () => new StreetGuide(StreetGuide.Story)), ("dressing", static () => new StreetGuide(StreetGuide.Dressing)), ("barbecue", static () => new StreetGuide(StreetGuide.Barbecue)),
    ];

    /// <summary>What a child paints is only there if it was drawn.</summary>
    const string painted = "dressing";

    static readonly string[] players = ["careful", "clumsy", "masher", "away"], holders = ["chaser", "circler", "drifter"];

    public static void Run()
    {
        foreach (var (game, _) in games)
            foreach (string player in game == "fish" ? [.. players, .. holders] : players) Play(game, player);
    }

    /// <summary>In a process of its own: games keep much in static fields.</summary>
    static void Play(string game, string player)
    {
        using var round = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["play", game, player]))!;
        round.WaitForExit();
    }

    public static void PlayOne(string game, string player, int seed)
    {
        Start();
        var guide = GuideOf(game, player);
        var work = Process.GetCurrentProcess().TotalProcessorTime;
        int frames = 0;
        var round = Round.Play(guide, Player.Named(player), 420, () =>
        {
            frames++;
            Step();
        }, seed);
        work = Process.GetCurrentProcess().TotalProcessorTime - work;
        Console.Out.WriteLine(FormattableString.Invariant(
            $"{game} {player,-7} {round.Seconds,4:f0} s, {(round.IsOver ? guide : "not over")}; {round.Successes} successes, the first after {round.FirstSuccess:f0} s; at most {round.Longest:f0} s without news; slow frames {round.SlowFrame:f0} ms, {work.TotalMilliseconds / frames:f0} ms of all processors a frame; seed {seed}"));
    }

    /// <summary>Many rounds in a row without a picture, to balance a game's tables by. Each has the next seed.</summary>
    public static void Balance(string game, string player, int rounds, int seed)
    {
        Start();
        Engine.Window.IsDrawing = false;
        for (int end = seed + rounds; seed < end; seed++)
        {
            var guide = GuideOf(game, player);
            var round = Round.Play(guide, Player.Named(player), 420, Step, seed);
            Console.Out.WriteLine(FormattableString.Invariant(
                $"{game} {player,-7} {round.Seconds,4:f0} s, {(round.IsOver ? guide : "not over")}; {round.Successes} successes, the first after {round.FirstSuccess:f0} s; at most {round.Longest:f0} s without news; seed {seed}"));
        }
    }

    /// <summary>Draws some frames in a row every few seconds, and tells their cost in processor time, which a busy machine changes least, and in time.</summary>
    public static void Cost(string game, string player)
    {
        const int every = 300, drawn = 12, ready = 4;
        Start();
        var process = Process.GetCurrentProcess();
        int frame = 0;
        TimeSpan before = default;
        double own = 0;
        var watch = new Stopwatch();
        Round.Play(GuideOf(game, player), Player.Named(player), 420, () =>
        {
            int moment = frame++ % every;
            Engine.Window.IsDrawing = moment < ready + drawn;
            process.Refresh();
            if (moment == ready)
            {
                before = process.TotalProcessorTime;
                own = OwnWork();
                watch.Restart();
            }
            Step();
            if (moment != ready + drawn) return;
            double passed = watch.Elapsed.TotalMilliseconds;
            process.Refresh();
            Console.Out.WriteLine(FormattableString.Invariant($"{game} {Time.RealNow,4:f0} s: {(process.TotalProcessorTime - before).TotalMilliseconds / drawn,4:f0} ms of all processors a frame, {(OwnWork() - own) / drawn:f0} of them in the main thread, {passed / drawn:f0} ms of time"));
        });
    }

    /// <summary>Draws the whole round and tells which frames would be felt as a stop, and what took their time.</summary>
    /// <remarks>For what a child feels, `dotnet publish bench -c Release -o build/bench` compiles it ahead of time, as the program is.</remarks>
    public static void Stops(string game, string player)
    {
        const double felt = 60; // milliseconds
        Start();
        Round.Play(GuideOf(game, player), Player.Named(player), 420, () =>
        {
            double own = OwnWork();
            var compiled = JitInfo.GetCompilationTime(currentThread: true);
            var collected = GC.GetTotalPauseDuration();
            long garbage = GC.GetAllocatedBytesForCurrentThread();
            Step();
            own = OwnWork() - own;
            if (own < felt) return;
            compiled = JitInfo.GetCompilationTime(currentThread: true) - compiled;
            collected = GC.GetTotalPauseDuration() - collected;
            garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
            Console.Out.WriteLine(FormattableString.Invariant(
                $"{game} {Time.RealNow,5:f1} s: {own,4:f0} ms in the main thread, of them {compiled.TotalMilliseconds:f0} compiling; {collected.TotalMilliseconds:f0} ms collecting, {garbage / 1000} kB new, {Scenes.Active.Name}"));
        });
    }

    /// <summary>Milliseconds that this thread has worked.</summary>
    static double OwnWork() => double.Parse(File.ReadAllText("/proc/thread-self/schedstat").Split(' ')[0], CultureInfo.InvariantCulture) / 1e6;

    /// <summary>Tells which frames of a round, played without a picture, leave how much garbage.</summary>
    public static void Garbage(string game, string player)
    {
        const int much = 30_000; // bytes
        Start();
        Engine.Window.IsDrawing = false;
        var frames = new List<long>();
        long all = GC.GetTotalAllocatedBytes(), own = GC.GetAllocatedBytesForCurrentThread(), live = 0;
        var pauses = GC.GetTotalPauseDuration();
        Round.Play(GuideOf(game, player), Player.Named(player), 420, () =>
        {
            if (frames.Count == 1800) live = GC.GetTotalMemory(forceFullCollection: true);
            long before = GC.GetAllocatedBytesForCurrentThread();
            Step();
            frames.Add(GC.GetAllocatedBytesForCurrentThread() - before);
            if (frames[^1] > much) Console.Out.WriteLine(FormattableString.Invariant($"{game} {Time.RealNow,5:f1} s: {frames[^1] / 1000,5} kB, {Scenes.Active.Name}"));
        });
        all = GC.GetTotalAllocatedBytes() - all;
        own = GC.GetAllocatedBytesForCurrentThread() - own;
        Console.Out.WriteLine(FormattableString.Invariant($"{game}: {own / 1_000_000} MB here, {(all - own) / 1_000_000} MB beside the main thread, {(GC.GetTotalPauseDuration() - pauses).TotalMilliseconds:f0} ms of collecting; {live / 1_000_000} MB in use after half a minute"));
        frames.Sort();
        Console.Out.WriteLine(FormattableString.Invariant($"{game}: {frames[frames.Count / 2]} bytes in the middle, {frames[frames.Count * 95 / 100]} in one frame of twenty"));
    }

    static IGuide GuideOf(string game, string player) =>
        game == "fish" && player == "chaser" ? new FishGuide(flees: false) : games.First(each => each.Name == game).Guide();

    /// <summary>Only what ends up on the sheet is drawn, so that it takes little longer than playing without a screen.</summary>
    /// <param name="shape">How many times as wide as high the window is.</param>
    public static void Film(string game, string player, string file, float shape)
    {
        const int height = 270, columns = 4, every = 120;
        int width = (int)(height * shape);
        Start(width, height);
        var pictures = new List<SKBitmap>();
        int frame = 0;
        var guide = GuideOf(game, player);
        if (player == "masher" && guide is StreetGuide) Round.Play(guide, Player.Careful, 9, Step); // it would find other doors
        var round = Round.Play(guide, Player.Named(player), 420, () =>
        {
            // Canvases and trails need some frames to be in order.
            Engine.Window.IsDrawing = game == painted || frame % every >= every - 3;
            Step();
            if (++frame % every == 0) pictures.Add(SKBitmap.Decode(Screen.Capture()!.ToPng()));
        });
        Console.Out.WriteLine(FormattableString.Invariant($"{game} {player}: {round.Seconds:f0} s, {guide}; the first success after {round.FirstSuccess:f0} s, at most {round.Longest:f0} s without news"));
        using var sheet = new SKBitmap(columns * width, (pictures.Count + columns - 1) / columns * height);
        using var canvas = new SKCanvas(sheet);
        for (int i = 0; i < pictures.Count; i++) canvas.DrawBitmap(pictures[i], i % columns * width, i / columns * height, SKSamplingOptions.Default);
        using var data = sheet.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }

    /// <summary>Tells how each spoken line came out, and keeps the sound of the whole round.</summary>
    public static void Listen(string game, string player, string file)
    {
        Start();
        Engine.Window.IsDrawing = game == painted;
        var lines = new SpokenLines();
        Round.Play(GuideOf(game, player), Player.Named(player), 420, () =>
        {
            Step();
            lines.Step();
        });
        lines.Report();
        lines.Save(file);
    }

    /// <summary>Large pictures of some moments, in seconds from the start.</summary>
    public static void Photograph(string game, string player, string folder, float[] moments)
    {
        Start();
        Round.Play(GuideOf(game, player), Player.Named(player), moments[^1] + 0.1f, () =>
        {
            Engine.Window.IsDrawing = game == painted || Array.Exists(moments, static moment => MathF.Abs(moment - Time.RealNow - 0.02f) < 0.04f);
            float before = Time.RealNow;
            Step();
            foreach (float moment in moments)
                if (before < moment && Time.RealNow >= moment) File.WriteAllBytes(Path.Combine(folder, FormattableString.Invariant($"{game}{moment:000.0}.png")), Screen.Capture()!.ToPng());
        });
    }

    static void Start(int width = 1280, int height = 720)
    {
        Engine.Window.Open("Bench", width, height, hidden: true);
        VideoPlayer.AreWaitedFor = true;
        Log.ToConsole = false;
        Folders.Persistent = Directory.CreateTempSubdirectory().FullName;
        AndroidHost.Handler = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, "en", "a bench")).Call;
        Scenes.ReadBuild();
        Scenes.Load(0);
    }

    static void Step()
    {
        Game.Step();
        Raylib.SwapScreenBuffer();
    }
}
