/// <summary>A routine that starts over by being built anew, since most routines can't go back themselves.</summary>
public abstract class ResettableRoutine : IEnumerator
{
    /// <summary>The one now running.</summary>
    public IEnumerator Enumerator { get; set; } = null!;

    public object? Current => Enumerator.Current;
    public bool MoveNext() => Enumerator.MoveNext();
    public void Reset() => Enumerator = Build();

    protected abstract IEnumerator Build();

    protected static T Built<T>(T routine) where T : ResettableRoutine
    {
        routine.Reset();
        return routine;
    }
}
