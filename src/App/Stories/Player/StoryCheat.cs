/*
 * StoryVideoPlayerManager adds this when Platform.IsDebug is set, and disables it while a game
 * within the story is shown.
 */
namespace Lumetto.CodingTools;

/// <summary>Two buttons for testers: to the end of the clip, and all games open.</summary>
public class StoryCheat : Component
{
    protected override void OnGui()
    {
        int width = (int)Screen.Width / 12, height = (int)Screen.Height / 8, middle = (int)Screen.Height / 2, left = (int)Screen.Width - width;
        if (Gui.Button(new(left, middle - (int)Screen.Height / 6, width, height), "快进")) FastForward();
        if (Gui.Button(new(left, middle + (int)Screen.Height / 6, width, height), "全解锁")) UnlockAll();
    }

    static void FastForward()
    {
        if (!StoryVideoPlayerManager.Ins.IsFastForward || VideoPlayerManager.Ins.CurrentVideoPlayer is not { } player) return;
        StoryBgmManager.Ins.ClearBgm();
        // The last ten frames still play, so the clip's own end leads the story on: of 250 frames,
        // it jumps to 240.
        player.Frame = player.FrameCount - 10;
    }

    static void UnlockAll()
    {
        var bar = StoryVideoPlayerUI.Ins.StoryProgressBar;
        // Saves progress 100, so clips with a lower index stay open next time.
        bar?.Unlock();
        StoryModel.HasUnlock = true;
        // The bar hides itself at its start if no game was open.
        bar?.Object.Active = true;
    }
}
