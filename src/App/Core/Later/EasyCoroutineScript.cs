namespace Lumetto.Yiro;

/// <summary>Runs one routine at a time for <see cref="EasyCoroutine"/>. Its number stays the same from one to the next.</summary>
public class EasyCoroutineScript : Component
{
    static uint __ID__;

    WeakReference? refObject;
    IEnumerator? targetCoroutine;
    Routine? running;

    public uint ID { get; } = ++__ID__;
    public bool IsRunning => running is { IsOver: false };
    internal object? Owner => refObject?.Target;

    /// <summary>Whether the routine's owner is still referred to.</summary>
    public bool IsAlive() => Owner is not null;

    public void Enable() => Enabled = true;

    public void Disable()
    {
        StopAllRoutines();
        Enabled = false;
        refObject = null;
        targetCoroutine = null;
        running = null;
    }

    public void Run()
    {
        if (targetCoroutine is not null) running = StartRoutine(targetCoroutine);
    }

    internal void Run(IEnumerator coroutine, object owner)
    {
        targetCoroutine = coroutine;
        refObject = new(owner);
        Run();
    }
}
