namespace Lumetto.CodingTools;

// From one clip to the next.
public partial class StoryVideoPlayerManager
{
    /// <summary>The next clip, or the end of the story.</summary>
    public void PlayNext()
    {
        _isWaitingForStart = Pool.PlayNext();
        if (!_isWaitingForStart)
        {
            Complete();
            return;
        }
        _currentInteractiveParameter = InteractiveParameters[++_currentInteractiveIndex];
        CheckIdle();
    }

    void Complete()
    {
        GameEvent.StoryComplete(ProjectName);
        StoryModel.ButtonState = false;
    }

    /// <summary>One more film is ready, or never will be.</summary>
    void PrepareCompleted()
    {
        _prepareCompleteNum++;
        if (Platform.IsDebug) Log.Info("预加载完成数..." + _prepareCompleteNum);
        if (_prepareCompleteNum != Math.Min(_prepareNum, InteractiveParameters.Count - SkipIndex)) return;
        _currentInteractiveParameter = InteractiveParameters[_currentInteractiveIndex];
        _isWaitingForStart = true;
        Pool.PlayFirstOne();
    }

    void Started(VideoPlayer player)
    {
        if (!_isWaitingForStart) return; // it only goes on after a pause
        _isWaitingForStart = false;
        bool isFirst = !_isUncovered;
        _isUncovered = true;
        Hub.VideoStartPlayEvent.Tell(_currentInteractiveIndex);
        if (!isFirst) return;
        if (_currentInteractiveIndex == SkipIndex) CheckIdle(); // a listener may have gone on to the next clip
        StartRoutine(LoadSceneManager.UnloadLoading());
    }

    bool _isUncovered;

    void LoopPointReached(VideoPlayer player)
    {
        if (player != Pool.CurrentVideoPlayer) return;
        Hub.LoopPointReachedEvent.Tell(_currentInteractiveIndex);
        if (player != Pool.CurrentVideoPlayer || _isGameOn) return; // a listener has gone on
        if (_currentInteractiveParameter!.IsIdle) return;
        if (_currentInteractiveParameter.BigInteractiveName.Length == 0)
        {
            PlayNext();
            return;
        }
        StoryEventCollectManager.Ins.VideoEnterBigInteractive(_currentInteractiveParameter.BigInteractiveName);
        EnterBigInteractive();
    }

    /// <summary>A film can't be played: what belongs to it happens all the same, over the last picture of the one before.</summary>
    void PassOver(VideoPlayer player)
    {
        Started(player);
        bool hasTask = _currentInteractiveParameter is { IsIdle: true, LittleInteractive: not null };
        if (_currentInteractiveParameter!.IsIdle && !hasTask) LittleInteractiveComplete();
        else LoopPointReached(player);
    }

    /// <summary>Prepares what the child can do over the clip that has just become the current one.</summary>
    void CheckIdle()
    {
        if (!_currentInteractiveParameter!.IsIdle)
        {
            _ui.VideoPlay();
            return;
        }
        _ui.EnterLittleInteractive();
        _isInteractiving = true;
        if (_currentInteractiveParameter.LittleInteractive is { } template && template != null)
        {
            _currentLittleInteractive = template.Copy(template.Transform.Parent);
            _currentLittleInteractive.Name = template.Name;
            _currentLittleInteractive.Active = true;
        }
        Hub.EnterSmallInteractiveEvent.Tell(_currentInteractiveIndex);
    }

    void LittleInteractiveComplete()
    {
        AudioManager.Ins.DestroyAllAudio(AudioType.Voice);
        if (_currentLittleInteractive != null) _currentLittleInteractive.Destroy();
        _currentLittleInteractive = null;
        _isInteractiving = false;
        PlayNext();
    }
}
