using System.Diagnostics;
using Gallery;
using Raylib_cs;

// The left and right keys go through the scenes. Options:
//   --scene NAME        begins with this one
//   --picture FILE      takes its picture without showing a window, and ends
//   --pictures FOLDER   takes small pictures of all scenes, as the tests compare them
//   --measure           tells how long the scene's frames take, and ends
//   --size 900x800      the window in pixels
var scenes = GalleryScene.All;
int shown = args.ValueOf("--scene") is { } name ? Array.FindIndex(scenes, scene => scene.Name == name) : 0;
string? file = args.ValueOf("--picture"), folder = args.ValueOf("--pictures");
if (shown < 0)
{
    Console.Error.WriteLine($"There are these scenes: {string.Join(", ", scenes.Select(static scene => scene.Name))}");
    return 1;
}
int[] size = [.. (args.ValueOf("--size") ?? (folder is null ? "1280x720" : "640x360")).Split('x').Select(int.Parse)];
Window.Open("Gallery", size[0], size[1], hidden: file is not null || folder is not null || args.Contains("--measure"));
if (folder is not null)
{
    string scene = "";
    Log.ToConsole = false;
    Log.Written += line => { if (line.Level >= LogLevel.Error) Console.Error.WriteLine($"{scene}: {line.Text}"); };
    foreach (var next in scenes)
    {
        scene = next.Name;
        Take(next, Path.Combine(folder, scene + ".png"));
    }
}
else if (file is not null) Take(scenes[shown], file);
else if (args.Contains("--measure")) Measure(scenes[shown]);
else
{
    Enter(scenes[shown]);
    Window.Run(() =>
    {
        int step = (Input.WentDown(Key.Right) ? 1 : 0) - (Input.WentDown(Key.Left) ? 1 : 0);
        if (step != 0) Enter(scenes[shown = (shown + step + scenes.Length) % scenes.Length]);
        return true;
    });
}
Window.Close();
return 0;

static void Enter(GalleryScene scene)
{
    Scenes.Build.Clear();
    Scenes.Build.Add(SceneSource.InCode(scene.Name, scene.Build));
    Scenes.Load(0);
    Window.Title = $"{scene.Name}: {scene.Title}";
}

// By fixed frames, clock and chance, so that the picture is the same each time.
static void Take(GalleryScene scene, string file)
{
    Chance.Seed = 1;
    Time.GameSeconds = Time.RealSeconds = 0;
    VideoPlayer.AreWaitedFor = true;
    Enter(scene);
    for (int frame = 0; frame <= scene.PictureAt * 60; frame++) Game.Step();
    File.WriteAllBytes(file, Screen.Capture()!.ToPng());
}

static void Measure(GalleryScene scene)
{
    Enter(scene);
    var times = new List<double>(200);
    var (work, garbage) = (TimeSpan.Zero, 0L);
    for (int frame = 0; frame < 300; frame++)
    {
        if (frame == 100) (work, garbage) = (Process.GetCurrentProcess().TotalProcessorTime, GC.GetAllocatedBytesForCurrentThread());
        long start = Stopwatch.GetTimestamp();
        Game.Step();
        Raylib.SwapScreenBuffer();
        if (frame >= 100) times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
    work = Process.GetCurrentProcess().TotalProcessorTime - work;
    garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
    times.Sort();
    Console.Out.WriteLine($"{scene.Name}: best {times[0]:f1} ms, half below {times[100]:f1} ms, {work.TotalMilliseconds / 200:f1} ms of all processors, {garbage / 200} bytes of garbage");
}
