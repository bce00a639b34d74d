/*
 * Keeps the state of the child's evening and acts on it when the bedroom loads. The routine
 * started in OnCreated calls BedRoomTimeCheck, whose callback stores the answer in
 * _isProtocolSleepping, where Bedtime.HasCome reads it. When a way then ends in bed, Bedtime.EndOf
 * sets _isSleepping, and the Loaded event lets EnterBedroom run _enterSleepAction. That action
 * therefore has to be set before the bedroom has loaded.
 */
using Lumetto.Yiro;
using Zorbly.Home;

/// <summary>Asks the host every half minute whether the child should sleep. Beside it stand the holidays, and the switch for testers' tools.</summary>
public partial class TimePushManager : Component
{
    const float Interval = 30;

    static readonly GuiStyle style = new() { FontSize = 25 };

    /// <summary>For scripts, which choose what is shown.</summary>
    public static bool isPushSceneList;
    public DailyPushType nowPushType;

    /// <summary>The host's last answer.</summary>
    public static bool _isProtocolSleepping;

    /// <summary>The app is on its way to bed. The action runs once, when the bedroom is there.</summary>
    public static bool _isSleepping;
    public static Action? _enterSleepAction;

    public static bool isShowGUIBtn, isShowEventLabel;

    public static TimePushManager? Instance { get; private set; }

    public void BedRoomTimeCheck() => Utility.OpenProtocol("rest/isSleepTime", null, static data =>
    {
        // A missing or empty answer leaves the last one standing, so silence from the host neither
        // starts nor ends the evening.
        if (data?.AsString() is not { Length: > 0 }) return;
        _isProtocolSleepping = data.To<bool>();
        if (!_isProtocolSleepping) Bedtime.MayStayUp = false; // the next evening counts again
        if (Utility.loadedLevelName is not (SceneName.loading or SceneName.bedroom) && !AsyncLoading.IsLoading)
            Utility.OpenProtocol("rest/setEnableNightRest", new() { ["enable"] = "true" });
    });

    public void SetWindowDebugActive(bool active)
    {
        SceneObject.First<Lumetto.Tessel.WindowDebug>()?.SetShowText(active);
        Lumetto.CodingTools.WindowDebug.Ins.Enabled = active;
        isShowEventLabel = active;
    }

    protected override void OnCreated()
    {
        Instance = this;
        Scenes.Loaded += EnterBedroom;
        StartRoutine(Watch());
        SetWindowDebugActive(false);
    }

    protected override void OnDestroyed()
    {
        // The handler is static, so without this the event would go on calling it after the
        // component is gone.
        Scenes.Loaded -= EnterBedroom;
        // A newer manager may have taken the place already, and the end of an older one must not
        // clear it.
        if (Instance == this) Instance = null;
    }

    protected override void OnGui()
    {
        if (!CommonUtility.IsCanShowTestBtn) return;
        // The text names what a press will do, and the press writes the new state to both flags,
        // so they agree from then on.
        if (Gui.Button(Area(0.1f, 0.95f, 0.16f, 0.04f), isShowGUIBtn ? "隐藏作弊" : "显示作弊")) DataPrefs.isShowGUIBtn = isShowGUIBtn = !isShowGUIBtn;
        if (!isShowGUIBtn) return;
        if (isShowEventLabel && Gui.Button(Area(0.1f, 0.8f, 0.16f, 0.04f), "子包路口")) Utility.Enter("子包路口");
        if (Selection.Current is { } selected) Gui.Label(Area(0.4f, 0.45f, 0.6f, 0.05f), selected.Name, style);
    }

    static Rect Area(float x, float y, float width, float height) => new(Screen.Width * x, Screen.Height * y, Screen.Width * width, Screen.Height * height);

    IEnumerator Watch()
    {
        while (true)
        {
            // Asking comes before waiting, so the first question doesn't take half a minute.
            BedRoomTimeCheck();
            yield return Wait.Seconds(Interval);
        }
    }

    static void EnterBedroom(Scene scene, SceneMode mode)
    {
        if (!_isSleepping || scene.Name != SceneName.bedroom) return;
        DebugBuild.LogError($"-----夜间休息已经进入卧室---调进入睡觉回调---{scene.Name}----{DataPrefs.nextLevel}");
        // Taken out before it runs, so that an action which sets a new one doesn't have it wiped
        // afterwards.
        var action = _enterSleepAction;
        _enterSleepAction = null;
        action?.Invoke();
    }
}
