namespace Lumetto.Yiro.AssetBundleManager;

/// <summary>Waits for something, calls back once and is gone. A change of scenes doesn't end it.</summary>
public class CoroutineExecutor : Component
{
    [NotAuthored] public Action? DoneCallback;

    /// <param name="wait">An operation or a routine.</param>
    /// <param name="callback">Called when it is over.</param>
    public static void Create(object? wait, Action? callback) => new SceneObject().Add<CoroutineExecutor>().Do(wait, callback);

    public void Do(object? wait, Action? callback)
    {
        DoneCallback = callback;
        StartRoutine(Run(wait));
    }

    protected override void OnCreated()
    {
        if (Transform.Parent is null) Object.Keep(); // or all that it is a part of would stay too
    }

    IEnumerator Run(object? wait)
    {
        yield return wait;
        Object.Destroy();
        DoneCallback?.Invoke();
    }
}
