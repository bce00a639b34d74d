using System.Globalization;
using Host;
using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;
using Zorbly.Home;

// Opens the window and plays. Options for tests and for having a look:
//   --until-scene       ends with 0 as soon as the first scene has drawn a frame, with 1 after 30 s
//   --picture FILE      saves the picture as a PNG file after some seconds and ends
//   --after SECONDS     how long to play before that; 3 unless given
//   --game BUNDLE/SCENE opens a game's bundle and begins in that scene
//   --date MOMENT       plays as if it were then: 2027-02-06 or 2027-02-06T20:00
//   --launcher          begins in the developers' launcher; with ZORBLY_DEVELOPMENT=1 only
//   --hidden            plays without showing the window
SystemCulture.Check();
if (args.ValueOf("--date") is { } date)
{
    if (!DateTime.TryParse(date, CultureInfo.InvariantCulture, out var moment)) return Refuse($"--date {date} is no moment, such as 2027-02-06 or 2027-02-06T20:00.");
    Time.Calendar = new MovedCalendar(moment);
}
float seconds = 3;
if (args.ValueOf("--after") is { } after && !float.TryParse(after, CultureInfo.InvariantCulture, out seconds)) return Refuse($"--after {after} is no number of seconds.");
if (!OneProgram.Claim(Folders.Persistent)) return 0;
// The first search for a type loads all of them, which takes long: so while the window opens.
_ = Task.Run(static () => ReflectionUtil.GetTypes(ReflectionUtil.GetAssemblies(ReflectionUtil.CommonAsmExceptions)));
Window.Open("Zorbly", hidden: args.Contains("--hidden"));
int result = 0;
var host = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, new DefaultLocalization().GetLanguageString(), Device.Identifier));
AndroidHost.Handler = host.Call;
Window.Closing = host.MayClose;
host.Asking = static () => FinchVoice.Ask("leave_ask");
host.Farewell = static () => FinchVoice.Say(Time.Date.Hour is >= 19 or < 5 ? "bed_night" : "bye", interrupts: true);
Window.IsStarting = true;
Scenes.Loaded += static (scene, _) => Window.IsStarting &= scene.BuildIndex == 0; // until home
host.ShowSplash();
Window.Run(static () => false); // one frame, before anything is read that takes time
Audio.Open();
TypeNames.Add(typeof(MainScene).Assembly); // nothing else here loads home's library, and scenes are read by the names of its types
Scenes.ReadBuild();
if (Scenes.Build.Count == 0)
{
    Window.Close();
    return 1; // the log has said what is missing; an empty sky would only puzzle
}
Scenes.LoadInBackground(0)!.Completed += static first =>
{
    if (((SceneLoad)first).Scene is null) LmInitScene.TellFailure(0);
};
bool isLauncherWanted = args.Contains("--launcher") && Device.IsDevelopment;
if (isLauncherWanted || args.Contains("--game"))
{
    Window.Run(static () => Scenes.Active.BuildIndex < 1); // home has set up what games rely on
    float home = Time.RealNow;
    Window.Run(() => Time.RealNow - home < 1); // and takes the title away
}
if (isLauncherWanted) GameEntrance.Open();
if (args.ValueOf("--game") is { } game)
{
    _ = IOSPacker.PackerAssetBundleLoader.Main; // the way back, which the loading scene brings otherwise
    SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle(Path.GetDirectoryName(game));
    if (SubpackageLoading.SceneAssetBundle is null) return 1;
    AssetBundleManager.Ins.SaveAssetBundleToCache(); // or the next asset that the game loads would close it
    _ = Scenes.Load(Path.GetFileName(game));
}
if (args.Contains("--until-scene"))
{
    long start = Environment.TickCount64; // the game's own clock stands still while its window is left
    Window.Run(() => Scenes.Active.BuildIndex < 0 && Environment.TickCount64 - start < 30_000);
    if (Scenes.Active.BuildIndex < 0) result = 1;
}
else if (args.ValueOf("--picture") is { } file)
{
    Window.Run(() => Time.RealNow < seconds);
    File.WriteAllBytes(file, Screen.Capture()!.ToPng());
}
else Window.Run();
Window.Close();
return result;

static int Refuse(string reason)
{
    Console.Error.WriteLine(reason);
    return 2;
}
