/*
 * Does nothing on entry and agrees to every change at once, so a SimpleStateSystem, which enters
 * it when created, has a current state to ask from then on.
 */
namespace Lumetto.zorblyV2;

/// <summary>The state before the first.</summary>
public class NullState : SimpleStateBase
{
    public const string ID = "Null";

    public override string StateID => ID;
    public override void DoWhileEnter(string lastState, params object?[] args) { }
    public override void DoWhileFinish(string? nextState, Action changeState) => changeState();
    public override bool JudgeIsFinish(string nextState) => true;
}
