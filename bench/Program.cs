// Either runs one tool of GameBench or DownloadBench or goes through the benches. The switch looks
// at the first word and the number of arguments; the case that fits does its work and ends the
// program. Anything else falls through, and the words are taken as names of benches; with no
// words, the whole list is gone through. Benches that need a screen are passed over with a message
// where DISPLAY is unset or empty.
switch (args)
{
    case ["play", var game, var player, .. var seed]:
        GameBench.PlayOne(game, player, Seed(seed));
        return;
    // What follows the rounds is handed to Seed: one number is used as the seed, none or several
    // give a random one.
    case ["balance", var game, var player, var rounds, .. var seed]:
        GameBench.Balance(game, player, int.Parse(rounds, System.Globalization.CultureInfo.InvariantCulture), Seed(seed));
        return;
    case ["cost", var game, var player]:
        GameBench.Cost(game, player);
        return;
    case ["stops", var game, var player]:
        GameBench.Stops(game, player);
        return;
    case ["garbage", var game, var player]:
        GameBench.Garbage(game, player);
        return;
    case ["film", var game, var player, var file, .. var shape]:
        // Without exactly one number here the shape is 16 / 9. The invariant culture reads 1.5
        // with a point whatever the system's language.
        GameBench.Film(game, player, file, shape is [var number] ? float.Parse(number, System.Globalization.CultureInfo.InvariantCulture) : 16 / 9f);
        return;
    case ["listen", var game, var player, var file]:
        GameBench.Listen(game, player, file);
        return;
    case ["serve", var file]:
        DownloadBench.Serve(file);
        return;
    case ["photograph", var game, var player, var folder, .. var moments]:
        GameBench.Photograph(game, player, folder, Array.ConvertAll(moments, static text => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture)));
        return;
}

// All, or those named: "Json Picture". Those that open a window come last: from then on every frame is drawn.
Bench[] benches =
[
    new("Json", JsonBench.Run, false),
    new("Sound", SoundBench.Run, false),
    new("Hub", HubBench.Run, false),
    new("Heart", HeartBench.Run, false),
    new("Actors", ActorsBench.Run, false),
    new("Scripts", ScriptBench.Run, false),
    new("Cutting", CuttingBench.Run, false),
    new("Film", FilmBench.Run, false),
    new("Download", DownloadBench.Run, false),
    new("Physics", PhysicsBench.Run, false),
    new("Ui", UiBench.Run, true),
    new("List", ListBench.Run, true),
    new("Picture", PictureBench.Run, true),
    new("Paint", PaintBench.Run, true),
    new("Home", HomeBench.Run, true),
    new("Crowd", CrowdBench.Run, true),
    new("Games", GameBench.Run, true),
];
bool hasScreen = !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));
foreach (var (name, run, needsScreen) in benches)
{
    // The name must match in case too; a word that names no bench is ignored.
    if (args.Length > 0 && !args.Contains(name)) continue;
    if (needsScreen && !hasScreen) Console.Out.WriteLine($"{name}: there is no display");
    else run();
}

// The one that an earlier round has printed, or another one each time.
static int Seed(string[] given) => given is [var seed] ? int.Parse(seed, System.Globalization.CultureInfo.InvariantCulture) : Chance.Range(0, 1_000_000);

/// <summary>
/// The loop above takes it apart by position, so the order of these three matters.
/// </summary>
sealed record Bench(string Name, Action Run, bool NeedsScreen);
