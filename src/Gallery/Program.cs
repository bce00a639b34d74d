using Gallery;

// The left and right keys go through the scenes. Options:
//   --scene NAME        begins with this one
//   --picture FILE      takes its picture without showing a window, and ends
//   --pictures FOLDER   takes the pictures of all scenes
//   --size 900x800      the window in pixels
var scenes = GalleryScene.All;
int shown = Option("--scene") is { } name ? Array.FindIndex(scenes, scene => scene.Name == name) : 0;
string? file = Option("--picture"), folder = Option("--pictures");
if (shown < 0)
{
    Console.Error.WriteLine($"There are these scenes: {string.Join(", ", scenes.Select(static scene => scene.Name))}");
    return 1;
}
int[] size = [.. (Option("--size") ?? "1280x720").Split('x').Select(int.Parse)];
Window.Open("Gallery", size[0], size[1], hidden: file is not null || folder is not null);
if (folder is not null)
    foreach (var scene in scenes) Take(scene, Path.Combine(folder, scene.Name + ".png"));
else if (file is not null) Take(scenes[shown], file);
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

// By fixed frames and fixed chance, so that the picture is the same each time.
static void Take(GalleryScene scene, string file)
{
    Chance.Seed = 1;
    Enter(scene);
    for (int frame = 0; frame <= scene.PictureAt * 60; frame++) Game.Step();
    File.WriteAllBytes(file, Screen.Capture()!.ToPng());
}

string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var at && at + 1 < args.Length ? args[at + 1] : null;
