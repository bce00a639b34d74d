namespace Lumetto.CodingTools;

// How its players are made, and what they tell.
public partial class VideoPlayerManager
{
    IEnumerator Preload()
    {
        var wait = Wait.Seconds(Step);
        while (true)
        {
            if (VideoPlayers.Count - 1 < _preloadNum && !IsBusy) TryCreate();
            if (CurrentVideoPlayer != null) Fit(CurrentVideoPlayer);
            yield return wait;
        }
    }

    /// <summary>A film is about to start. Others would only hold it up if they were made ready now.</summary>
    bool IsBusy => VideoPlayers.Count > 0 && (CurrentVideoPlayer == null || CurrentVideoPlayer != _startedVideoPlayer);

    protected override void OnFrame()
    {
        if (_isVideoPause || CurrentVideoPlayer is not { HasFailed: true } failed || failed == _startedVideoPlayer) return;
        _startedVideoPlayer = failed;
        FailedAction.Tell(failed);
    }

    bool TryCreate()
    {
        if (_createIndex >= _videoPlayerParameters.Count) return false;
        var parameter = _videoPlayerParameters[_createIndex++];
        if (Platform.IsDebug) Log.Info("预加载视频..." + parameter.Url);
        var player = new SceneObject(Path.GetFileName(parameter.Url), Transform).Add<VideoPlayer>();
        player.Path = parameter.Url;
        player.Loop = parameter.IsLoop;
        player.Prepared += Prepared;
        player.Started += Started;
        player.LoopPointReached += player => LoopPointReachedAction.Tell(player);
        player.Failed += Prepared; // as far as it will ever be
        Fit(player);
        VideoPlayers.Add(player);
        player.Prepare();
        return true;
    }

    /// <summary>4 : 3 and squarer screens show the film's whole width, wider ones its whole height.</summary>
    static void Fit(VideoPlayer player) => player.Fit = 1 / Screen.Shape > 0.6f ? VideoFit.Width : VideoFit.Height;

    void Prepared(VideoPlayer player) => PrepareCompletedAction.Tell(player);

    void Started(VideoPlayer player)
    {
        _startedVideoPlayer = player;
        StartedAction.Tell(player);
        this.InvokeWaitForSeconds(() => ChangeOver(player), Step);
    }

    void ChangeOver(VideoPlayer player)
    {
        if (player == null || CurrentVideoPlayer != player) return; // the next one is on its way already
        player.Camera = VideoPlayerCamera;
        if (_prevVideoPlayer != null) _prevVideoPlayer.Destroy();
        _prevVideoPlayer = null;
    }
}
