using Lumetto.CodingTools;
using Lumetto.zorblyV2;

namespace Lumetto.Zorbly.Mellowby;

/// <summary>
/// What stays on the screen through all scenes of a street story: the way back, and a panel that shows how many of its
/// interactions are done.
/// </summary>
public partial class StoryUIControl : Component
{
    const string ShowSuspendButton = "STORY_DIRECTLY_SHOW_SUSPENDBTN";

    static StoryUIControl? instance;

    /// <summary>The speed of time, for developers.</summary>
    public RichTextLabel? times;

    /// <summary>The panel that comes in when something is done.</summary>
    public SceneObject? GameBackObject;

    /// <summary>Holds a slot for each interaction: its fill, its picture and its tick, in this order.</summary>
    public Transform? TargetImageParent;

    [NotAuthored] public List<Image> TargetImages = [], RightImages = [];

    /// <summary>The interaction that is done next.</summary>
    [NotAuthored] public int CurShow;

    /// <summary>The child is in an interaction, not in the story between them.</summary>
    [NotAuthored] public bool inInterAction;

    /// <summary>Set by a scene whose interaction can be left for the story.</summary>
    [NotAuthored] public bool CanBackFromInter;
    [NotAuthored] public Action? BackGame, BackRoom;

    /// <summary>The panel is out.</summary>
    [NotAuthored] public bool IsProgressing;

    readonly List<Image> _progressImages = [];
    Image? _progressBar;
    bool isLeft;
    float fillStart, fillDistance, fillTweenValue;

    public static StoryUIControl? Instance => instance == null ? null : instance;
    public SceneObject? Back { get; private set; }

    public void StartPlotEvent(int index) => Enter(isInteraction: false);
    public void StartInteractEvent() => Enter(isInteraction: true);
    public void LoadScene(int index) { }

    /// <summary>Leaves the interaction, or the story.</summary>
    public void BackToRoom()
    {
        if (Input.Touches.Count > 1) return;
        if (!inInterAction)
        {
            if (isLeft) return; // its own callback leaves too
            isLeft = true;
            BackRoom.Tell();
            Back?.Active = false;
            Object.Destroy();
            GameEvent.StoryBack("");
        }
        else if (CanBackFromInter)
        {
            BackGame.Tell();
            SoundManager.Main.DestoryAllSound();
        }
    }

    /// <summary>For developers: five times as fast, and back.</summary>
    public void ChangeTime()
    {
        if (MathF.Abs(Time.Scale - 1) <= 0.1f) Time.Scale = 5;
        else if (MathF.Abs(Time.Scale - 5) <= 0.1f) Time.Scale = 1;
        times?.Text = Time.Scale.ToString(System.Globalization.CultureInfo.InvariantCulture);
    }

    protected override void OnCreated()
    {
        if (instance != null && instance.Object != Object)
        {
            Object.Destroy();
            return;
        }
        instance = this;
        TakeSlots();
        _progressBar = GameBackObject?.Transform.Find("底框线条/线条覆盖")?.Get<Image>();
        Object.Keep();
        foreach (string tool in (string[])["Dropdown", "Button"]) Transform.Find(tool)?.Object.Active = false;
        Back = Transform.Find("返回")?.Object;
        if (TargetImages.Count == 4)
        {
            fillStart = 0.05f;
            fillDistance = 0.38f;
            fillTweenValue = 0.13f;
        }
        else if (TargetImages.Count == 5)
        {
            fillStart = 0.12f;
            fillDistance = 0.225f;
            fillTweenValue = 0.06f;
        }
        if (Back != null) CommonUtility.GetUIXIsHWPad(Back.Transform, false, 1.6f, 70, 30);
    }

    protected override void OnSceneLoaded(Scene scene)
    {
        CanBackFromInter = false;
        if (Road.IsHeadingHome || scene.Name == SceneName.bedroom) Object.Destroy(); // the story was left by another way than the button
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this)) instance = null;
    }

    protected override void OnGui()
    {
        if (!Yiro.BasicEntry.Ins.IsDebugBuild) return;
        if (Gui.Button(new(Screen.Width * 0.7f, Screen.Height * 0.3f, Screen.Width * 0.16f, Screen.Width * 0.04f), "uiTest")) CompleteCurGame();
    }

    void Enter(bool isInteraction)
    {
        if (CanBackFromInter) inInterAction = isInteraction;
    }

    void TakeSlots()
    {
        if (TargetImageParent == null) return;
        foreach (var slot in TargetImageParent.Children)
        {
            _progressImages.Add(slot[0].Get<Image>()!);
            TargetImages.Add(slot[1].Get<Image>()!);
            RightImages.Add(slot[2].Get<Image>()!);
        }
        var row = (RectTransform)TargetImageParent;
        row.AnchoredPosition = row.AnchoredPosition with { X = 0 };
    }
}
