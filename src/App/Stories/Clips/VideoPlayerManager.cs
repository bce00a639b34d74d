namespace Lumetto.CodingTools;

/// <summary>
/// Plays the films of a story without a gap: while one plays, the next two are made ready, and the picture changes over
/// only when the next film has really started.
/// </summary>
public partial class VideoPlayerManager : BehaviourSingleton<VideoPlayerManager>
{
    const float Step = 0.1f;

    public Camera? VideoPlayerCamera;

    /// <summary>In their order. While something plays, the first one is the current one.</summary>
    [NotAuthored] public readonly List<VideoPlayer> VideoPlayers = [];

    [NotAuthored] public Action<VideoPlayer>? PrepareCompletedAction, LoopPointReachedAction, StartedAction, PlayAction, PauseAction, StopAction;

    /// <summary>The current film can't be played. The picture of the one before stays. Told when the film would play, so never in a pause.</summary>
    [NotAuthored] public Action<VideoPlayer>? FailedAction;

    /// <summary>Off while a game runs within the story.</summary>
    [NotAuthored] public bool PauseControlState = true;

    List<VideoPlayerParameter> _videoPlayerParameters = [];
    int _createIndex, _preloadNum;
    SceneObject? _prevVideoPlayer;
    bool _isVideoPause;

    /// <summary>The last one that has started, or told that it can't.</summary>
    VideoPlayer? _startedVideoPlayer;

    public VideoPlayer? CurrentVideoPlayer { get; private set; }

    /// <summary>The file of the film whose picture is on the screen: until the next one has started, that of the one before.</summary>
    public string? SeenFilm => _prevVideoPlayer != null ? _prevVideoPlayer.Name : CurrentVideoPlayer != null ? CurrentVideoPlayer.Object.Name : null;

    /// <summary>What the host said last.</summary>
    public bool isPauseApp { get; private set; }

    public void Init(List<VideoPlayerParameter> parameters, int preloadNum, int createIndex)
    {
        _videoPlayerParameters = parameters;
        _preloadNum = preloadNum;
        _createIndex = createIndex;
        StartRoutine(nameof(Preload));
        StoryVideoPlayerEvent.Ins.PlayEvent += Play;
        StoryVideoPlayerEvent.Ins.PauseEvent += Pause;
    }

    public void PlayFirstOne() => PlayByIndex(0);
    public void PlayByIndex(int index) => Play(VideoPlayers[index]);

    public void Play(VideoPlayer player)
    {
        foreach (var other in VideoPlayers) other.Camera = null;
        // Until it has started, the one before keeps showing its last picture.
        if (_prevVideoPlayer == null) player.Camera = VideoPlayerCamera;
        CurrentVideoPlayer = player;
        Play();
    }

    public void Play()
    {
        _isVideoPause = false;
        if (CurrentVideoPlayer == null || CurrentVideoPlayer.IsPlaying) return;
        CurrentVideoPlayer.Play();
        PlayAction.Tell(CurrentVideoPlayer);
    }

    public void Pause()
    {
        _isVideoPause = true;
        if (CurrentVideoPlayer is not { IsPlaying: true } player) return;
        player.Pause();
        PauseAction.Tell(player);
    }

    public void Stop()
    {
        if (CurrentVideoPlayer == null) return;
        CurrentVideoPlayer.Stop();
        StopAction.Tell(CurrentVideoPlayer);
    }

    /// <summary>False at the last film, which stays.</summary>
    public bool PlayNext()
    {
        // The next one may not have been its turn yet.
        if (VideoPlayers.Count <= 1 && !TryCreate()) return false;
        DestroyVideoPlayer(0);
        PlayFirstOne();
        return true;
    }

    /// <summary>Takes a film from the list. Its last picture stays until the next has started.</summary>
    public void DestroyVideoPlayer(int index)
    {
        var player = VideoPlayers[index];
        VideoPlayers.RemoveAt(index);
        player.Pause();
        if (_prevVideoPlayer != null) player.Object.Destroy(); // it never came to be seen
        else _prevVideoPlayer = player.Object;
    }

    /// <summary>Goes on with the film after this index instead of those made ready.</summary>
    public void Reroad(int index)
    {
        _createIndex = index + 1;
        for (int i = VideoPlayers.Count - 1; i >= 1; i--)
        {
            VideoPlayers[i].Object.Destroy();
            VideoPlayers.RemoveAt(i);
        }
    }

    public void OnNativePause(bool paused)
    {
        Log.Error(paused.ToString());
        isPauseApp = paused;
    }
}
