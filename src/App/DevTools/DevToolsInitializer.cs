using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Yiro.Downloading;
using Lumetto.Yiro.LogCat;

namespace Zorbly.DevTools;

/// <summary>Sets the testers' tools up, in development builds only.</summary>
public class DevToolsInitializer : IAppInitializer
{
    public void Initialize()
    {
        if (!Platform.IsDebug) return;
        var home = new SceneObject("[DevTools]");
        home.Keep();
        home.Add<LogCat>();
        home.Add<AutoAddLogMessage>();
        home.Add(new GoogleSubtitle { _subTitleInfo = new() { TextAssetName = "lines", contentColumnIndex = 1 } });
        ProfilerManager.Init();
        GameEntrance.Offer();
        CheatButton.AddButton("启动器", GameEntrance.Open, isDontDestroy: true, CheatButtonColor.蓝);
        var sections = home.Add(new SectionedFileStreamDebugDrawer { Enabled = false });
        SectionedFileStream.Watcher = sections;
        CheatButton.AddButton("分段", () => sections.Enabled = !sections.Enabled, isDontDestroy: true, CheatButtonColor.蓝);
        CheatButton.AddButton("日志", LogProcessController.Toggle, isDontDestroy: true, CheatButtonColor.蓝);
    }
}
