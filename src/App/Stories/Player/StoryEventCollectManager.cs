namespace Lumetto.CodingTools;

/// <summary>Reports how far a story is seen and which of its games are played. Without texts it reports nothing.</summary>
public class StoryEventCollectManager : BehaviourSingleton<StoryEventCollectManager>
{
    /// <summary>What is reported when a game begins.</summary>
    [Serializable]
    public class BigInteractiveEvent
    {
        public string Name = "";
        public string Event = "";
    }

    /// <summary>The event for clips, and for games that the story leads to; the texts are for the developers' window.</summary>
    public string ID = "", Desc = "";

    /// <summary>One for each clip.</summary>
    public List<string> VideoEvents = [];
    public List<BigInteractiveEvent> BigInteractiveEvents = [];

    // The same for games that the child chooses.
    public string ClickID = "", ClickDesc = "";
    public List<BigInteractiveEvent> ClickBigInteractiveEvents = [];

    protected override void OnAwake() => StoryVideoPlayerEvent.Ins.VideoStartPlayEvent += VideoStartPlay;

    public void VideoStartPlay(int index)
    {
        if (index < VideoEvents.Count) Send(ID, VideoEvents[index], Desc);
    }

    public void VideoEnterBigInteractive(string name) => Send(ID, BigInteractiveEvents, name, Desc);
    public void ClickEnterBigInteractive(string name) => Send(ClickID, ClickBigInteractiveEvents, name, ClickDesc);

    static void Send(string id, List<BigInteractiveEvent> events, string name, string explanation)
    {
        if (events.Find(one => one.Name == name) is { } found) Send(id, found.Event, explanation);
    }

    static void Send(string id, string label, string explanation)
    {
        EventCollect.Sends(id, label);
        EventCollect.Append(explanation);
    }
}
