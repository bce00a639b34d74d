namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Where every part of the game finds the screens.</summary>
[ExecutionOrder(-200)] // the game manager's first steps use it
public sealed class UIController : Component
{
    public SelectFishUIController selectFishUI = null!;
    public PlayUIController playUI = null!;
    public GameOverUIController gameoverUI = null!;
    public ReviveUIController reviveUI = null!;
    public UnlockUIController unlockUI = null!;
    public GuideUIController guideUI = null!;
    public UIMask uIMask = null!;
    public BackButton backButton = null!;

    /// <summary>The game's canvas, whose origin is its middle.</summary>
    public RectTransform canvas = null!;
    public DangerEffect dangerEffect = null!;

    [NotAuthored] public UIState uIState;

    public static UIController? Instance { get; private set; }

    /// <summary>Clears away what belongs to a round.</summary>
    public void Init()
    {
        guideUI.Init();
        backButton.Init();
        dangerEffect.Hide(isInterrupt: false);
        reviveUI.Hide();
        playUI.Hide();
    }

    public void ShowGameOverUI()
    {
        Log.Warning("进入结算界面");
        gameoverUI.Show();
    }

    public void ShowUIMask(float duration) => uIMask.ShowMask(duration);

    protected override void OnCreated() => Instance = this;

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(Instance, this)) Instance = null;
    }
}
