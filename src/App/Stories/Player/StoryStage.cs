using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Yiro.Lib;
using Lumetto.Zorbly.Mellowby;
using Zorbly.Street;

namespace Zorbly.Stories;

/// <summary>Has opened a story from the street, and takes the child back there when it ends or the child wants to leave.</summary>
public sealed class StoryStage : Component, IGameHost
{
    /// <summary>The scene that the child comes from.</summary>
    public string Street = "";

    /// <summary>Seconds for which the last picture stays.</summary>
    public float Farewell = 1.5f;

    bool isLeaving;

    protected override void OnCreated()
    {
        StoryModel.CustomVideoHeadPath = Folders.Streaming;
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.STORY_COMPLETE, End);
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.STORY_BACK, Leave);
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.GAME_BACK, Leave);
        LumoAndroidEscapeController.CurrentInstance?.AddExtraEscapeWithInterupt(this, LeaveByKey);
    }

    /// <summary>The screen was covered since the street, and the first film plays now.</summary>
    protected override void OnStarted()
    {
        var hub = StoryVideoPlayerEvent.Ins;
        hub.VideoStartPlayEvent += Open;
        CountPhases(hub, Get<UMEventVideoPhase>()!);

        void Open(int clip)
        {
            hub.VideoStartPlayEvent -= Open;
            if (!isLeaving) SceneTrans.Expand(overwriteAction: true); // or it would take back the closing mask, and the way out with it
        }
    }

    protected override void OnDestroyed()
    {
        NotificationManager<string, string>.Ins.RemoveEventListener(GameEvent.STORY_COMPLETE, End);
        NotificationManager<string, string>.Ins.RemoveEventListener(GameEvent.STORY_BACK, Leave);
        NotificationManager<string, string>.Ins.RemoveEventListener(GameEvent.GAME_BACK, Leave);
    }

    /// <summary>A film that only waits for the child isn't a part of its own.</summary>
    static void CountPhases(StoryVideoPlayerEvent hub, UMEventVideoPhase phases)
    {
        hub.VideoStartPlayEvent += clip =>
        {
            if (!StoryVideoPlayerManager.Ins.InteractiveParameters[clip].IsIdle) phases.PlayVideoEvent();
        };
        hub.EnterSmallInteractiveEvent += _ => phases.LittleGameEvent();
        hub.EnterBigInteractiveEvent += _ => phases.GameEvent();
    }

    void End(string happened, string story)
    {
        Get<StoryVisit>()!.Complete();
        this.InvokeWaitForSeconds(GoBack, Farewell);
    }

    void Leave(string happened, string who) => GoBack();

    bool LeaveByKey()
    {
        if (NativePluginEventHandler.IsHeld) return false; // the key closes the host's question
        GoBack();
        return true;
    }

    void GoBack()
    {
        if (isLeaving) return;
        isLeaving = true;
        Road.To(Street);
    }
}
