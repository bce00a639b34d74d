namespace Lumetto.CodingTools;

/// <summary>Waits for the end of a story.</summary>
public class StoryEventReceiver : EventReceiver<StoryEventReceiver>
{
    private protected override string[] Keys => [GameEvent.STORY_BACK, GameEvent.STORY_COMPLETE];
}
