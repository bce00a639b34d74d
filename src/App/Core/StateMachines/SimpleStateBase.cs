namespace Lumetto.zorblyV2;

/// <summary>One state of a <see cref="SimpleStateSystem"/>. It says itself when it can be left, and takes the time it needs to finish.</summary>
public abstract class SimpleStateBase
{
    public SimpleStateSystem holder = null!;

    public abstract string StateID { get; }
    public virtual void DoWhileInit() { }
    public abstract void DoWhileEnter(string lastState, params object?[] args);
    public virtual void DoWhileUpdate(float deltaTime) { }

    /// <summary>Calls <paramref name="changeState"/>, now or later, when the next state may begin.</summary>
    public abstract void DoWhileFinish(string? nextState, Action changeState);

    /// <summary>Only answers: it is asked several times for one change.</summary>
    public abstract bool JudgeIsFinish(string nextState);
}
