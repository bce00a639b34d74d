using System.Globalization;

namespace Lumetto.CodingTools;

/// <summary>Shows the games of a story, keeps how far the child came, and leads back to games that were reached.</summary>
public class StoryProgressBar : Component
{
    /// <summary>One for each game, in the story's order.</summary>
    public List<Sprite> InteractiveLightSprites = [];

    /// <summary>Gets the pressed node.</summary>
    [NotAuthored] public Action<SceneObject>? DownInteractiveNodeEvent;

    List<StoryInteractiveNode> _storyInteractiveNodes = [];

    protected override void OnEnabled() => CheatButton.AddButton("解锁", Unlock, isDontDestroy: true);
    protected override void OnDisabled() => CheatButton.RemoveButton("解锁");

    protected override void OnStarted()
    {
        StoryVideoPlayerEvent.Ins.VideoStartPlayEvent += VideoStartPlay;
        _storyInteractiveNodes = Transform.Find("InteractiveNodes")?.Object.GetAllInChildren<StoryInteractiveNode>(includeInactive: true) ?? [];
        int progress = DataSave.GetInt(StoryModel.PROGRESS_KEY), used = 0;
        StoryModel.HasUnlock = false;
        var clips = StoryVideoPlayerManager.Ins.InteractiveParameters;
        for (int clip = 0; clip < clips.Count && used < _storyInteractiveNodes.Count; clip++)
        {
            if (clips[clip].BigInteractiveName.Length == 0) continue;
            var node = _storyInteractiveNodes[used];
            if (used < InteractiveLightSprites.Count) node.SetSprite(InteractiveLightSprites[used]);
            used++;
            node.Object.OnDown((DownEvent pressed) => DownInteractiveNodeEvent?.Invoke(pressed.Object));
            bool isOpen = clip < progress;
            node.SetState(isOpen ? 1 : 0);
            node.Name = clip.ToString(CultureInfo.InvariantCulture);
            StoryModel.HasUnlock |= isOpen;
            StoryModel.IsCompleteAllInteractive = isOpen;
        }
        // More nodes than games would show something that never opens.
        foreach (var left in _storyInteractiveNodes.Skip(used)) left.Object.Active = false;
        _storyInteractiveNodes.RemoveRange(used, _storyInteractiveNodes.Count - used);
        Object.Active = StoryModel.HasUnlock;
    }

    public void VideoStartPlay(int index) => SaveDataAndUpdateState(index);

    public void SaveDataAndUpdateState(int currentProgress)
    {
        int progress = DataSave.GetInt(StoryModel.PROGRESS_KEY);
        if (progress < currentProgress)
        {
            DataSave.SetValue(StoryModel.PROGRESS_KEY, progress = currentProgress);
            DataSave.Save(); // the child sees at once how far it came
        }
        foreach (var node in _storyInteractiveNodes) node.SetState(int.Parse(node.Name, CultureInfo.InvariantCulture) < progress ? 1 : 0);
    }

    public void Unlock() => SaveDataAndUpdateState(100);
}
