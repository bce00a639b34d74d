using Lumetto;
using Lumetto.CodingTools;
using Zorbly.Testers;

/// <summary>
/// The console's window with its buttons. Each button's label names what its next press does. A scene may bring a layout of
/// its own, whose buttons call these methods.
/// </summary>
public class LogProcessController : Component
{
    static readonly Vector2 cell = new(150, 60);
    static LogProcessController? instance;

    public RectTransform? ViewRectTransform;

    /// <summary>Where the view is as a part of the screen.</summary>
    public RectTransform? SmallWindow;

    /// <summary>Where it is when full.</summary>
    public RectTransform? BigWindow;
    public AutoScrollController? AutoScroll;

    /// <summary>Shown and hidden with the view.</summary>
    public List<Button> ButtonGroup = [];

    /// <summary>For layouts that have one. It has no commands.</summary>
    public Component? commandDropdown;

    /// <summary>Opens the console, or closes it.</summary>
    public static void Toggle()
    {
        if (instance == null)
        {
            var home = new SceneObject("[LogConsole]");
            home.Add<RectTransform>();
            OverlayCanvas.AddChild(home.Transform, isDontDestroy: true);
            instance = home.Add<LogProcessController>();
        }
        else instance.Object.Active = !instance.Object.Active;
    }

    protected override void OnCreated()
    {
        if (ViewRectTransform == null) Build();
    }

    void Build()
    {
        var box = (RectTransform)Transform;
        box.Fill();
        box.LocalScale = Vector3.One;
        var ground = new SceneObject("View", Transform).Add(new Image { Color = new Color(0, 0, 0, 0.8f) });
        ViewRectTransform = ground.Box;
        AutoScroll = new SceneObject("List", ground.Transform).Add<AutoScrollController>();
        var place = (RectTransform)AutoScroll.Transform;
        place.Fill();
        place.OffsetMax = new(0, -cell.Y - 20);
        SetFullScreen(false);
        Action<RichTextLabel>[] actions = [FullScreenButton, PauseOrRecoveryGame, ShowUmengLogsOrAllLogs, _ => ClearAllLogs(), _ => CommandDropdown()];
        string[] labels = ["全屏", "暂停", "友盟", "清空", "命令"];
        for (int i = 0; i < labels.Length; i++) ButtonGroup.Add(AddButton(labels[i], labels.Length - i + 1, actions[i]));
        AddButton("隐藏", 1, ShowLogConsole);
    }

    /// <param name="place">Counted from the right, where the profiler's window isn't.</param>
    Button AddButton(string text, int place, Action<RichTextLabel> action)
    {
        RichTextLabel label = null!;
        var button = ToolLook.Button(Transform, text, ToolLook.Blue, () => action(label));
        label = button.GetInChildren<RichTextLabel>()!;
        ((RectTransform)button.Transform).Place(Vector2.One, new(-(cell.X + 10) * (place - 0.5f) - 5, -cell.Y / 2 - 10), cell);
        return button;
    }

    void SetFullScreen(bool isFull)
    {
        if ((isFull ? BigWindow : SmallWindow) is { } layout) ViewRectTransform!.CopyFrom(layout);
        else ViewRectTransform!.Stretch(new(0, isFull ? 0 : 0.5f), Vector2.One);
    }

    public void FullScreenButton(RichTextLabel label)
    {
        SetFullScreen(label.Text == "全屏");
        AutoScroll?.ReSetRectTransformSize(ViewRectTransform!.Size.X, ViewRectTransform.Size.Y);
        label.Text = label.Text == "全屏" ? "窗口" : "全屏";
    }

    /// <summary>Leaves only the button that brings the rest back.</summary>
    public void ShowLogConsole(RichTextLabel label)
    {
        bool isShown = label.Text == "显示";
        ViewRectTransform!.Object.Active = isShown;
        foreach (var button in ButtonGroup) button.Object.Active = isShown;
        if (!isShown) AutoScroll?.RecoveryAutoScroll();
        label.Text = isShown ? "隐藏" : "显示";
    }

    public void CommandDropdown() => Log.Warning("命令这个功能，暂时关闭");

    public void PauseOrRecoveryGame(RichTextLabel label)
    {
        Time.Scale = Time.Scale == 1 ? 0 : 1;
        label.Text = Time.Scale == 0 ? "恢复" : "暂停";
    }

    public void ClearAllLogs()
    {
        AutoAddLogMessage.Instance?.Init();
        AutoScroll?.RecoveryAutoScroll();
    }

    public void ShowUmengLogsOrAllLogs(RichTextLabel label)
    {
        (var style, label.Text) = label.Text switch
        {
            "友盟" => (LogStyle.Umeng, "错误"),
            "错误" => (LogStyle.Error, "全部"),
            _ => (LogStyle.None, "友盟"),
        };
        AutoAddLogMessage.Instance?.Show(style);
        AutoScroll?.RecoveryAutoScroll();
    }
}
