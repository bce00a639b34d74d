using Lumetto.Yiro.Lib;
using Zorbly.Scripting;

namespace Lumetto.CodingTools;

// Games within a story, behind a mask that closes and opens.
public partial class StoryVideoPlayerManager
{
    const float MaskTime = 0.5f;

    ContentHandle<SceneInstance>? _bigInteractiveHandle;
    bool _isLeaving, _isLeftComplete;

    /// <summary>From the moment in which a game is asked for until it has gone, or can't come. No other is entered then.</summary>
    bool _isGameOn;

    /// <summary>From the moment in which its scene wakes: it may end within that.</summary>
    bool _isGameAwake;

    /// <summary>The mask has opened over it.</summary>
    bool _isGameSeen;

    string GameName => _currentInteractiveParameter!.BigInteractiveName;

    /// <summary>Once more, after the child has left it.</summary>
    public void Reenter()
    {
        StoryEventCollectManager.Ins.VideoEnterBigInteractive(GameName);
        EnterBigInteractive();
    }

    /// <summary>The child chose the game of this clip on the progress bar.</summary>
    public void EnterBigInteractive(int index)
    {
        if (_isGameOn) return;
        if (index != _currentInteractiveIndex)
        {
            StoryBgmManager.Ins.ClearBgm();
            Pool.Reroad(index);
            _currentInteractiveIndex = index;
            _currentInteractiveParameter = InteractiveParameters[index];
        }
        StoryEventCollectManager.Ins.ClickEnterBigInteractive(GameName);
        EnterBigInteractive();
    }

    public void EnterBigInteractive()
    {
        if (_isGameOn) return;
        _isGameOn = true;
        _bigInteractiveHandle = ScriptProjects.LoadScripts(GameName) ? ContentCatalogManager.LoadSceneAsync(GameName, SceneMode.Additive, activateOnLoad: false, 100) : null;
        Pool.PauseControlState = false;
        _isInteractiving = true;
        Cover(Hub.EnterMaskShrinkEvent, EnterShrinkComplete);
    }

    public void BigInteractiveComplete() => BigInteractiveOut(isComplete: true);
    public void BigInteractiveBack() => BigInteractiveOut(isComplete: false);

    public void BigInteractiveOut(bool isComplete)
    {
        if (!_isGameAwake || _isLeaving) return; // no game runs, or it says so twice
        _isLeaving = true;
        _isLeftComplete = isComplete;
        AudioManager.Ins.DestroyAllAudio();
        if (_isGameSeen) LeaveBigInteractive(); // else as soon as the mask has opened: whoever closed it waits for that
    }

    void LeaveBigInteractive() => Cover(Hub.ExitMaskShrinkEvent, () => StartRoutine(UnloadBigInteractive(_isLeftComplete)));

    /// <param name="listener">Covers the screen in its own way. If it fails, the story goes on without that.</param>
    void Cover(Action<Action>? listener, Action covered)
    {
        if (listener is null)
        {
            StartRoutine(Shrink(covered));
            return;
        }
        bool isCovered = false;
        try { listener(Go); }
        catch (Exception error)
        {
            Log.Exception(error);
            Go();
        }

        void Go()
        {
            if (isCovered) return;
            isCovered = true;
            covered();
        }
    }

    /// <summary>A mask that is still under way is let through first: it would refuse the next one, and the story would stop there.</summary>
    static IEnumerator Shrink(Action covered)
    {
        while (SceneTrans.IsRuning()) yield return null;
        SceneTrans.Shrink(covered, overwriteAction: false, MaskTime, autoExpand: false);
    }

    void EnterShrinkComplete()
    {
        _ui.EnterBigInteractive();
        StartRoutine(LoadBigInteractive());
    }

    IEnumerator LoadBigInteractive()
    {
        if (_bigInteractiveHandle is { } load)
        {
            yield return load;
            _isGameAwake = true;
            if (load.Result is { } game) yield return game.Activate();
        }
        StoryModel.ButtonState = true;
        if (_bigInteractiveHandle is not { Result.Scene: { } scene } handle)
        {
            Log.Error($"The game {GameName} can't be loaded: the story goes on without it");
            yield return UnloadBigInteractive(isComplete: true);
            yield break;
        }
        ShowHide(false);
        var expand = Hub.EnterMaskExpandEvent;
        if (expand is null) Scenes.Active = scene;
        yield return Wait.Seconds(0.1f);
        bool isOver = _isLeaving;
        _isGameSeen = true;
        if (expand is null) SceneTrans.Expand(overwriteAction: false, MaskTime);
        else expand.Tell(handle);
        Hub.EnterBigInteractiveEvent.Tell(GameName);
        if (isOver) LeaveBigInteractive();
    }

    IEnumerator UnloadBigInteractive(bool isComplete)
    {
        Scenes.Active = Object.Scene!;
        if (_bigInteractiveHandle is { Result.Scene: not null } handle) yield return ContentCatalogManager.UnloadSceneAsync(handle);
        _bigInteractiveHandle = null;
        Dll.Unload(GameName);
        DataSave.Init(ProjectName); // the game may have opened a file of its own
        _isGameOn = _isGameAwake = _isGameSeen = _isLeaving = false;
        StoryModel.HasUnlock = true;
        ShowHide(true);
        if (_ui.BackAndPlayContainer != null) _ui.BackAndPlayContainer.Active = false;
        if (!StoryModel.IsCompleteAllInteractive) _ui.Show();
        if (Hub.ExitMaskExpandEvent is { } mask) mask.Tell();
        else SceneTrans.Expand(overwriteAction: false, MaskTime);
        Hub.BigInteractiveExitEvent.Tell(GameName);
        if (isComplete)
        {
            Pool.PauseControlState = true;
            Hub.BigInteractiveCompleteEvent.Tell(GameName);
            _isInteractiving = false;
            ContentCatalogManager.UnloadAll();
            PlayNext();
        }
        else
        {
            Hub.BigInteractiveBackEvent.Tell(GameName);
            _ui.BigInteractiveBack();
        }
    }
}
