using Host;
using Lumetto.Yiro;

namespace Testing;

/// <summary>The app with its host and an empty memory, but without a window.</summary>
public static class WholeApp
{
    public static void Start()
    {
        Folders.Persistent = TempFolder.Make();
        AndroidHost.Handler = new DesktopHost(new(Path.Combine(Folders.Persistent, "host"), Folders.Streaming, "en", "a test")).Call;
        TypeNames.Add(typeof(MainScene).Assembly); // nothing else here needs home's library, and scenes are read by the names of its types
        Scenes.ReadBuild();
        Scenes.Load(0);
    }
}
