namespace Engine;

/// <summary>Something from a catalogue, on its way or in use. Its bundle stays open until the handle is released.</summary>
public abstract class ContentHandle : Operation
{
    internal Action? Freed { get; set; }

    /// <summary>It hasn't been released yet.</summary>
    public bool IsValid { get; private set; } = true;

    /// <summary>It is done, and there is something to be had.</summary>
    public bool Succeeded { get; private protected set; }
    public event Action<ContentHandle>? Released;

    public void Release()
    {
        if (!IsValid) return;
        IsValid = false;
        Freed?.Invoke();
        Released.Tell(this);
    }
}

/// <inheritdoc/>
public sealed class ContentHandle<T> : ContentHandle
{
    /// <summary>Waits without frames.</summary>
    internal Action? Finish { get; set; }

    /// <summary>Of a scene: it isn't released when the scene is left.</summary>
    internal bool OutlivesScene { get; set; }

    /// <summary>Cancels loads under way.</summary>
    internal Action? CallOff { get; set; }

    /// <summary>Null until it is done, or if it failed.</summary>
    public T? Result { get; private set; }

    /// <summary>Waits here and now. A scene can't be waited for: it needs frames.</summary>
    public T? WaitForCompletion()
    {
        if (!IsDone) Finish?.Invoke();
        return Result;
    }

    /// <summary>Makes something of the result, unless that was released before. Who releases what was made releases both.</summary>
    /// <param name="make">May give null, which counts as failed.</param>
    public ContentHandle<TMade> Then<TMade>(Func<T, TMade?> make)
    {
        var made = new ContentHandle<TMade> { Finish = () => WaitForCompletion(), Freed = Release };
        Completed += _ => made.Give(Succeeded && made.IsValid ? make(Result!) : default);
        return made;
    }

    internal void Give(T? result)
    {
        if (IsDone) return;
        Result = result;
        Succeeded = result is not null;
        Complete();
        if (!Succeeded) Release();
    }

    internal void Tell(float progress) => Progress = progress;
}
