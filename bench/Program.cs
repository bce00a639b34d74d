switch (args)
{
    case ["play", var game, var player]:
        GameBench.PlayOne(game, player);
        return;
    case ["balance", var game, var player, var rounds]:
        GameBench.Balance(game, player, int.Parse(rounds, System.Globalization.CultureInfo.InvariantCulture));
        return;
    case ["cost", var game, var player]:
        GameBench.Cost(game, player);
        return;
    case ["film", var game, var player, var file]:
        GameBench.Film(game, player, file);
        return;
    case ["photograph", var game, var player, var folder, .. var moments]:
        GameBench.Photograph(game, player, folder, Array.ConvertAll(moments, static text => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture)));
        return;
}

// All, or those named: "Json Picture". Those that open a window come last: from then on every frame is drawn.
(string Name, Action Run, bool NeedsScreen)[] benches =
[
    ("Json", JsonBench.Run, false),
    ("Sound", SoundBench.Run, false),
    ("Hub", HubBench.Run, false),
    ("Heart", HeartBench.Run, false),
    ("Actors", ActorsBench.Run, false),
    ("Scripts", ScriptBench.Run, false),
    ("Cutting", CuttingBench.Run, false),
    ("Film", FilmBench.Run, false),
    ("Physics", PhysicsBench.Run, false),
    ("Ui", UiBench.Run, true),
    ("List", ListBench.Run, true),
    ("Picture", PictureBench.Run, true),
    ("Paint", PaintBench.Run, true),
    ("Home", HomeBench.Run, true),
    ("Crowd", CrowdBench.Run, true),
    ("Games", GameBench.Run, true),
];
bool hasScreen = !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));
foreach (var (name, run, needsScreen) in benches)
{
    if (args.Length > 0 && !args.Contains(name)) continue;
    if (needsScreen && !hasScreen) Console.Out.WriteLine($"{name}: there is no display");
    else run();
}
