namespace Lumetto.CodingTools;

/// <summary>
/// Takes the child back to the launcher for developers when what that has started is over. The launcher makes it and
/// keeps it over the change of scenes.
/// </summary>
public abstract class EventReceiver<T> : BehaviourSingleton<T>, IGameHost where T : EventReceiver<T>, new()
{
    private protected abstract string[] Keys { get; }

    public void ReceiveEvent(string key, string name)
    {
        if (Keys.Contains(key)) Back();
    }

    public void Back()
    {
        Object.DestroyOnLoad();
        LoadSceneManager.LoadScene("GameEntrance", "TimeLoading", sceneIsAssetBundle: false, loadingIsAssetBundle: false);
    }

    protected override void OnStarted()
    {
        foreach (string key in Keys) NotificationManager<string, string>.Ins.AddEventListener(key, ReceiveEvent);
    }

    protected override void OnDestroying()
    {
        foreach (string key in Keys) NotificationManager<string, string>.Ins.RemoveEventListener(key, ReceiveEvent);
    }
}
