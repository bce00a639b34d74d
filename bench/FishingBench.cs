/*
 * Plays the fishing scene with one test player after another and prints how each round went. Run
 * takes its settings from environment variables, prepares folders and host, and steps until the
 * scene with build index 1 is active; then it loads the fishing scene afresh for each player.
 * Round.Play gets a callback that steps one frame and, for a film, collects pictures that Save
 * lays on a sheet. Run sets isBlind before the first Step, which reads it to know whether there is
 * a window.
 */
using Host;
using Lumetto.Yiro;
using Raylib_cs;
using SkiaSharp;
using Testing;

/// <summary>
/// The fishing game as test players meet it: one line for each. With FILM=NAME in the environment that player's round is
/// saved as a sheet of pictures, one every 2 seconds.
/// </summary>
static class FishingBench
{
    public static void Run()
    {
        string? film = Environment.GetEnvironmentVariable("FILM");
        // A film shows no more, and a processor that draws has time for the game.
        isBlind = Environment.GetEnvironmentVariable("BLIND") is not null;
        // BLIND goes before FILM: with both set, only the named player plays, but no window opens
        // and no picture is taken.
        if (isBlind) { }
        else if (film is null) Engine.Window.Open("Bench", hidden: true);
        else Engine.Window.Open("Bench", 640, 360, hidden: true);
        Log.ToConsole = false;
        // Errors still reach the console although ToConsole is off; with TRACE set, every line
        // does.
        Log.Written += static line => { if (line.Level >= LogLevel.Error || Environment.GetEnvironmentVariable("TRACE") is not null) Console.Out.WriteLine($"{Time.RealNow:0.0}: {line.Text} {line.Stack}"); };
        // A new folder for each run keeps stored data apart from other runs. It is set before the
        // host, whose own folder lies inside it, and deleted at the end.
        Folders.Persistent = Directory.CreateTempSubdirectory().FullName;
        AndroidHost.Handler = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, "en", "a bench")).Call;
        Scenes.ReadBuild();
        Scenes.Load(0);
        while (Scenes.Active.BuildIndex != 1) Step();
        QPA.Welcome.Leave();
        Lumetto.CodingTools.ContentCatalogManager.OpenPacked("钓鱼").WaitForCompletion();
        // The limit that Round.Play gets for each round. The invariant culture reads "0.5" alike
        // on every machine, and text that isn't a number throws.
        float most = float.Parse(Environment.GetEnvironmentVariable("ROUND") ?? "600", System.Globalization.CultureInfo.InvariantCulture);
        foreach (string name in film is null ? ["careful", "clumsy", "masher", "away"] : (string[])[film])
        {
            // Wiped before each scene load, so no player starts with what the one before has
            // stored.
            Prefs.DeleteAll();
            Lumetto.CodingTools.ContentCatalogManager.LoadSceneAsync("Scene_MainScene").WaitForCompletion();
            for (int i = 0; i < 10; i++) Step();
            var pictures = new List<SKBitmap>();
            float next = Time.RealNow;
            var round = Round.Play(new FishingGuide(1), Player.Named(name), most, () =>
            {
                Step();
                // Tells the state once in 240 frames, and only while the control exists, since the
                // line reads its Instance.
                if (Environment.GetEnvironmentVariable("TRACE") is not null && Time.Frame % 240 == 0 && !Gofishing.GofishingControl.isNullOfInstance)
                {
                    var fish = Gofishing.GofishingControl.targetFish;
                    var moving = fish?.Get<Gofishing.FishMoving>();
                    Console.Out.WriteLine($"{Time.RealNow:0.0} fish {fish?.Name} at {fish?.Transform.Position} {moving?.selfAnimator?.CurrentState().Name} arrival {Gofishing.GofishingControl.Instance.isArrival} can {Gofishing.Drawfishline.Instance.canLunchbait} line {Gofishing.Drawfishline.Instance.haveLine} hook {Gofishing.Drawfishline.Instance.Transform.Position} wheel {Gofishing.FishingTurntable.Instance.turntable!.Active} {Gofishing.FishingTurntable.Instance.CanDrag} caught {Gofishing.FishGameControl.Arrestfish} finch {Gofishing.FishAnimationControl.Instance.fenfenAnimator!.CurrentState().Name} time {Gofishing.FishingUI.Instance.currentTime} all {Gofishing.GofishingControl.Allfishlist.Count} {Gofishing.GofishingControl.Instance.obstacletype} {string.Join(" ", Gofishing.GofishingControl.Allfishlist.Take(6).Select(f => $"({f.Transform.Position.X:0.0},{f.Transform.Position.Z:0.0} {f.Get<Gofishing.FishMoving>()!.arrivalNum})"))}");
                }
                if (isBlind || film is null || Time.RealNow < next) return;
                // Counts on from the moment that was due, not from now, so late frames don't add
                // up: due at 2 and taken at 2.03, the next is still due at 4. The first is due at
                // once.
                next += float.Parse(Environment.GetEnvironmentVariable("EVERY") ?? "2", System.Globalization.CultureInfo.InvariantCulture);
                Directory.CreateDirectory("build/film");
                File.WriteAllBytes($"build/film/{pictures.Count:000}.png", Screen.Capture()!.ToPng());
                // Save places pictures on a grid of 480 x 270, so this size and that grid must
                // change together.
                pictures.Add(SKBitmap.Decode(Screen.Capture()!.ToPng()).Resize(new SKImageInfo(480, 270), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
            });
            Console.Out.WriteLine($"Fishing, {name}: {round}");
            if (film is not null && !isBlind) Save(pictures, $"build/film-{name}.png");
        }
        Directory.Delete(Folders.Persistent, recursive: true);
    }

    static void Save(List<SKBitmap> pictures, string file)
    {
        const int columns = 6;
        // Rounds the rows up: 7 pictures give (7 + 5) / 6 = 2 rows, and the last one lands at (0,
        // 270).
        using var sheet = new SKBitmap(columns * 480, (pictures.Count + columns - 1) / columns * 270);
        using var canvas = new SKCanvas(sheet);
        for (int i = 0; i < pictures.Count; i++) canvas.DrawBitmap(pictures[i], i % columns * 480, i / columns * 270, SKSamplingOptions.Default);
        using var stream = File.Create(file);
        sheet.Encode(stream, SKEncodedImageFormat.Png, 100);
    }

    static bool isBlind;

    static void Step()
    {
        Game.Step();
        // Without a window there is no buffer to swap.
        if (!isBlind) Raylib.SwapScreenBuffer();
    }
}
