namespace Lumetto.CodingTools;

/// <summary>Shows in development builds what was last told to the statistics. Disable it to hide the lines.</summary>
public class WindowDebug : Component
{
    /// <summary>How many lines are kept.</summary>
    public static readonly int Num = 6;

    static WindowDebug? _ins;

    readonly LastLines lines = new(Num);
    readonly GuiStyle style = new() { FontSize = 25, Color = Color.Red, Align = TextAlign.LowerCenter };

    public static WindowDebug Ins
    {
        get
        {
            if (_ins != null) return _ins;
            _ins = new SceneObject("采集打印").Add<WindowDebug>();
            _ins.Object.Keep();
            return _ins;
        }
    }

    public void Log(string s)
    {
        if (Platform.IsDebug) lines.Add(s);
    }

    /// <summary>Joins something to the last line, before or behind it.</summary>
    public void Append(string message, bool head)
    {
        if (Platform.IsDebug) lines.Change(last => last == "" ? message : head ? $"{message}---{last}" : $"{last}---{message}");
    }

    /// <summary>The text is always up to date; tools that change lines still ask for this.</summary>
    public void Refresh() => lines.Join();

    public void SetColor(Color color) => style.Color = color;

    protected override void OnGui()
    {
        if (Platform.IsDebug) Gui.Label(new(0, 0, Screen.Width, Screen.Height), lines.Text, style);
    }
}
