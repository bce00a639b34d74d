using Lumetto.Yiro;

namespace Lumetto.Zorbly;

/// <summary>
/// A small sum for grown-ups, before things that are theirs. The code that shows it fills in the question; a wrong answer does
/// nothing.
/// </summary>
public class InternationalAuthentication : Component
{
    const string template = "下载提示/趣灵屋国际化家长验证Canvas";

    /// <summary>A download was allowed once, which lasts for the run.</summary>
    public static bool hasCheck;

    static SceneObject? _obj;

    public RichTextLabel? NumA, NumB, TipText;

    /// <summary>Shows the right answer once it is found.</summary>
    public RichTextLabel? ResultNum;

    /// <summary>The answers, each on its button.</summary>
    public List<RichTextLabel> ChooseNum = [];
    public int RightIndex;
    public TipType CurrentType;

    /// <summary>Told whether it was passed, at each showing.</summary>
    [NotAuthored] public Action<bool>? OnAuthentication;

    /// <summary>The answer was found. Cleared by the next question.</summary>
    public bool isClickRight;

    /// <summary>Numbers that are taken, for code that makes up the answers.</summary>
    [NotAuthored] public List<int> exclude = [];

    /// <summary>Can always be seen while the gate is: a child must find its way out.</summary>
    public SceneObject? BackBtn;

    /// <summary>What it stands before.</summary>
    public enum TipType { 家长验证, 下载验证, Null }

    /// <summary>The one panel, made when first asked for; none in an edition without it.</summary>
    public static InternationalAuthentication? Get()
    {
        if (_obj == null)
        {
            _obj = Resources.Load<SceneObject>(template)?.Copy();
            if (_obj == null) return null;
            _obj.Keep();
            DebugBuild.LogError("hasCheck设置false");
            hasCheck = false;
        }
        return _obj.GetInChildren<InternationalAuthentication>(includeInactive: true);
    }

    public void ShowHidePanel(bool isShow) => Transform.Parent!.Object.Active = isShow;

    public void OnButtonClick(SceneObject button)
    {
        if (isClickRight || ChooseNum[RightIndex].Transform.Parent!.Object != button) return;
        SceneObjectButtonizeSoundPlayer.PlayButtonSound(Resources.Load<AudioClip>("音效/00通用点击"));
        isClickRight = true;
        if (ResultNum != null) ResultNum.Text = ChooseNum[RightIndex].Text;
        DebugBuild.LogError("设置hasChecked为true");
        if (CurrentType == TipType.下载验证) hasCheck = true;
        End(true);
    }

    public void CloseAuthentication() => End(false);

    protected override void OnEnabled() => StartRoutine(KeepBackButton());

    IEnumerator KeepBackButton()
    {
        while (true)
        {
            if (BackBtn is { ActiveInScene: false }) BackBtn.Active = true;
            yield return Wait.Seconds(0.3f);
        }
    }

    void End(bool hasPassed)
    {
        ShowHidePanel(false); // first: the answer may lead to the next question
        OnAuthentication?.Invoke(hasPassed);
    }
}
