namespace Lumetto.CodingTools;

/// <summary>
/// The buttons over a story's film. A tap on the film shows them for some seconds; paused, they wait in a panel. While the
/// child has something to do, only the way back is there.
/// </summary>
public partial class StoryVideoPlayerUI : BehaviourSingleton<StoryVideoPlayerUI>
{
    const float FadeTime = 0.3f;   // seconds
    const float ShownFor = 5;      // seconds until they fade by themselves

    public SceneObject BackButton1 = null!, PauseButton = null!, ReenterButton = null!, BackAndPlayContainer = null!, PlayButton = null!;

    /// <summary>Moves between the fading group and the pause panel.</summary>
    public SceneObject BackButton2 = null!;

    /// <summary>What fades.</summary>
    public CanvasGroup CanvasGroup = null!;

    [NotAuthored] public Action? BackAction, PlayAction, PauseAction, ReenterAction;

    /// <summary>Gets the clip whose game was chosen.</summary>
    [NotAuthored] public Action<int>? EnterBigInteractiveAction;

    Tween? _showTweener, _hideTweener;
    Routine? pendingHide;
    AudioClip? _clickSound;
    bool _isHided;

    public StoryProgressBar? StoryProgressBar { get; private set; }

    protected override void OnAwake()
    {
        StoryProgressBar = GetInChildren<StoryProgressBar>(includeInactive: true);
        StoryProgressBar?.DownInteractiveNodeEvent += ClickNode;
    }

    protected override void OnStarted()
    {
        PauseButton.OnDown(DownPauseButton);
        PlayButton.OnDown(DownPlayButton);
        ReenterButton.OnDown(DownReenterButton);
        ReenterButton.Active = false;
        BackButton1.OnDown(() => DownBackButton(BackButton1));
        BackButton2.OnDown(() => DownBackButton(BackButton2));
        HideLater();
        _clickSound = Resources.Load<AudioClip>("Sound/clicksound");
    }

    protected override void OnDisabled() => StopAllRoutines();
    protected override void OnDestroying() => Kill();

    // ---- showing and hiding ----

    public void Show()
    {
        Bring();
        if (MathF.Abs(CanvasGroup.Alpha - 1) < 0.01f)
        {
            Hide();
            return;
        }
        _showTweener = CanvasGroup.FadeTo(1, FadeTime).Ease(Ease.Linear);
        HideLater();
    }

    public void Hide()
    {
        _hideTweener = CanvasGroup.FadeTo(0, FadeTime).Ease(Ease.Linear).OnEnd(() =>
        {
            TakeAway();
            _isHided = true;
        });
    }

    /// <summary>After a pause they are there already.</summary>
    public void PlayShow()
    {
        Bring();
        HideLater();
    }

    /// <summary>Stops whatever is about to happen to them.</summary>
    public void Kill()
    {
        _showTweener?.Kill();
        _hideTweener?.Kill();
        pendingHide?.Stop();
    }

    void Bring()
    {
        Kill();
        PauseButton.Active = true;
        BackButton2.Transform.SetParent(CanvasGroup.Transform, keepWorldPlace: false);
        BackButton2.Active = true;
        if (StoryProgressBar == null) return;
        // A game that was chosen in a pause has left it in the panel.
        StoryProgressBar.Transform.SetParent(CanvasGroup.Transform, keepWorldPlace: false);
        if (_isHided) StoryProgressBar.Object.Active = StoryModel.HasUnlock;
    }

    void HideLater() => pendingHide = this.InvokeWaitForSeconds(Hide, ShownFor);

    void TakeAway()
    {
        PauseButton.Active = BackButton2.Active = false;
        if (StoryProgressBar != null) StoryProgressBar.Object.Active = false;
    }

    // ---- what the story's player tells ----

    public void EnterLittleInteractive()
    {
        TakeAway();
        BackButton1.Active = true;
        CanvasGroup.Alpha = 0;
    }

    public void VideoPlay() => BackButton1.Active = false;

    public void EnterBigInteractive()
    {
        _isHided = true;
        TakeAway();
        BackButton1.Active = false;
        CanvasGroup.Alpha = 0;
    }

    public void BigInteractiveBack()
    {
        TakeAway();
        BackButton1.Active = ReenterButton.Active = true;
    }
}
