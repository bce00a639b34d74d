namespace Lumetto.CodingTools;

/// <summary>Waits for the end of a game.</summary>
public class GameEventReceiver : EventReceiver<GameEventReceiver>
{
    private protected override string[] Keys => [GameEvent.GAME_COMPLETE, GameEvent.GAME_BACK];
}
