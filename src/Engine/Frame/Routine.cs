namespace Engine;

/// <summary>A running routine. Others may yield it to wait for its end.</summary>
public sealed class Routine : IWaitable
{
    // Enumerators that the routine yielded run inside it, the innermost last.
    readonly Stack<IEnumerator> steps = new();
    IWaitable? awaited;
    double gameDeadline, realDeadline;
    int notBeforeFrame;
    bool isStepping;

    internal Routine(Component owner, IEnumerator first, string name)
    {
        Owner = owner;
        Name = name;
        steps.Push(first);
    }

    internal string Name { get; }
    internal Component Owner { get; }
    internal RoutineMoment Moment { get; private set; }

    public bool IsOver { get; private set; }

    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        if (!isStepping) CleanUp(); // else it stops itself, and that comes when its step has ended
    }

    /// <summary>Whether its wait is over at this moment of the frame.</summary>
    internal bool IsDue()
    {
        if (awaited is not null)
        {
            if (!awaited.IsOver) return false;
            awaited = null;
            return true;
        }
        return Time.Frame >= notBeforeFrame && Time.GameSeconds >= gameDeadline && Time.RealSeconds >= realDeadline;
    }

    /// <summary>Runs it until its next wait.</summary>
    internal void Advance()
    {
        isStepping = true;
        try
        {
            while (!IsOver)
            {
                var step = steps.Peek();
                if (step.MoveNext())
                {
                    if (IsOver || !GoesOn(step.Current)) return;
                }
                else
                {
                    if (IsOver) return;
                    steps.Pop();
                    if (steps.Count == 0) IsOver = true;
                }
            }
        }
        catch (Exception error)
        {
            Log.Exception(error);
            IsOver = true;
        }
        finally
        {
            isStepping = false;
            if (IsOver) CleanUp();
        }
    }

    /// <summary>Runs the finally blocks of what is left, the innermost first.</summary>
    void CleanUp()
    {
        while (steps.TryPop(out var step))
            try { (step as IDisposable)?.Dispose(); }
            catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>Takes up what was yielded. True when there is nothing to wait for.</summary>
    bool GoesOn(object? yielded)
    {
        Moment = RoutineMoment.Frame;
        notBeforeFrame = 0;
        gameDeadline = realDeadline = double.NegativeInfinity;
        switch (yielded)
        {
            case IWaitable waitable:
                if (waitable.IsOver) return true;
                awaited = waitable;
                return false;
            case Wait wait:
                Moment = wait.Moment;
                Routines.Expect(Moment);
                if (wait.Moment == RoutineMoment.Frame) notBeforeFrame = Time.Frame + 1;
                if (wait.InRealTime) realDeadline = Time.RealSeconds + wait.Length;
                else gameDeadline = Time.GameSeconds + wait.Length;
                return false;
            case IEnumerator inner:
                steps.Push(inner);
                return true;
            default: // null, or any other value: the next frame
                notBeforeFrame = Time.Frame + 1;
                return false;
        }
    }
}
