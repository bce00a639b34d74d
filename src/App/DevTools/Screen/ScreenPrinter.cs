using Lumetto.Yiro;

namespace Lumetto.Framework.Extension;

/// <summary>Writes short messages over the game for some seconds, in development builds only.</summary>
public class ScreenPrinter : Component
{
    public const int maxLogs = 6;
    static readonly GuiStyle style = new() { FontSize = 28, Bold = true, Color = Color.Red, Align = TextAlign.MiddleCenter };
    readonly List<LogInfo> lines = [];

    public static ScreenPrinter? Instance { get; private set; }

    /// <param name="removeTime">Real seconds.</param>
    public static void Log(string text, float removeTime = 6)
    {
        if (!Device.IsDevelopment) return;
        if (Instance == null)
        {
            var home = new SceneObject("[ScreenPrinter]");
            home.Keep();
            Instance = home.Add<ScreenPrinter>();
        }
        var lines = Instance!.lines;
        if (lines.Count == maxLogs) lines.RemoveAt(0);
        lines.Add(new(text, Time.RealNow + removeTime));
    }

    /// <summary>One line goes in a frame, so that the eye can follow.</summary>
    protected override void OnFrame()
    {
        int over = lines.FindIndex(static line => line.removeTime <= Time.RealNow);
        if (over >= 0) lines.RemoveAt(over);
    }

    protected override void OnGui()
    {
        float height = style.FontSize + 10;
        for (int i = 0; i < lines.Count; i++) Gui.Label(new(0, i * height, Screen.Width, height), lines[i].logString, style);
    }

    public readonly record struct LogInfo(string logString, float removeTime);
}
