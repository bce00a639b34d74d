using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// Plays a story: its films in their order, small things to do over those that wait for the child, and games in between.
/// What can't be played is passed over, so that every story comes to its end.
/// </summary>
public partial class StoryVideoPlayerManager : BehaviourSingleton<StoryVideoPlayerManager>
{
    /// <summary>So many films are ready before the first one begins. The others are made ready while it plays.</summary>
    const int _prepareNum = 1;

    /// <summary>The clip that it begins with.</summary>
    public int SkipIndex;

    /// <summary>Names its save file and its folder of films.</summary>
    public string ProjectName = "";
    public List<InteractiveParameter> InteractiveParameters = [];
    public SubTitleInfo? SubTitleInfo;

    StoryVideoPlayerUI _ui = null!;
    SceneObject? _uiCanvas, _videoPlayCamera, _currentLittleInteractive;
    StoryCheat? _storyCheat;
    InteractiveParameter? _currentInteractiveParameter;
    int _currentInteractiveIndex, _prepareCompleteNum, _sceneCount;
    bool _isInteractiving, _isWaitingForStart;

    static VideoPlayerManager Pool => VideoPlayerManager.Ins;
    static StoryVideoPlayerEvent Hub => StoryVideoPlayerEvent.Ins;

    public int CurrentIndex => _currentInteractiveIndex;

    /// <summary>The film can be left early without catching up with those that are made ready.</summary>
    public bool IsFastForward => _prepareCompleteNum - _currentInteractiveIndex > 2 || _prepareCompleteNum == InteractiveParameters.Count;

    protected override void OnAwake()
    {
        DataSave.Init(ProjectName);
        StoryModel.ButtonState = true;
        _sceneCount = Scenes.Count;
        // The loading scene beside this one will be unloaded, and must not take the hub along.
        if (_sceneCount != 1) Hub.Object.Keep();
    }

    protected override void OnStarted()
    {
        _uiCanvas = Transform.Find("Canvas")?.Object;
        _videoPlayCamera = Transform.Find("VideoPlayer/VideoPlayerCamera")?.Object;
        _ui = StoryVideoPlayerUI.Ins;
        if (Platform.IsDebug) _storyCheat = Add<StoryCheat>();
        if (Platform.IsDebug && SubTitleInfo is { TextAssetName.Length: > 0 } lines)
            ContentCatalogManager.LoadAssetAsync<TextAsset>(lines.TextAssetName).Completed += load => InternationalSubtitle.Init(((ContentHandle<TextAsset>)load).Result, lines);
        if (_sceneCount != 1) Object.Scene!.Take(Hub.Object);
        StartRoutine(TellProgress());
        AddEvent();

        string folder = InteractiveParameters.Count == 0 ? "" : StoryModel.GetVideoHeadPath(StoryModel.FileOf(InteractiveParameters[0], 0), ProjectName);
        _currentInteractiveIndex = SkipIndex;
        Pool.Init([.. InteractiveParameters.Select((clip, index) =>
            new VideoPlayerParameter { IsLoop = clip.IsIdle, Url = folder + "/" + StoryModel.FileOf(clip, index) })], 2, SkipIndex);
        if (SkipIndex >= InteractiveParameters.Count) Complete();
    }

    protected override void OnDestroying()
    {
        NotificationManager<string, string>.Ins.RemoveEvent(GameEvent.MODULE_BACK);
        NotificationManager<string, string>.Ins.RemoveEvent(GameEvent.MODULE_COMPLETE);
        NotificationManager<string>.Ins.RemoveEvent(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE);
    }

    /// <summary>A tap on the film brings up the buttons.</summary>
    protected override void OnFrame()
    {
        if (_isInteractiving) return;
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began && Pointers.Cast(touch.Position).Object == null) _ui.Show();
    }

    public void ShowHide(bool show)
    {
        _storyCheat?.Enabled = show;
        _uiCanvas?.Active = show;
        _videoPlayCamera?.Active = show;
    }

    /// <summary>The child wants to leave. The code that has begun the story ends it.</summary>
    public void Back() => GameEvent.StoryBack(ProjectName);

    public void ReceiveEvent(string gameEvent, string gameName) => ReceiveEvent(gameEvent);

    public void ReceiveEvent(string gameEvent)
    {
        switch (gameEvent)
        {
            case GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE:
                LittleInteractiveComplete();
                break;
            case GameEvent.GAME_COMPLETE or GameEvent.MODULE_COMPLETE or GameEvent.GAME_BACK or GameEvent.MODULE_BACK:
                BigInteractiveOut(isComplete: true);
                break;
        }
    }

    void AddEvent()
    {
        Pool.PrepareCompletedAction += _ => PrepareCompleted();
        Pool.StartedAction += Started;
        Pool.LoopPointReachedAction += LoopPointReached;
        Pool.FailedAction += PassOver;
        _ui.ReenterAction = Reenter;
        _ui.BackAction = Back;
        _ui.PlayAction = static () => Hub.PlayEvent.Tell();
        _ui.PauseAction = static () => Hub.PauseEvent.Tell();
        _ui.EnterBigInteractiveAction = EnterBigInteractive;
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.MODULE_BACK, ReceiveEvent);
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.MODULE_COMPLETE, ReceiveEvent);
        NotificationManager<string>.Ins.AddEventListener(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE, ReceiveEvent);
    }

    static IEnumerator TellProgress()
    {
        var wait = Wait.Seconds(0.1f);
        while (true)
        {
            if (Pool.CurrentVideoPlayer != null) Hub.VideoPlayProgressEvent.Tell(Pool.CurrentVideoPlayer.Position);
            yield return wait;
        }
    }
}
