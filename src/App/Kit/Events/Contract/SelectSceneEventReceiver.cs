namespace Lumetto.CodingTools;

/// <summary>Waits for the end of a scene in which something is chosen.</summary>
public class SelectSceneEventReceiver : EventReceiver<SelectSceneEventReceiver>
{
    private protected override string[] Keys => [GameEvent.SELECT_SCENE_BACK];
}
