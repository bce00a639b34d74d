namespace Lumetto.CodingTools;

/// <summary>Waits for the end of a module, also when the module offers to go on.</summary>
public class ModuleEventReceiver : EventReceiver<ModuleEventReceiver>
{
    private protected override string[] Keys => [GameEvent.MODULE_COMPLETE, GameEvent.MODULE_BACK];

    public void ReceiveEvent(string gameEvent, string moduleName, Action? goOn) => ReceiveEvent(gameEvent, moduleName);

    protected override void OnStarted()
    {
        base.OnStarted();
        foreach (string key in Keys) NotificationManager<string, string, Action>.Ins.AddEventListener(key, ReceiveEvent);
    }

    protected override void OnDestroying()
    {
        foreach (string key in Keys) NotificationManager<string, string, Action>.Ins.RemoveEventListener(key, ReceiveEvent);
        base.OnDestroying();
    }
}
